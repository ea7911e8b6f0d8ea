/** What the analytics learn of a press; without an action they learn nothing. */
export interface TrackedEvent {
  eventAction?: string;
  eventCategory?: string;
  /** `eventLabel` names what was pressed. */
  eventParam?: Record<string, unknown>;
}

type Track = (action: string, category?: string, param?: TrackedEvent['eventParam']) => void;

let track: Track = () => undefined;

/** Hands the tracker in at start, because controls lie below the services. */
export const connectTracker = (to: Track) => {
  track = to;
};

export const trackPress = ({ eventAction, eventCategory, eventParam }: TrackedEvent) => {
  if (eventAction) track(eventAction, eventCategory, eventParam);
};
