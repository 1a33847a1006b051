/** Answers to somebody who would like to be a friend, as messages carry them. */
export enum Reply {
  accept = 1,
  refuse = 2,
}
