/** Amounts by id: of items, currencies or attributes. */
export type Pairs = readonly (readonly [id: number, amount: number])[];

/** A gene as it is given; without a class everybody may carry it. */
export type GivenGene = readonly [gene: number, star: number, level: number, count: number, classId?: number];

/** What somebody gets. */
export interface Goods {
  /** Items; those numbered 1 to 4 are the currencies. */
  readonly items?: Pairs;
  readonly genes?: readonly GivenGene[];
  /** For the experience pool. */
  readonly experience?: number;
}

/** Genes in the order in which tasks and achievements list them. */
export const genesOf = (
  list: readonly (readonly [gene: number, level: number, star: number, classId: number])[] = [],
): GivenGene[] => list.map(([gene, level, star, classId]) => [gene, star, level, 1, classId]);
