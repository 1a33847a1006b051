/** Kinds of questions; others have no place on the page. */
export enum QuestionType {
  SINGLE = 0,
  BLANK = 1,
  MULTI = 2,
  DEFAULT = 3,
}
