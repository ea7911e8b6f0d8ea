/** The texts of some articles, as editors paste them together: styles, odd nesting and all. */
export const articleTexts: Record<string, string> = {
  'A short walk after lunch is good for your eyes, too': `
<p>When we read or look at a screen, we blink less. A walk does the opposite: your eyes look far, near and far again,
and they blink as they like.</p>
<h2>Start with ten minutes</h2>
<p>Take the same way each day. You will know where the kerb is, and your <a
href="/2026/11/04/what-to-ask-at-your-next-appointment">questions for the doctor</a> often come by themselves.</p>
<ul><li>A hat with a brim keeps the sun out.</li><li>Ask a neighbour to come along.</li>
<li>On icy days, walk <strong>indoors</strong>: <ul><li>a long corridor</li><li>the shops before noon</li></ul></li></ul>
<blockquote><p>I count the gates. At the ninth I turn back, and there is tea.</p></blockquote>
<p>If something hurts, stop. Rest is part of the walk.</p>`,

  'Eye drops every day: five tricks that help you remember': `
<p style="font-family: Arial; color: #333">Most forgotten drops are forgotten in the evening. Give each bottle a time
and a place&nbsp;&ndash; and write both down.</p>
<table border="1"><thead><tr><th>Bottle</th><th>When</th><th>Where it stands</th></tr></thead><tbody>
<tr><td>White cap</td><td>7 in the morning</td><td>Beside the kettle</td></tr>
<tr><td>Blue cap</td><td>7 in the morning, <em>five minutes later</em></td><td>Beside the kettle</td></tr>
<tr><td>White cap</td><td>9 in the evening</td><td>On the bedside table</td></tr></tbody></table>
<h2><span style="font-weight: 400;">How to put one in</span></h2>
<ol><li>Wash your hands.</li><li>Lean back and pull the lower lid down.</li><li>One drop is enough.</li>
<li>Close the eye for <span style="text-decoration: underline;">one minute</span>. Do not squeeze.</li></ol>
<figure><img src="/media/articles/daily-medicine.jpg" width="1200" height="675" alt="A bottle of drops and a calendar">
<figcaption>A cross in the calendar after each drop.</figcaption></figure>
<p><strong>Missed one?</strong> Take it when you remember, unless the next one is due within the hour. Never take two
at once.</p>`,

  'What to ask at your next appointment': `
<p>Most people forget half of what they hear in a doctor&rsquo;s room. That is normal. Write your questions down the
evening before, and put the one that matters most at the top.</p>
<h2>1. How are my eyes today?</h2>
<p>Ask what has changed since last time, and what has stayed the same. Your
<a href="/2026/11/04/five-words-from-your-report-explained">eye pressure</a> is only one part of the story.</p>
<h2>2. What can I do at home?</h2>
<p>Small things add up: your drops at the same time each day, good light for reading, and a pause when your eyes feel
tired.</p>
<h2>3. What should worry me?</h2>
<p>Ask for the signs that cannot wait until the next visit, and for the number to call at night.</p>
<h2>4. What comes next?</h2>
<p>Another test, another bottle, or nothing at all? Ask for the date, and who will call whom.</p>
<h2>5. May I have that in writing?</h2>
<p>You know your eyes better than anyone. If something feels different, say so, even if it seems small. A good team
will be glad you did.</p>`,

  'What the new study says, in plain words': `
<p>Nine hundred people took part for three years<sup><a href="#fn1" id="ref1">1</a></sup>. Half of them got the new
drops, half the usual ones. Nobody knew which.</p>
<table><tr><th></th><th>New drops</th><th>Usual drops</th></tr>
<tr><th>Pressure after a year</th><td>&minus;6.1 mmHg</td><td>&minus;5.8 mmHg</td></tr>
<tr><th rowspan="2">Red eyes</th><td>often at first</td><td>sometimes</td></tr><tr><td>later seldom</td><td>the same</td></tr>
<tr><td colspan="3">Both groups saw equally well at the end.</td></tr></table>
<h3>So is it better?</h3>
<p>A little, for some. The difference is about 0.3&nbsp;mmHg: less than your own pressure changes between breakfast and
supper. <i>If your drops suit you, keep them.</i></p>
<h3>Hear the author</h3>
<audio controls><source src="/media/sounds/chime.wav" type="audio/wav"><a href="/media/sounds/chime.wav">chime.wav</a></audio>
<h3>See how the eye drains</h3>
<iframe src="/media/pages/eye.html" width="560" height="315" title="How the eye drains"></iframe>
<hr><ol><li id="fn1">The study was paid for by a foundation, not by the maker of the drops. <a href="#ref1">Back</a></li></ol>`,

  'Living with not knowing': `
<p>Some weeks are fine. Then a letter comes, and you read it four times.</p>
<p>You cannot plan a year. You can plan <b>Tuesday</b>: one thing that must be done, one person to talk to, one thing
that is only nice.<br><br>If worry keeps you awake for more than two weeks, tell your doctor. It is a symptom like any other.</p>`,
};

/**
 * Builds the body rows of a table as one string: rows(2) gives "Week 1" and "Week 2", and rows(0)
 * gives an empty string. The join needs the empty separator, or commas would stand between the
 * rows. Three cells in each row match the three headings of the table in chapter; a change to one
 * needs the same change in the other.
 */
const rows = (count: number) =>
  Array.from(
    { length: count },
    (_, row) => `<tr><td>Week ${row + 1}</td><td>Pressure, field and photo</td><td>Bring your list of drops</td></tr>`,
  ).join('');

/**
 * Builds one chapter: a heading, twelve paragraphs and a table of ten weeks. The heading is chosen
 * by number % 5, so chapter 1 is "Field of view", chapter 5 wraps round to "Pressure", and chapter
 * 6 is "Field of view" again. The minutes run from 5 to 16 with the paragraph. Ten chapters
 * therefore make 120 paragraphs and ten tables, with each heading used twice. As the long article
 * is put together while the module loads, both this and rows have to be defined above that
 * assignment.
 */
const chapter = (number: number) => `
<h2>${number}. ${['Pressure', 'Field of view', 'Optic nerve', 'Drops', 'Blood pressure'][number % 5]}</h2>
${Array.from(
  { length: 12 },
  (
    _,
    index,
  ) => `<p>This check takes <b>${index + 5} minutes</b> and does not hurt. You sit down, look at a light and say
what you see; somebody writes it down, and you may ask for a copy. Eat and drink as usual before it, take your drops at
their usual time, and bring the glasses that you wear for reading. If you come by car, let somebody else drive home:
for an hour or two the light may be too bright. <a href="#top">Write down</a> what you want to ask.</p>`,
).join('')}
<table><tr><th>When</th><th>What</th><th>Remember</th></tr>${rows(10)}</table>`;

/** As long as articles get: about 50,000 letters and ten tables. */
articleTexts['Your check-ups in one year, on one page'] = Array.from({ length: 10 }, (_, index) =>
  chapter(index + 1),
).join('');
