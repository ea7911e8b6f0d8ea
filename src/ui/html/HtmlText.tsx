/*
 * Draws one text block as nested text elements. The outer one sets colour, alignment and the
 * measures of the block's kind; inside it each part of the line is either a link, pressable as a
 * whole, or words on their own. Both go through `draw`, which adds an element only where the look
 * differs from the text around it.
 */
import type { TextStyle } from 'react-native';

import { TextCustom } from '@/ui/text/TextCustom';
import type { FontSet } from '@/ui/theme/fonts';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import type { BlockOf, Link, Look, TextKind, Words } from './htmlBlocks';

const { fontSizeNormal, fontSizeMedium, fontSizeLarge } = variables;

/**
 * The line height grows with the font: a size of 20 gives 25.6.
 */
const heading = (fontSize: number): TextStyle => ({ fontSize, lineHeight: 1.28 * fontSize, marginTop: 6 });

const kinds: Record<TextKind, TextStyle> = {
  p: { lineHeight: 1.48 * fontSizeNormal },
  h1: heading(fontSizeLarge),
  h2: heading(fontSizeMedium),
  h3: heading(fontSizeMedium),
  h4: heading(fontSizeNormal),
  h5: heading(fontSizeNormal),
  h6: heading(fontSizeNormal),
  figcaption: { fontSize: fontSizeNormal - 2, lineHeight: 1.4 * (fontSizeNormal - 2) },
};

/**
 * Bold wins over italic, as only one face can be named; `draw` then adds the slant as a font
 * style.
 */
const faceOf = ({ bold, italic }: Look): keyof FontSet | undefined => {
  if (bold) return 'fontBold';
  return italic ? 'fontItalic' : undefined;
};

/**
 * Both lines must go into one value, since a second `textDecorationLine` would replace the first.
 */
const decorationOf = ({ underline, strike }: Look): TextStyle['textDecorationLine'] => {
  if (underline && strike) return 'underline line-through';
  if (strike) return 'line-through';
  return underline ? 'underline' : undefined;
};

const draw = ({ text, look }: Words, index: number) => {
  const font = faceOf(look);
  const textDecorationLine = decorationOf(look);
  // Plain words stay a bare string, which takes on the surrounding style and needs no key.
  if (!font && !textDecorationLine && !look.small) return text;
  const style = [
    look.bold && look.italic && ({ fontStyle: 'italic' } as const),
    textDecorationLine && { textDecorationLine },
    look.small && { fontSize: 0.85 * fontSizeNormal },
  ];
  return (
    <TextCustom key={index} font={font} style={style}>
      {text}
    </TextCustom>
  );
};

/** The number of a footnote alone would be too small for a finger. */
const isNarrow = ([first, ...rest]: Words[]) => !rest.length && !!first && first.text.length < 3;

interface Props extends BlockOf<'text'> {
  onLink: (href: string) => void;
  textStyle?: TextStyle;
}

export function HtmlText({ kind, align, line, onLink, textStyle }: Props) {
  const color = useColor();
  // `h2` gives `2`; `p` and `figcaption` give undefined and so get neither the heading role nor
  // the bold face.
  const level = /^h(\d)/.exec(kind)?.[1];
  // The no-break spaces lie inside the pressable text and so widen its target: a link reading `12`
  // gets them, `123` does not.
  const drawLink = ({ href, words }: Link, index: number) => (
    <TextCustom
      key={index}
      onPress={() => onLink(href)}
      style={{ color: color.articleLink, textDecorationLine: 'underline' }}
    >
      {isNarrow(words) ? ['\u00a0', ...words.map(draw), '\u00a0'] : words.map(draw)}
    </TextCustom>
  );
  // `textStyle` comes last, so the caller's style overrides the colour, the alignment and the
  // measures of the kind.
  return (
    <TextCustom
      {...(level && { role: 'heading', 'aria-level': Number(level) })}
      font={level ? 'fontBold' : undefined}
      style={[{ color: level ? color.articleTitleText : color.articleText, textAlign: align }, kinds[kind], textStyle]}
    >
      {line.map((part, index) => ('href' in part ? drawLink(part, index) : draw(part, index)))}
    </TextCustom>
  );
}
