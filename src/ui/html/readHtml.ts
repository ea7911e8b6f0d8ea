/*
 * Turns HTML into a run of blocks to draw, some of which hold further blocks. readHtml parses the
 * source and hands the nodes to readNodes, which walks them depth first, gathers words as pieces
 * and closes these into a text block wherever a paragraph or a special element begins or ends.
 * What surrounds a word travels down as an Around value, which enter makes anew for each element
 * instead of changing it. The readers of lists, tables and quotes call readNodes again for their
 * contents, so nested parts gather their own pieces and ids.
 */
import { type ChildNode, type Element, isTag, isText } from 'domhandler';
import { parseDocument } from 'htmlparser2';

import type { Block, BlockOf, ListItem, Look, TextKind } from './htmlBlocks';
import { lookOfStyle, type Piece, readLine, shift } from './readLine';
import { readTable } from './readTable';

const names = (list: string) => new Set(list.split(' '));

/** They hold no text for readers. */
const unseen = names('head script style template title');
/** What stands in them begins a new line, and so does what follows. */
const paragraphs = names(
  'address article aside body caption center dd details div dl dt fieldset figcaption figure footer form h1 h2 h3 h4 ' +
    'h5 h6 header html legend li main nav option p pre section summary td th tr',
);
const kinds: Record<string, TextKind> = {
  ...Object.fromEntries((['h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'figcaption'] as const).map((name) => [name, name])),
  caption: 'figcaption',
};
const looks: Record<string, Look> = {
  ...Object.fromEntries(['b', 'strong', 'dt', 'summary', 'legend'].map((name) => [name, { bold: true }])),
  ...Object.fromEntries(['i', 'em', 'cite', 'dfn', 'var'].map((name) => [name, { italic: true }])),
  ...Object.fromEntries(['u', 'ins', 'underline'].map((name) => [name, { underline: true }])),
  ...Object.fromEntries(['s', 'del', 'strike'].map((name) => [name, { strike: true }])),
  small: { small: true },
  pre: { exact: true },
};

/** What the elements around a text say of it. */
interface Around {
  look: Look;
  kind: TextKind;
  align?: BlockOf<'text'>['align'];
  link?: Piece['link'];
  shifted?: 'sup' | 'sub';
}

/** An address for pictures and frames: the web and nothing else. */
const webAddress = (address = '') => {
  const complete = address.trim().replace(/^\/\//, 'https://');
  return /^https?:\/\//i.test(complete) ? complete : undefined;
};

/** A link may lead to the web, into the text, or to a mail or phone application; never into a script. */
const linkAddress = (address = '') => {
  // Blanks and control characters go before the test, because browsers skip line breaks and tabs
  // within an address: "java\nscript:alert(1)" is tested as "javascript:alert(1)" and fails.
  const written = [...address].filter((character) => character > ' ').join('');
  // Without one of these schemes an address passes if it has no colon, or if a slash, question
  // mark or hash comes before the first colon, as in "/walks?x=1:2". An empty address matches
  // nothing.
  return /^(https?|mailto|tel|sms):|^[^:]+$|^[^:]*[/?#]/i.test(written) ? written : undefined;
};

const enter = ({ name, attribs }: Element, around: Around): Around => {
  const href = name === 'a' && linkAddress(attribs.href);
  // The style stands first in the string, so its centre or right wins over the align attribute.
  // Any other value matches nothing and leaves the alignment from outside.
  const [, align] = /text-align:\s*(center|right)/i.exec(`${attribs.style};text-align:${attribs.align}`) ?? [];
  // Later spreads win: the style has the last word, so a b with font-weight:normal is not bold.
  // The link object is made once per element, and readLine joins words by that very object, so two
  // neighbouring links to one address stay apart.
  return {
    look: { ...around.look, ...looks[name], ...lookOfStyle(attribs.style) },
    kind: kinds[name] ?? around.kind,
    align: (align?.toLowerCase() as Around['align']) ?? around.align,
    link: href ? { href } : around.link,
    shifted: name === 'sup' || name === 'sub' ? name : around.shifted,
  };
};

/** The words of a text node, raised or lowered where the characters for it exist. */
const pieceOf = (data: string, { look, link, shifted }: Around): Piece => {
  // A non-breaking space is not among these characters and survives, as between "5" and "mg".
  const text = look.exact ? data : data.replace(/[ \t\n\r\f]+/g, ' ');
  const moved = shifted ? shift(text, shifted) : text;
  // A raised "6" becomes "⁶" and keeps its size; "st" comes back from shift unchanged and is
  // marked small instead.
  return { text: moved, look: shifted && moved === text ? { ...look, small: true } : look, link };
};

/**
 * Zero and texts without a leading number become undefined, so that callers can fall back with
 * "??"; "50%" gives 50.
 */
const numberOf = (text = '') => Number.parseInt(text, 10) || undefined;

const markerOf = (number: number, type = '1') => {
  // For type "a" the number 3 gives 97 + 3 - 1 = 99, which is "c". Past 26 the number itself is
  // shown, as for other types.
  const isLetter = /^a$/i.test(type) && number <= 26;
  return `${isLetter ? String.fromCharCode(type.charCodeAt(0) + number - 1) : number})`;
};

const readList = ({ name, attribs, children }: Element, around: Around): Block[] => {
  const items: ListItem[] = [];
  let number = numberOf(attribs.start) ?? 1;
  for (const child of children) {
    const blocks = readNodes([child], around);
    // Content outside of an li joins the item before it; when there is none yet, it becomes an
    // item with an empty marker.
    const last = items.at(-1);
    if (isTag(child) && child.name === 'li') {
      // A value attribute moves the count, and later items go on from it. An empty item is left
      // out but still counted: from 3, with the second one empty, the markers are "3)" and "5)".
      number = numberOf(child.attribs.value) ?? number;
      if (blocks.length) items.push({ marker: name === 'ol' ? markerOf(number, attribs.type) : undefined, blocks });
      number++;
    } else if (last) last.blocks.push(...blocks);
    else if (blocks.length) items.push({ marker: '', blocks });
  }
  return items.length ? [{ type: 'list', items }] : [];
};

const readPicture = ({ attribs }: Element, { link }: Around): Block[] => {
  const uri = webAddress(attribs.src);
  const size = { width: numberOf(attribs.width), height: numberOf(attribs.height) };
  // The link around a picture has to be kept on the block itself, since a Link holds words only.
  return uri ? [{ type: 'picture', uri, alt: attribs.alt ?? '', ...size, href: link?.href }] : [];
};

const readFrame = ({ attribs: { src, title, width, height } }: Element): Block[] => {
  const uri = webAddress(src);
  return uri ? [{ type: 'frame', uri, title, width, height }] : [];
};

/** A player for the first source. What stands beside the sources is for readers without one. */
const readMedia = ({ name, attribs, children }: Element, around: Around): Block[] => {
  const source = children.find((child) => isTag(child) && child.name === 'source') as Element | undefined;
  const uri = webAddress(attribs.src ?? source?.attribs.src);
  return uri ? [{ type: 'media', uri, isAudio: name === 'audio' }] : readNodes(children, around);
};

const readQuote = ({ children }: Element, around: Around): Block[] => {
  const blocks = readNodes(children, around);
  return blocks.length ? [{ type: 'quote', blocks }] : [];
};

/** The elements that are more than text. */
const readers: Record<string, (element: Element, around: Around) => Block[]> = {
  ul: readList,
  ol: readList,
  menu: readList,
  table: (table, around) =>
    readTable(table, (nodes, isHead) =>
      readNodes(nodes, isHead ? { ...around, look: { ...around.look, bold: true } } : around),
    ),
  blockquote: readQuote,
  img: readPicture,
  iframe: readFrame,
  audio: readMedia,
  video: readMedia,
  hr: () => [{ type: 'rule' }],
};

const readNodes = (nodes: ChildNode[], outermost: Around): Block[] => {
  const blocks: Block[] = [];
  let pieces: Piece[] = [];
  let ids: string[] = [];

  const put = ([first, ...rest]: Block[]) => {
    if (!first) return;
    // Waiting ids go to the first block that follows, ahead of those it already has. While no
    // block comes they keep waiting, so the name of an empty anchor passes to the next block.
    blocks.push(ids.length ? { ...first, ids: [...ids, ...(first.ids ?? [])] } : first, ...rest);
    ids = [];
  };
  const endLine = ({ kind, align }: Around) => {
    // The pieces are emptied even when no word is found in them, so blanks between two elements
    // neither make a block nor slip into the next line.
    const line = readLine(pieces);
    pieces = [];
    if (line.length) put([{ type: 'text', kind, align, line }]);
  };
  const visit = (node: ChildNode, outer: Around) => {
    if (isText(node)) pieces.push(pieceOf(node.data, outer));
    if (!isTag(node) || unseen.has(node.name)) return;
    // A piece that is just "\n" is how readLine knows a break; outside of exact text, pieceOf has
    // turned the source's own line breaks into spaces.
    if (node.name === 'br') pieces.push({ text: '\n', look: outer.look });

    const around = enter(node, outer);
    const read = readers[node.name];
    const isParagraph = paragraphs.has(node.name);
    // The text so far belongs to the outer element and must be closed before the id is noted, or
    // the id would land on the block before its element.
    if (read || isParagraph) endLine(outer);
    const id = node.attribs.id ?? (node.name === 'a' ? node.attribs.name : undefined);
    if (id) ids.push(id);
    if (read) put(read(node, around));
    else for (const child of node.children) visit(child, around);
    // Closes with the element's own kind and alignment; what follows it is read with the outer
    // ones again.
    if (isParagraph) endLine(around);
  };

  for (const node of nodes) visit(node, outermost);
  endLine(outermost);
  return blocks;
};

/** Reads an HTML text, however broken, into what can be drawn. No word of it is lost. */
export const readHtml = (html: string): Block[] => readNodes(parseDocument(html).children, { look: {}, kind: 'p' });

/** The words alone, in one line. */
export const readText = (html: string) => {
  const wordsOf = (node: ChildNode): string => {
    if (isText(node)) return node.data;
    return isTag(node) ? node.children.map(wordsOf).join('') : '';
  };
  return parseDocument(html).children.map(wordsOf).join('').trim();
};
