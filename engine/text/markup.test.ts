/*
 * Reads short pieces of markup and compares the runs, each flattened to a string of its text or
 * picture, its changed style values and its link. The cases cover nesting, quoting, entities and
 * malformed tags.
 */
import { expect, test } from 'vitest';
import { readMarkup } from './markup';
import type { TextStyle } from './TextStyle';

const plain: TextStyle = {
  fontSize: 20,
  color: 'white',
  bold: false,
  italic: false,
  underline: false,
  stroke: 0,
  strokeColor: '',
  letterSpacing: 0,
  rise: 0,
  bitmap: null,
};

/** Each run as its text with what differs from the plain style. */
const read = (markup: string): string[] =>
  readMarkup(markup, plain).map(({ text, style, href, image }) => {
    // Values come in the key order of `plain`, which copies of the style keep, not in the order of
    // the markup: bold set before a font of 26px still reads "26 true".
    const changes = Object.entries(style).filter(([key, value]) => value !== plain[key as keyof TextStyle]);
    // `join` writes null as nothing, so a picture without sizes ends in two commas.
    const parts = [image ? Object.values(image).join() : text, ...changes.map(([, value]) => String(value))];
    return (href === null ? parts : [...parts, `→${href}`]).join(' ');
  });

test.each([
  ['a<b>b<i>c</b>d</i>', ['a', 'b true', 'c true true', 'd']],
  ["<span style='color:#FF0000; font-weight:bold' color='#00ff00'>x</span>", ['x #FF0000 true']],
  ['<SPAN color=#FF0000>x</span>y', ['x #FF0000', 'y']],
  ["<span style='font:26px Microsoft YaHei'>x</span>", ['x 26']],
  ["<span style='font-weight:bold;font:26px Microsoft YaHei'>x</span>", ['x 26 true']],
  ['<a href="a&amp;b>c"><u>x</u></a>y', ['x true →a&b>c', 'y']],
  ["<img src='a b.png' width='40'/><img src=c.png></img>", ['a b.png,40,', 'c.png,,']],
  ['<img src=https://a.b/c.png><img src=//a.b/c.png>', [',,', ',,']],
  ['a\nb  c<br/>d</br>', ['a\nb  c', '\n', 'd']],
  ['1 < 2 <3 <<b>x', ['1 < 2 <3 <', 'x true']],
  ['<what is="this">x</what>', ['x']],
  ['&lt;b&gt;&#91;&nbsp;&amp;lt; &bad; &#9999999;', ['<b>[\u00A0&lt; &bad; &#9999999;']],
  ["<span style='color:#f00>x</span>", ['x']],
  ['<b', ['<b']],
])('%s', (markup, expected) => {
  expect(read(markup)).toEqual(expected);
});
