/** How some words differ from those around them. */
export interface Look {
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  strike?: boolean;
  small?: boolean;
  /** Every space and line break counts. */
  exact?: boolean;
}
export interface Words {
  text: string;
  look: Look;
}
export interface Link {
  href: string;
  words: Words[];
}

export type TextKind = 'p' | 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6' | 'figcaption';

export interface Cell {
  blocks: Block[];
  isHead: boolean;
  /** How many columns and rows it fills. */
  columns: number;
  rows: number;
}
export interface ListItem {
  /** "3)", or nothing for a dot. */
  marker?: string;
  blocks: Block[];
}

/** What stands one below the other in a text. */
export type Block = { /** Links inside the text lead to these names. */ ids?: string[] } & (
  | { type: 'text'; kind: TextKind; align?: 'center' | 'right'; line: (Words | Link)[] }
  | { type: 'list'; items: ListItem[] }
  | { type: 'table'; rows: Cell[][]; columns: number }
  | { type: 'quote'; blocks: Block[] }
  | { type: 'picture'; uri: string; alt: string; width?: number; height?: number; href?: string }
  | { type: 'frame'; uri: string; title?: string; width?: string; height?: string }
  | { type: 'media'; uri: string; isAudio: boolean }
  | { type: 'rule' }
);
export type BlockOf<Type extends Block['type']> = Extract<Block, { type: Type }>;
