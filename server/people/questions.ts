import { answers } from '../../content/people/lines';

const question = /[?？吗]|怎么|哪|什么|多少|谁/;

/** Whether somebody would like an answer. */
export const isQuestion = (text: string): boolean => question.test(text);

/** What people know about a question; when it is about nothing of that, what fits all of them. */
export function answersTo(text: string): readonly string[] {
  const topic = answers.find(({ about }) => about.length === 0 || about.some((word) => text.includes(word)));
  return topic?.say ?? [];
}
