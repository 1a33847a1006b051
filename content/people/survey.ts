import { QuestionType } from '#src/Const/QuestionType';

const { SINGLE, BLANK, MULTI } = QuestionType;

interface Question {
  readonly id: number;
  readonly type: QuestionType;
  readonly title: string;
  readonly answer: readonly { readonly id: number; readonly index: string; readonly answer: string }[];
  /** The most choices, where there may be several. */
  readonly max_choose_num: number;
}

const ask = (
  id: number,
  type: QuestionType,
  title: string,
  choices: readonly string[] = [],
  most = 1,
): Question => ({
  id,
  type,
  title: `${id}. ${title}`,
  answer: choices.map((answer, i) => ({ id: i + 1, index: 'ABCDEF'.charAt(i), answer })),
  max_choose_num: most,
});

/** What the radio operator would like to know. */
export const survey: readonly Question[] = [
  ask(1, SINGLE, '今天回来的时候，感觉怎么样？', ['打赢了，腿还软', '输了一场，人都在', '一直在喝汤']),
  ask(2, MULTI, '哪里还想多去几次？（最多选2项）', ['变种危楼', '竞技场', '异种侵袭', '个人Boss'], 2),
  ask(
    3,
    SINGLE,
    '昨天半夜，信标响了半声。老铁说是我耳鸣，石磊说是他在敲锅，林雾说那是风，让我快睡。你要是也醒着，听见的像什么？',
    ['像有人吸了口气', '像锅', '我睡着了，对不起'],
  ),
  ask(4, BLANK, '有什么话，想让全前哨听见？'),
  ask(5, SINGLE, '再给老铁两天，你愿意等吗？', ['等', '等，但要看着他修', '我去给他递扳手']),
];
