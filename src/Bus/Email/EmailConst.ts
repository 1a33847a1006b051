export enum EmailStatus {
  Read = 0,
  UnRead = 1,
}

/** What lies in a letter. */
export enum GiftsStatus {
  Null = 0,
  Exist = 1,
  /** Taken. */
  Owner = 2,
}

export enum EmailAction {
  DeleteAll = 0,
  AcquireAll = 1,
}
