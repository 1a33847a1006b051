export type Phase =
  | 'outside'
  /** On the way to the safe zone, or away from it. */
  | 'onTheWay'
  | 'safe'
  | 'walking'
  | 'entering'
  | 'fighting'
  | 'dead'
  /** The boss has fallen. */
  | 'result'
  | 'returning';

/** Listeners that belong together: in the safe zone its bosses can be tapped, in a fight its news are heard. */
type Part = 'safe' | 'fight' | 'stay';

const belongs: { readonly [Name in Phase]: readonly Part[] } = {
  outside: [],
  onTheWay: ['stay'],
  safe: ['stay', 'safe'],
  walking: ['stay', 'safe'],
  entering: ['stay', 'safe', 'fight'],
  fighting: ['stay', 'fight'],
  dead: ['stay', 'fight'],
  result: ['stay', 'fight'],
  returning: ['stay'],
};

/** Begins to listen; the results end it. */
type Listen = () => readonly (() => void)[];

/** How far a stay among bosses has come. Listeners come and go with its phases only. */
export class StayPhases {
  now: Phase = 'outside';
  private readonly ends = new Map<Part, readonly (() => void)[]>();

  constructor(private readonly listen: { readonly [Name in Part]: Listen }) {}

  change(phase: Phase): void {
    this.now = phase;
    for (const part of ['stay', 'safe', 'fight'] as const) {
      const ends = this.ends.get(part);
      if (!belongs[phase].includes(part)) {
        this.ends.delete(part);
        for (const end of ends ?? []) end();
      } else if (!ends) this.ends.set(part, this.listen[part]());
    }
  }
}
