import type { BodyName } from '../bodies';

type Foe = readonly [name: string, body: BodyName];

/** A region of the road: a chapter with its ten stages. */
export interface Region {
  readonly name: string;
  /** What people say about it. */
  readonly detail: string;
  /** Where its stages 1 to 4, 5 to 8, and 9 and 10 lie. */
  readonly places: readonly [string, string, string];
  /** Where the squad idles and fights for its stages. */
  readonly map: number;
  readonly walker: Foe;
  readonly hound: Foe;
  readonly elite: Foe;
  /** What the squad reads before each stage. */
  readonly lines: readonly string[];
  /** Body of the last of its bosses. */
  readonly boss: BodyName;
  /** Who waits at the end of a stage, and the sentence from his old job. */
  readonly bosses: { readonly [stage: number]: readonly [name: string, says: string, body?: BodyName] };
}

export const region = (source: Region): Region => source;
