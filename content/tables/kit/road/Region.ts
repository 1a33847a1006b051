const borrowed = (profession: number, picture: string) => ({
  profession,
  headicon: `head_${picture}.png`,
});

/** Classes whose body and skills monsters borrow, with their heads. */
export const body = {
  walker: borrowed(1001, 'walker'),
  hound: borrowed(1002, 'hound'),
  brute: borrowed(1003, 'brute'),
  stinger: borrowed(1004, 'stinger'),
  sentry: borrowed(1005, 'sentry'),
  lightsOut: borrowed(1006, 'kongzhizhe'),
};
type Body = (typeof body)[keyof typeof body];

type Foe = readonly [name: string, body: Body];

/** A region of the road: a chapter with its ten stages. */
export interface Region {
  readonly name: string;
  /** Where its stages 1 to 4, 5 to 8, and 9 and 10 lie. */
  readonly places: readonly [string, string, string];
  readonly walker: Foe;
  readonly hound: Foe;
  readonly elite: Foe;
  /** What the squad reads before each stage. */
  readonly lines: readonly string[];
  /** Who waits at the end of a stage, and the sentence from his old job. */
  readonly bosses: { readonly [stage: number]: readonly [name: string, says: string, body?: Body] };
}

export const region = (source: Region): Region => source;
