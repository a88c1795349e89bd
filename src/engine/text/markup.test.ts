/*
 * Checks how markup is cut into styled runs, and that escaped text passes through the same parser
 * without styling anything. Runs are compared whole, so a style that should be absent fails a case
 * just as a missing one does.
 */
import { expect, test } from 'vitest';
import { escapeMarkup, parseMarkup, type Run } from './markup';

const red = 0xff0000;
const green = 0x64ed88;

// Every recognised tag cuts the text, even one that changes nothing: 在 and 中 stay separate runs. A
// bad value still opens its tag, so its closer has something to end. An outline width of 9999 is
// over the limit of 20 and becomes 1.
test.each<[string, Run[]]>([
  ['普通', [{ text: '普通' }]],
  ['', []],
  ['a<color=#64ED88>b</color>c', [{ text: 'a' }, { text: 'b', color: green }, { text: 'c' }]],
  ['<color=red>b</c>c', [{ text: 'b', color: red }, { text: 'c' }]],
  // Either closer ends the latest colour.
  [
    '<color=red>a<color=#64ed88>b</c>c</color>d',
    [{ text: 'a', color: red }, { text: 'b', color: green }, { text: 'c', color: red }, { text: 'd' }],
  ],
  // Closers too many, unknown or missing.
  ['</c>在</b></size></font>中<b>x', [{ text: '在' }, { text: '中' }, { text: 'x', bold: true }]],
  ['<color=>a</c><color=nonsense>b</c>', [{ text: 'a' }, { text: 'b' }]],
  ['1<br/>2<br>3\n4', [...'1\n2\n3\n4'].map(text => ({ text }))],
  [
    '<size=30><u>大</u></size><size=-4>小</size>',
    [{ text: '大', size: 30, underline: true }, { text: '小' }],
  ],
  // An outline left open ends with its line.
  [
    '<outline color=#ff0000 width=2.5>a\nb',
    [{ text: 'a', outline: { color: red, width: 2.5 } }, { text: '\n' }, { text: 'b' }],
  ],
  ['<outline width="9999" color="red">a</outline>', [{ text: 'a', outline: { color: red, width: 1 } }]],
  // What is no tag is text.
  ['生命<50% <3 a<b>c', [{ text: '生命<50% <3 a' }, { text: 'c', bold: true }]],
  ['<img src=x><coloring>', [{ text: '<img src=x><coloring>' }]],
])('%j', (markup, runs) => {
  expect(parseMarkup(markup)).toEqual(runs);
});

test('text from others shows as it was typed and styles nothing', () => {
  for (const typed of ['<color=red>系统', '</c></c>', '<<b>b', 'a<', '<br/>']) {
    // The mark put after each `<` keeps the tag pattern from matching, so a typed `</c>` can't end
    // the green early.
    const runs = parseMarkup(`<color=#64ed88>${escapeMarkup(typed)}</c>!`);
    // The wrapper's own closer must still work, leaving the last character without colour.
    expect(runs.at(-1)).toEqual({ text: '!' });
    expect(runs.slice(0, -1).every(run => run.color === green && !run.bold)).toBe(true);
    // The marks remain in the runs, so they are taken out before comparing with what was typed.
    expect(runs.map(run => run.text.replaceAll('\u200b', '')).join('')).toBe(`${typed}!`);
  }
});
