/*
 * Checks evalFormula on plain, signed, compared and wrapped expressions, then on texts that must
 * yield 0 and exactly one warning, including nesting 100,000 parentheses deep.
 */
import { expect, it, vi } from 'vitest';
import { FormulaUtil } from './FormulaUtil';

it.each([
  ['1+2*3', 7],
  ['(1 + 2) * 3 / 4', 2.25],
  ['10-4-3', 3],
  ['5--5', 10],
  ['-2*+3', -6],
  ['.5e1+1.E2', 105],
  ['1.7976931348623157e+308-1', Number.MAX_VALUE],
  ['1+1>=2', 1],
  ['2!=2', 0],
  ['(3<2)+(2==2)', 1],
  ['`$' + '{100 + 5*2}`', 110],
])('computes %s', (text, value) => {
  expect(FormulaUtil.evalFormula(text)).toBe(value);
});

it.each(['', '1+', '(1', '1 2', '1/0', '1/0<5', '1e308*10', 'alert(1)', '2**3', '1;2', '('.repeat(100_000)])(
  'counts what it cannot compute as 0, with one warning: %.20s',
  (text) => {
    // The reset drops calls counted in earlier cases, as the spy on ELog may still be in place.
    const warn = vi
      .spyOn(ELog, 'w')
      .mockReset()
      .mockImplementation(() => {});
    expect(FormulaUtil.evalFormula(text)).toBe(0);
    expect(warn).toHaveBeenCalledOnce();
  },
);
