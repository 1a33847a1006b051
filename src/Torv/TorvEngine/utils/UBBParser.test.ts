import { expect, it } from 'vitest';
import { UBBParser } from './UBBParser';

it.each([
  [
    '[B]Big[/b] and [color=#ff0000]red[/color], \\[x]',
    "<font style='font-weight:bold'>Big</font> and <font style='color:#ff0000'>red</font>, [x]",
  ],
  ['[url=news]read[/url]', "<a href='news' target='_blank'>read</a>"],
  ['[url]page[/url]', "<a href='page' target='_blank'>page</a>"],
  ['[img]pic.png[/img][img][/img]', "<img src='pic.png'/>"],
  ['[img]pic.png', 'pic.png'],
  ['[quote]hi[/quote][constructor]', '[quote]hi[/quote][constructor]'],
  ['[b]x', "<font style='font-weight:bold'>x"],
  ['\\[b]x[/b]', '[b]x</font>'],
  ['a[b', 'a[b'],
  [undefined, ''],
])('converts %s', (text, markup) => {
  expect(UBBParser.inst.parse(text)).toBe(markup);
});

it('drops known tags on request', () => {
  expect(UBBParser.inst.parse('[size=30]a[/size][img]b.png[/img][x]\\[', true)).toBe('a[x][');
});
