import { dayjs } from '@/platform/dates';

/** The patterns in which dates are shown and sent. */
export const format = {
  dateFormat: 'MM-DD-YYYY',
  birthdayFormat: 'YYYY-MM-DD',
  fullMonthFormat: 'MMMM DD. YYYY',
  monthYearFormat: 'MMMM, YYYY',
  hourMinuteFormat: 'h:mm A',
  chatDateFormat: 'MM/DD/YY',
  commentFormat: 'h:mm A, MMM DD YYYY',
  saveRatingFormat: 'YYYY-MM-DD HH:mm:ss',
};

type Time = string | number | Date;

/**
 * A date or a time in another form. A day without a time belongs to no zone: it is read and written in UTC, so that it
 * is the same day everywhere. Times that members compare with their clock take `inUTC` false.
 */
export const convertDateType = (time: Time, pattern: string, inUTC = true) =>
  (inUTC ? dayjs.utc(time) : dayjs(time)).format(pattern);

/** The same for a date that is written by a pattern itself. */
export const convertDateTypeCustom = (
  time: Time,
  from = format.dateFormat,
  to = format.fullMonthFormat,
  inUTC = true,
) => (inUTC ? dayjs.utc(time, from) : dayjs(time, from)).format(to);

/** Ends the names of files: "March071960150509". */
export const formatDateCurrent = () => dayjs().format('MMMMDDYYYYHHmmss');
