/*
 * Checks readHtml by turning its blocks into short plain lines and comparing these with the lines
 * a sample expects. outline walks the blocks and calls itself for what stands inside lists, tables
 * and quotes, while inline and word write the text with signs for links and looks. Sizes,
 * alignment, ids, spans and the looks small and exact have no sign in these lines, so a change to
 * them needs a test of its own, as the names of footnotes have.
 */
import type { Block, Link, Look, Words } from './htmlBlocks';
import { readHtml } from './readHtml';

const marks: [keyof Look, string][] = [
  ['bold', '*'],
  ['italic', '/'],
  ['underline', '_'],
  ['strike', '~'],
];
const word = ({ text, look }: Words) => {
  const mark = marks.map(([name, sign]) => (look[name] ? sign : '')).join('');
  return mark + text + mark;
};
const inline = (part: Words | Link): string =>
  'href' in part ? `[${part.words.map(word).join('')}](${part.href})` : word(part);

/** The blocks as a plain text: "h2 …", "1) …", "a | b". */
const outline = (blocks: Block[]): string[] =>
  blocks.flatMap((block) => {
    if (block.type === 'text') {
      const text = block.line.map(inline).join('');
      return block.kind === 'p' ? text : `${block.kind} ${text}`;
    }
    // A missing marker is shown as a dot, but an empty one stays empty, and trim then removes the
    // space after it. That is how "stray" shows up without a sign.
    if (block.type === 'list')
      return block.items.map(({ marker = '•', blocks }) => `${marker} ${outline(blocks).join(' + ')}`.trim());
    // A cell without blocks gives an empty text but keeps its bar, so a gap below a cell of two
    // rows can be seen: " | right | odd".
    if (block.type === 'table')
      return block.rows.map((row) => row.map((cell) => outline(cell.blocks).join(' + ')).join(' | '));
    if (block.type === 'quote') return outline(block.blocks).map((line) => `> ${line}`);
    // Pictures, frames and media show their address; a rule has none and shows its type alone.
    return 'uri' in block ? `${block.type} ${block.uri}` : block.type;
  });

/**
 * The key is the name of the test, and each expected string stands for one outermost block, except
 * that lists and tables give one per item or row. In "five" with four breaks before "six", the
 * first two breaks stay and the others go, which leaves "five\n\nsix".
 */
const samples: Record<string, [html: string, shown: string[]]> = {
  'fonts of the editor': [
    '<p style="font-family: Arial; color: red">Take 5&nbsp;mg daily.</p><p>Then <span style="font-family: Arial">one tablet</span> with <a href="https://example.org/x">water</a>; rest.</p>',
    ['Take 5\u00a0mg daily.', 'Then one tablet with [water](https://example.org/x); rest.'],
  ],
  'a pasted page wrapped in bold that is not bold': [
    '<b style="font-weight:normal;"><h2><span style="font-weight: 400;">Before</span></h2><p><span style="font-weight:700">Do</span> <span style="font-weight: 400;">ask.</span></p></b>',
    ['h2 Before', '*Do* ask.'],
  ],
  'line breaks, blanks and empty paragraphs': [
    '\n<p> one <b> two</b> three<br/> four</p> <p>&nbsp;</p>\n<b><br /></b><b><br /></b>five<br><br><br><br>six <br>',
    ['one *two* three\nfour', 'five\n\nsix'],
  ],
  'two underlined words and the text between them': [
    '<span style="text-decoration: underline;">one</span> and <span style="text-decoration: underline;">two</span>, <del>three</del> <em>four</em>',
    ['_one_ and _two_, ~three~ /four/'],
  ],
  'powers, formulas and comparisons': [
    'CO<sub>2</sub>, 10<sup>6</sup> cells, 1<sup>st</sup>, if BP <140 & pulse > 60 &ge; 2 &#8211; x',
    ['CO₂, 10⁶ cells, 1st, if BP <140 & pulse > 60 ≥ 2 – x'],
  ],
  'lists in lists, also where the source forgot the item': [
    '<ol start="3"><li>three<ul><li>dot</li></ul></li><li></li><li><p>five</p><p>more</p></li></ol><ul>stray<li>a</li><ul><li>b</li></ul></ul><ol type="a"><li>x<li>y</ol>',
    ['3) three + • dot', '5) five + more', 'stray', '• a + • b', 'a) x', 'b) y'],
  ],
  'headings of columns and rows': [
    '<table><caption>Doses</caption><thead><tr><th>Drug</th><th>Dose</th></tr></thead><tbody><tr><th>A</th><td>5 mg</td></tr><tr><td colspan="2">Ask first</td></tr></tbody></table>',
    ['figcaption Doses', '*Drug* | *Dose*', '*A* | 5 mg', 'Ask first'],
  ],
  'cells over several rows, a table in a table, text outside of the cells': [
    '<table>lost?<tr><td rowspan="2">Eye</td><td>left</td></tr><tr><td><table><tr><td>right</td></tr></table></td>odd</tr></table>',
    ['lost?', 'Eye | left', ' | right | odd'],
  ],
  'broken markup': [
    '<p>open <b>bold <i>both</b> still</i><div>next</p><li>item</div></section><h3>last',
    ['open *bold **/both*/ still', 'next', 'item', 'h3 last'],
  ],
  'pictures, frames, sound and film': [
    '<figure><img src="https://e.org/a.png" width="640" height="480"><figcaption>Drops</figcaption></figure><p>before<img src="data:x">after</p><iframe src="//www.e.org/v"></iframe><iframe src="javascript:alert(1)"></iframe><audio controls><source src="https://e.org/a.mp3"><a href="x">a.mp3</a></audio><video>No film here</video>',
    [
      'picture https://e.org/a.png',
      'figcaption Drops',
      'before',
      'after',
      'frame https://www.e.org/v',
      'media https://e.org/a.mp3',
      'No film here',
    ],
  ],
  'links that lead somewhere, and those that would run something': [
    '<a href="mailto:a@e.org">mail <b>us</b></a> <a href="java\nscript:alert(1)">run</a> <a href="#fn1">1</a> <a href="/walks?x=1:2">walks</a>',
    ['[mail *us*](mailto:a@e.org) run [1](#fn1) [walks](/walks?x=1:2)'],
  ],
  'what is no text': [
    '<title>t</title><style>p{}</style><script>x()</script><!-- note --><pre>a  b\n  c</pre><details><summary>More</summary>inside</details><noscript>plain</noscript><unknown-thing>kept</unknown-thing><hr><blockquote>said</blockquote>',
    ['a  b\n  c', '*More*', 'inside', 'plainkept', 'rule', '> said'],
  ],
};

test.each(Object.entries(samples))('%s', (_, [html, shown]) => expect(outline(readHtml(html))).toEqual(shown));

test('a footnote is found by the name that its link gives', () => {
  // The blocks are the paragraph, the rule and the list, so the third is taken. The name belongs
  // to the text block inside the item, not to the list, and toMatchObject lets the other
  // properties, such as the marker, be.
  const [, , note] = readHtml('<p>text<a href="#fn1">1</a></p><hr><ol><li id="fn1">Source</li></ol>');
  expect(note).toMatchObject({ type: 'list', items: [{ blocks: [{ ids: ['fn1'] }] }] });
});
