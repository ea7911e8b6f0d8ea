import type { Link, Look, Words } from './htmlBlocks';

/** Some words as they stand in the source, with the link around them. */
export interface Piece extends Words {
  link?: { href: string };
}

const characters = '0123456789+-=()n';
const shifted = { sup: '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁼⁽⁾ⁿ', sub: '₀₁₂₃₄₅₆₇₈₉₊₋₌₍₎ₙ' };

/** Raised and lowered digits: phones draw a whole line on one level, and 10⁶ must not read as 106. */
export const shift = (text: string, to: keyof typeof shifted) =>
  text.replace(/[\d+=()n-]/g, (character) => shifted[to][characters.indexOf(character)] ?? character);

const styles: [RegExp, Look][] = [
  [/font-weight:\s*(bold|[6-9]00)/i, { bold: true }],
  [/font-weight:\s*(normal|[1-5]00)/i, { bold: false }],
  [/font-style:\s*italic/i, { italic: true }],
  [/text-decoration[^;]*underline/i, { underline: true }],
  [/text-decoration[^;]*line-through/i, { strike: true }],
];

/** What a style attribute says of the look. Fonts, sizes and colours are the member's and the theme's. */
export const lookOfStyle = (style = ''): Look =>
  Object.assign({}, ...styles.filter(([pattern]) => pattern.test(style)).map(([, look]) => look));

/** Spaces in a row are one, none stands at the start or the end, and at most one line stays free. */
const tidy = (pieces: Piece[]) => {
  let before = '';
  const tidied = pieces.map((piece) => {
    let { text } = piece;
    if (!piece.look.exact) {
      if (text === '\n') text = /^$|\n\n$/.test(before) ? '' : text;
      else if (/^$|[ \n]$/.test(before)) text = text.replace(/^ /, '');
    }
    before = (before + text).slice(-2);
    return { ...piece, text };
  });
  while (tidied.length && !tidied.at(-1)?.text.trim()) tidied.pop();
  return tidied.map((piece, index) => (index < tidied.length - 1 ? piece : { ...piece, text: piece.text.trimEnd() }));
};

/** Makes a line of text: what belongs to one link stands together. Nothing when there is no word in it. */
export const readLine = (pieces: Piece[]) => {
  const line: (Words | Link)[] = [];
  let open: Piece['link'];
  for (const { link, ...words } of tidy(pieces)) {
    const last = line.at(-1);
    if (!words.text) continue;
    if (link && link === open && last && 'href' in last) last.words.push(words);
    else line.push(link ? { href: link.href, words: [words] } : words);
    open = link;
  }
  return line;
};
