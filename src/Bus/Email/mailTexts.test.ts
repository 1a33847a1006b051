import { expect, it } from 'vitest';
import { fillMarks } from './mailTexts';

it.each([
  ['第#名', ['3'], '第3名'],
  ['#与#', ['A'], 'A与#'],
  ['#与#', ['A', 'B'], 'A与B'],
  ['#与#', ['A', ''], 'A与'],
  ['#到了', [], '到了'],
  ['#涨了$&', ['$&'], '$&涨了$&'],
])('"%s" with %j says "%s"', (template, values, text) => {
  expect(fillMarks(template, values)).toBe(text);
});
