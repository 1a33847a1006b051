/** Why the server refuses a request. Each code has its text in `cfg_error`. */
export enum ErrorCode {
  /** No feature answers this id yet. */
  UNKNOWN_REQUEST = 2,
  BAD_REQUEST = 3,
  /** No login on this socket, or a token that is wrong or too old. */
  NOT_LOGGED_IN = 4,
  SERVER_FAULT = 5,
  TOO_MANY_REQUESTS = 6,
  NO_DIAMONDS = 8,
  WRONG_ORDER = 11,
  NAME_TAKEN = 12,
  BAD_NAME = 13,
  CLASS_NOT_ALLOWED = 14,
  PLAYER_EXISTS = 15,
  NO_GOLD = 22,
  NO_HONOUR = 23,
  NO_CONTRIBUTION = 24,
  NO_PURCHASE_LEFT = 675,
  NO_MATERIAL = 1251,
  HIGHEST = 1252,
  LEVEL_TOO_LOW = 1253,
  /** From here on a code begins with the number of its subsystem. */
  NOT_IN_CHANNEL = 7001,
  MAY_NOT_SPEAK = 7002,
  NO_EXPERIENCE = 9001,
  NO_PROMOTION = 9002,
  /** Too few stages for another hero, or no place left. */
  NO_HERO_YET = 9003,
  BAG_FULL = 10001,
  STORAGE_FULL = 10002,
  NOT_FOR_SALE = 10003,
  NOT_TO_USE = 10004,
  /** No report of a victory goes before. */
  NO_VICTORY = 11001,
  GENES_FULL = 17001,
  /** Of another class, or of a kind that the hero already carries. */
  GENE_UNFIT = 17002,
  /** The goal of a reward isn't reached yet. */
  NOT_DUE = 19001,
  NO_ENTRY = 22001,
  /** Nobody waits for a fight any more. */
  NO_OPPONENT = 22002,
  FRIENDS_FULL = 24001,
  /** The other one has no room. */
  FRIEND_FULL = 24002,
  FRIENDS_ALREADY = 24003,
  /** By the player himself. */
  IS_BLOCKED = 24004,
  BLACKLIST_FULL = 24005,
  NO_APPLICATION = 24006,
  LETTER_GONE = 24010,
  /** Something lies in it that nobody has taken. */
  LETTER_NOT_EMPTY = 24011,
  NO_DAY_MISSED = 30001,
  WRONG_CODE = 30002,
  CODE_USED = 30003,
  TOO_MANY_CODES = 30004,
}

/** Thrown by a handler that refuses; nothing of what it changed stays. */
export class Refusal extends Error {
  constructor(readonly code: ErrorCode) {
    super(`refused with ${code}`);
  }
}
