/*
 * Feeds sample strings to the text converters and compares the exact markup, so quotes, spaces and
 * attribute order count as much as content. The span and BB code converters need no setup. Those
 * that look up items, genes or the default description read a small store, which is put on the
 * global `m` anew before each test.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Language } from '#src/Const/Language';
import { smallStore } from '../../../../../test/smallStore';
import { parseBBCode } from './bbCode';
import { returnTxtStyleItem, toSpans } from './segments';
import { convertSkillDesByLv } from './skillText';
import { convertAll, convertItemID } from './tags';

beforeEach(() => {
  // Gene star 3 maps to skill level 2, so a "{star}" that turns into 2 proves that `skill_lv` was
  // used and not the star itself.
  const st = smallStore({
    cfg_item: { 1001: { src: 'uiRes/goods/gears.png' }, 1002: { src: 'uiRes/goods/alloy.png' } },
    cfg_genefuse: { 3: { skill_lv: 2 } },
    cfg_gene: { 5: { id: 5 } },
    cfg_language: { [Language.COM_NODES]: { zh: '暂无描述' } },
  });
  Object.assign(m, { st });
});

it.each([
  [
    'Level [color:#FF0000]five[-] reached',
    "<span>Level </span><span style='color:#FF0000;'>five</span><span> reached</span>",
    9,
  ],
  [
    'a[color:#FF0000]b[-]c[color:#0f0]d[-]',
    "<span>a</span><span style='color:#FF0000;'>b</span><span>c</span><span style='color:#0f0;'>d</span>",
    2,
  ],
  [
    '[color:#00FF00,prop_id:7]刀[-]',
    "<span style='color:#00FF00;text-decoration:underline;' name='7'>刀</span>",
    1,
  ],
  ['[prop_id:]x[-] [ply_id:3]y[-]', "<span style='text-decoration:underline;'>x</span><span>y</span>", 1],
  ['[color:#abcd]x[-]', '<span>[color:#abcd]x[-]</span>', 8.5],
  ['[color:#fff][-]x[-]', '<span>[color:#fff][-]x[-]</span>', 9.5],
])('puts the segments of "%s" into spans', (text, markup, length) => {
  // Only text that ends up in spans has width: "Level " 3, "five" 2 and " reached" 4 make 9. A
  // bracket that doesn't parse is text too, so the 17 characters of "[color:#abcd]x[-]" give 8.5.
  expect(toSpans(text, false)).toEqual({ markup, length });
});

it('reads a styled segment', () => {
  expect(returnTxtStyleItem('[prop_id:7]x[-]')).toMatchObject({ text: 'x', prop_id: 7, color: undefined });
});

// Closing tags are replaced without looking for their opening tag, so the style with a dot keeps
// its bracket and still gets a closing span.
it.each([
  ['[t=color:$Green]ready[/t]', "<span style='color:#2CE402'>ready</span>"],
  ['[t=color:#2ce309][a=shop]Shop[/a][/t]', "<span style='color:#2ce309'><a href='shop'>Shop</a></span>"],
  ['[t=color:#fff;font-size:20;]x', "<span style='color:#fff;font-size:20;'>x"],
  ['[t=font-size:1.5em]x[/t]', '[t=font-size:1.5em]x</span>'],
  [
    '[img=$钻石][img=$$金币]',
    "<img src='uiRes/common1/icon_diamond.png'></img><img src='uiRes/common1/coins.png'></img>",
  ],
  ['[img=icon.gif][img=b.jpg]', "[img=icon.gif]<img src='b.jpg'></img>"],
  ['$$Red Red', '#FD3F3F Red'],
  [' ', ' '],
])('converts the BB code %s', (text, markup) => {
  expect(parseBBCode(text)).toBe(markup);
});

it('gives up on long broken styles at once', () => {
  // The dot before the bracket makes the match fail only at the very end. No time is measured: a
  // pattern that backtracks through every split would show as a hanging run.
  const text = `[t=${'a:bbbbbbbbbbbbbbbbbbbb'.repeat(200)}.]`;
  expect(parseBBCode(text)).toBe(text);
});

it('converts colour tags, currencies and items', () => {
  // Icons must be put in before colours, since the colour step turns every "]" into ">" and "[钻石]"
  // would no longer be found.
  expect(convertAll("[color='#FF0000']hot[-] [钻石]")).toBe(
    "<span color='#FF0000'>hot</span> <img src='uiRes/common1/icon_diamond.png'></img>",
  );
  expect(parseBBCode(convertAll('[color=$Red]x[-]'))).toBe('<span color=#FD3F3F>x</span>');
  expect(convertItemID('(1001)3(1002)5(9)')).toBe(
    "<img src='uiRes/goods/gears.png'></img>3<img src='uiRes/goods/alloy.png'></img>5(9)",
  );
});

const formula = (expression: string) => `\`\${${expression}}\``;

// At level 0 "{lv}" stays, and its own brace then keeps the formula pattern from matching, so the
// whole formula is left as written.
it.each([
  [`伤害${formula('2*{lv}+1')}%`, 4, 0, '伤害9%'],
  [`${formula('10/3')} ${formula('2*0')} ${formula('5/2')}`, 1, 0, '3.33 0 2.5'],
  [formula('3*{lv}'), 0, 0, formula('3*{lv}')],
  ['{star}级', 1, 3, '2级'],
  ['{star}级', 1, 4, '{star}级'],
  ['第#gene@id-{lv}#种', 5, 0, '第5种'],
  ['', 1, 0, '暂无描述'],
])('writes the skill description %s', (text, level, star, result) => {
  expect(convertSkillDesByLv(text, level, star)).toBe(result);
});

it('leaves out what no table holds', () => {
  const warn = vi.spyOn(ELog, 'w').mockImplementation(() => {});
  // One reference each for a missing row, a missing table and a field that the row merely
  // inherits.
  expect(convertSkillDesByLv('a#gene@id-6##none@id-1##gene@toString-5#b')).toBe('ab');
  expect(warn).toHaveBeenCalledTimes(3);
});
