import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';

import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { HtmlFrame, HtmlMedia, HtmlPicture } from './HtmlMedia';
import { HtmlTable } from './HtmlTable';
import { HtmlText } from './HtmlText';
import type { Block, BlockOf } from './htmlBlocks';
import { readHtml } from './readHtml';

/** What a press in the text does, and the places that links inside it lead to. */
interface Reading {
  onLink: (href: string) => void;
  onPicture: (uri: string) => void;
  keepPlace: (ids: string[] | undefined, place: View | null) => void;
  textStyle?: TextStyle;
}

const isPicture = /\.(png|jpe?g|gif|webp)(\?|$)/i;

function ListBlock({ list, reading }: { list: BlockOf<'list'>; reading: Reading }) {
  const color = useColor();
  return list.items.map(({ marker, blocks }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the items of a text never change places
    <View key={index} style={styles.item}>
      {marker === undefined ? (
        <View style={[styles.dot, { backgroundColor: color.articleText }]} />
      ) : (
        <TextCustom style={[styles.number, { color: color.articleText }]}>{marker}</TextCustom>
      )}
      <View style={styles.content}>
        <Blocks blocks={blocks} reading={reading} />
      </View>
    </View>
  ));
}

function BlockContent({ block, reading }: { block: Block; reading: Reading }) {
  const color = useColor();
  const { onLink, onPicture, textStyle } = reading;
  const draw = (blocks: Block[]) => <Blocks blocks={blocks} reading={reading} />;
  switch (block.type) {
    case 'text':
      return <HtmlText {...block} onLink={onLink} textStyle={textStyle} />;
    case 'list':
      return <ListBlock list={block} reading={reading} />;
    case 'table':
      return <HtmlTable {...block} draw={draw} />;
    case 'quote':
      return <View style={[styles.quote, { borderStartColor: color.articleDividerBg }]}>{draw(block.blocks)}</View>;
    case 'picture': {
      const { href, uri } = block;
      const open = () => (href && !isPicture.test(href) ? onLink(href) : onPicture(uri));
      return <HtmlPicture picture={block} onPress={open} />;
    }
    case 'frame':
      return <HtmlFrame {...block} />;
    case 'media':
      return <HtmlMedia {...block} />;
    case 'rule':
      return <View style={[styles.rule, { backgroundColor: color.grey5 }]} />;
  }
}

function Blocks({ blocks, reading }: { blocks: Block[]; reading: Reading }) {
  return (
    <View style={styles.blocks}>
      {blocks.map((block, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of a text never change places
          key={index}
          ref={block.ids && ((place) => reading.keepPlace(block.ids, place))}
        >
          <BlockContent block={block} reading={reading} />
        </View>
      ))}
    </View>
  );
}

/** Parts of about two screens each. */
const cut = (blocks: Block[]) => {
  const parts: Block[][] = [[]];
  let size = 0;
  for (const block of blocks) {
    if (size > 8000) {
      parts.push([]);
      size = 0;
    }
    parts.at(-1)?.push(block);
    size += JSON.stringify(block).length;
  }
  return parts;
};

/** The first part is there at once, the others follow one by one: a long text must not hold up the member's finger. */
const useGrowing = (parts: number) => {
  const [shown, setShown] = useState(1);
  useEffect(() => {
    if (shown >= parts) return;
    const timer = setTimeout(() => setShown(shown + 1), 20);
    return () => clearTimeout(timer);
  }, [shown, parts]);
  return shown;
};

interface Presses extends Pick<Reading, 'onLink' | 'onPicture' | 'textStyle'> {
  /** A link inside the text was pressed: shows the place that it leads to. */
  onPlace: (place: View) => void;
}

/** An HTML text in the member's font, spacing and theme. */
export const Html = ({ html, ...rest }: Presses & { html: string }) => <Parts parts={cut(readHtml(html))} {...rest} />;

/** Stands apart from `Html` so that growing does not read the text again. */
function Parts({ parts, onLink, onPlace, ...rest }: Presses & { parts: Block[][] }) {
  const shown = useGrowing(parts.length);
  const places = useRef(new Map<string, View | null>());

  const follow = (href: string) => {
    const place = places.current.get(href.slice(1));
    if (!href.startsWith('#')) onLink(href);
    else if (place) onPlace(place);
  };
  const keepPlace: Reading['keepPlace'] = (ids = [], place) => {
    for (const id of ids) places.current.set(id, place);
  };
  const reading = { ...rest, onLink: follow, keepPlace };
  return (
    <View style={styles.blocks}>
      {parts.slice(0, shown).map((blocks, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: see above
        <Blocks key={index} blocks={blocks} reading={reading} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 10 },
  item: { flexDirection: 'row' },
  dot: {
    width: variables.fontSizeNormal / 2.8,
    height: variables.fontSizeNormal / 2.8,
    marginTop: variables.fontSizeNormal / 2,
    marginEnd: 10,
    borderRadius: variables.fontSizeNormal / 5.6,
  },
  number: { marginEnd: 5, lineHeight: 1.48 * variables.fontSizeNormal },
  content: { flex: 1 },
  quote: { paddingStart: variables.spacingSmall, borderStartWidth: 3 },
  rule: { height: 1 },
});
