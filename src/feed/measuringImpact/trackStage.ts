import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import type { TrackedEvent } from '@/ui/buttons/trackPress';

const stages = { 1: 'stage1', 2: 'stage2' } as const;

/** What the analytics learn of a member who leaves one of the first two polls; of later ones nothing. */
export const trackStage = (event: 'maybe_later' | 'close_polls', pollId: number, eventLabel?: string): TrackedEvent => {
  const stage = stages[pollId as keyof typeof stages];
  return stage
    ? {
        eventAction: eventsAction.MeasuringImpact[`${event}_${stage}`],
        eventCategory: actionCategory.MeasuringImpact[stage],
        eventParam: { eventLabel },
      }
    : {};
};
