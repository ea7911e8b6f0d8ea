import { t } from '@/core/texts/translate';
import { dayjs } from '@/platform/dates';

import { format } from './dates';

type Time = string | number | Date;

const minute = 60_000;
const weekdays = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'] as const;

export const isSameDate = (one: Time, other: Time) => dayjs(one).isSame(other, 'day');

/** The day above messages: "Today", "Yesterday", a weekday of the last three days, else the date. */
export const getDateChatString = (time: Time, pattern = format.fullMonthFormat) => {
  const now = dayjs();
  if (isSameDate(time, now.toDate())) return t('CHAT.TODAY');
  if (isSameDate(time, now.subtract(1, 'day').toDate())) return t('CHAT.YESTERDAY');
  const days = now.utc().startOf('day').diff(dayjs.utc(time).startOf('day'), 'day');
  return days <= 3 ? t(`DATE.${weekdays[dayjs(time).day()] ?? 'SUNDAY'}`) : dayjs(time).format(pattern);
};

/** The time beside a message: "Now", "20 minutes ago", "3:05 PM", and from yesterday on the day. */
export const getDateTimeChatString = (time: Time, pattern = format.fullMonthFormat) => {
  const age = dayjs().diff(time);
  if (age <= minute) return t('CHAT.NOW');
  if (age <= 60 * minute) return dayjs(time).fromNow();
  if (isSameDate(time, new Date())) return dayjs(time).format(format.hourMinuteFormat);
  return getDateChatString(time, pattern);
};
