import { decodeString } from '@/ui/text/decodeString';

/** Nothing, or blanks alone. */
export const isEmptyString = (text?: string | null) => !/[^ ]/.test(text ?? '');

/** What a form sends for a field: without blanks around it, or the fallback when nothing is left. */
export const textValueForSubmit = <Fallback = undefined>(text?: string | null, fallback?: Fallback) =>
  text?.trim() || (fallback as Fallback);

/** The same for every text of a record. */
export const objectValueForSubmit = <Values extends object>(values: Values): Values => {
  const trimmed = Object.entries(values).map(([name, value]) => [
    name,
    typeof value === 'string' ? value.trim() : value,
  ]);
  return Object.fromEntries(trimmed);
};

/** Faces, signs and other small pictures; letters and punctuation of every language may stay. */
const pictographs = /[\u231a-\u23ff\u2600-\u27bf\u2b00-\u2bff\u{1f000}-\u{1faff}]/u;
export const isNoEmoji = (text: string) => !pictographs.test(text);

/** "555-010-2030" once there are ten digits; before that the digits alone. */
export const formatPhoneNumber = (text = '') =>
  text
    .replace(/\D/g, '')
    .slice(0, 10)
    .replace(/^(\d{3})(\d{3})(\d{4})$/, '$1-$2-$3');

/** A title that is too long for its place. */
export const showOnlyFirstNCharactersInString = (text: string, limit: number) =>
  text.length > limit ? `${text.slice(0, limit - 1)}...` : text;

/** 1234 is "1.2k". */
export const shortenNumber = (count = 0, decimals = 1) => {
  const thousands = Math.floor((String(count).length - 1) / 3);
  if (thousands === 0) return String(count);
  if (thousands > 3) return '999b+';
  return `${Number((count / 1000 ** thousands).toFixed(decimals))}${'kmb'[thousands - 1]}`;
};

/** The text that members typed, out of the markup in which the server keeps it. */
export const replaceTagBrInHTML = (content: string) =>
  decodeString(
    content
      .replace(/<div><br>|<br><div>/g, '\n')
      .replace(/<\/div>/g, '')
      .replace(/<br\/?>|<div>/g, '\n')
      .replace(/&nbsp;/g, ' '),
  );
