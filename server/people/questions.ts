import { answers } from '../../content/people/answers';

const mark = /[?？]/;
const words = /吗|怎么|哪|什么|多少|谁|几[级点次]|有没有|能不能|是不是|为啥|过不去|打不过|求[助带]/;
const ending = /[。！!]$/;

/** Whether somebody would like an answer; many write without any marks. */
export const isQuestion = (text: string): boolean =>
  mark.test(text) || (words.test(text) && !ending.test(text));

/** What people know about a question, if it is about something that they know. */
export const knownAbout = (text: string): readonly string[] =>
  answers.find(({ about }) => about.some((word) => text.includes(word)))?.say ?? [];
