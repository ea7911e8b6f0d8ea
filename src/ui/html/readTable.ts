import { type ChildNode, type Element, isTag } from 'domhandler';

import type { Block, Cell } from './htmlBlocks';

const groups = ['thead', 'tbody', 'tfoot'];
type Read = (nodes: ChildNode[], isHead?: boolean) => Block[];

/** The rows of a table, and what broken sources have put between them. */
const partsOf = (element: Element): { rows: Element[]; strays: ChildNode[] } => {
  const parts = element.children.map((child) => {
    if (isTag(child) && child.name === 'tr') return { rows: [child], strays: [] };
    return isTag(child) && groups.includes(child.name) ? partsOf(child) : { rows: [], strays: [child] };
  });
  return { rows: parts.flatMap(({ rows }) => rows), strays: parts.flatMap(({ strays }) => strays) };
};

const readCells = (row: Element, read: Read): Cell[] =>
  row.children.flatMap((child) => {
    const { name, attribs } = isTag(child) ? child : { name: '', attribs: {} as Record<string, string> };
    const blocks = read([child], name === 'th');
    const span = (attribute: string) => Number.parseInt(attribs[attribute] ?? '', 10) || 1;
    const isCell = name === 'td' || name === 'th';
    return isCell || blocks.length
      ? [{ blocks, isHead: name === 'th', columns: span('colspan'), rows: span('rowspan') }]
      : [];
  });

/** Keeps the columns below a cell that fills several rows in their places. */
const fillGaps = (rows: Cell[][]) => {
  const covered: number[] = [];
  return rows.map((cells) => {
    const row: Cell[] = [];
    let column = 0;
    const leaveGaps = () => {
      for (; covered[column]; column++) {
        covered[column] = (covered[column] ?? 0) - 1;
        row.push({ blocks: [], isHead: false, columns: 1, rows: 1 });
      }
    };
    for (const cell of cells) {
      leaveGaps();
      row.push(cell);
      for (const end = column + cell.columns; column < end; column++) covered[column] = cell.rows - 1;
    }
    leaveGaps();
    return row;
  });
};

const widthOf = (row: Cell[]) => row.reduce((sum, { columns }) => sum + columns, 0);

/** A table with all its cells; what stands in it outside of them, such as its caption, comes first. */
export const readTable = (table: Element, read: Read): Block[] => {
  const parts = partsOf(table);
  const rows = fillGaps(parts.rows.map((row) => readCells(row, read)).filter((row) => row.length));
  const columns = Math.max(1, ...rows.filter((row) => row.length > 1).map(widthOf));
  // A cell alone in its row fills it, whatever number its source gives.
  const filled = rows.map((row) => (row.length > 1 ? row : row.map((cell) => ({ ...cell, columns }))));
  return [...read(parts.strays), ...(rows.length ? [{ type: 'table' as const, rows: filled, columns }] : [])];
};
