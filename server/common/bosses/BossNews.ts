/** What somebody has done to a boss in its present life, whether he is there or has left. */
export interface Share {
  readonly role_id: number;
  readonly hurt: number;
  /** Entries that he has used for it. */
  readonly entries: number;
}

/** What has happened at a boss within a second. */
export type BossNews =
  /** Its time is over: it stands there again. */
  | { readonly what: 'back' }
  /** It has fallen before those who were there; without an owner nobody takes what it leaves. Who did most is first. */
  | {
      readonly what: 'fallen';
      readonly owner: number | undefined;
      readonly there: readonly number[];
      readonly shares: readonly Share[];
    }
  /** A squad lies there; `by` is who has beaten it, if not the boss. */
  | { readonly what: 'down'; readonly role_id: number; readonly by: number | undefined }
  /** A squad's wait is over, or its player has gone: it is no longer there. */
  | { readonly what: 'out'; readonly role_id: number }
  /** Whom somebody fought isn't there any more. */
  | { readonly what: 'duelOver'; readonly role_id: number };
