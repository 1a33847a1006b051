import { beforeEach, expect, it } from 'vitest';
import { vorlane_pt } from '#messages';
import { QuestionType } from '#src/Const/QuestionType';
import { AnswerSheet } from './AnswerSheet';

const { SINGLE, BLANK, MULTI } = QuestionType;
const ask = (id: number, type: QuestionType, max_choose_num = 0) =>
  vorlane_pt.Pt_answer_item.create({ id, type, max_choose_num });
const questions = [ask(1, SINGLE), ask(2, MULTI, 2), ask(3, BLANK)];

beforeEach(() => {
  Object.assign(globalThis, { m: { st: { getLanguage: (id: number) => `${id}:{0} ` } } });
});

it.each([
  ['nothing wrong', [['A'], ['A', 'B'], 'x'.repeat(70)], undefined],
  ['words too long', [['A'], ['A'], 'x'.repeat(71)], '41003:3 41004:70 '],
  ['words missing', [['A'], ['A'], ''], '41003:3 41005:{0} '],
  ['no tick left', [['A'], [], 'x'], '41002:2 '],
  ['too many ticks', [['A'], ['A', 'B', 'C'], 'x'], '41003:2 41001:2 '],
  ['an open question', [['A'], ['A']], '41006:{0} '],
] as const)('finds %s', (_, answers, fault) => {
  const sheet = new AnswerSheet();
  answers.forEach((answer, i) => {
    if (typeof answer === 'string') sheet.write(i + 1, [], answer);
    else sheet.write(i + 1, answer);
  });
  expect(sheet.findFault(questions)).toBe(fault);
});
