/*
 * Supplies sample content for the text components: plain and nested texts, an HTML article, and
 * texts with links or marked words. Where a press is handled here, `showToast` is passed directly
 * as the handler, so the toast shows whatever the component hands over.
 */
import { Html } from '@/ui/html/Html';
import { showToast } from '@/ui/overlays/toast';
import { Highlighter } from '@/ui/text/Highlighter';
import { LatoText } from '@/ui/text/LatoText';
import { ParsedLinkText } from '@/ui/text/ParsedLinkText';
import { TextCustom } from '@/ui/text/TextCustom';
import { WordHighlighter } from '@/ui/text/WordHighlighter';
import { variables } from '@/ui/theme/variables';

/**
 * In the `decode` sample JSX already resolves one level: `&amp;amp;` reaches the component as
 * `&amp;`, so one entity is left for it to decode.
 */
export const Texts = () => (
  <>
    <TextCustom font="fontBold" style={{ fontSize: variables.fontSizeLarge }}>
      Sleeping well with a full head
    </TextCustom>
    <TextCustom>A calm last hour can make a real difference.</TextCustom>
    <TextCustom>
      Inside a text, a <TextCustom font="fontBold">bold word</TextCustom> keeps size and colour.
    </TextCustom>
    <TextCustom decode>Tea &amp;amp; biscuits on Saturday</TextCustom>
    <LatoText>Signing up has a font of its own.</LatoText>
  </>
);

const html = `<h2>Before bed</h2><p>Dim the <b>lamps</b>, open a <a href="https://example.org">window</a>, and
keep some <i>H<sub>2</sub>O</i> at hand.</p><ul><li>No phone</li><li>A book<ol><li>on paper</li></ol></li></ul>
<table><tr><th>When</th><th>What</th></tr><tr><td>9 pm</td><td>Drops</td></tr></table><blockquote>Slept!</blockquote>`;

/**
 * `Html` hands `onLink` the address, which the toast then shows. `onPlace` may do nothing, since
 * no link in this sample starts with `#`.
 */
export const Articles = () => <Html html={html} onLink={showToast} onPicture={showToast} onPlace={() => undefined} />;

/**
 * The samples include near misses: one search is in lower case while the text has capitals, and
 * `Part` is also how `party` begins.
 */
export const Links = () => (
  <>
    <ParsedLinkText isOpenLinkDirect={false}>
      Tea on Saturday? example.org/teahouse, @marisol knows the way. Call (555) 010-2030 or write to june@example.org.
    </ParsedLinkText>
    <Highlighter
      textToHighlight="Please contact us if you have any questions."
      searchWords={['contact us']}
      onPressHighlight={showToast}
    />
    <Highlighter
      textToHighlight="June Abernathy found your comment useful"
      searchWords={['june abernathy']}
      highlightFont="fontBold"
      highlightStyle={{ textDecorationLine: 'none' }}
    />
    <WordHighlighter text="Part of a whole, but not the whole party" highlighText={['whole', 'Part']} />
  </>
);
