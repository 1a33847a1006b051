import { remainsOf } from '#src/Bus/Gene/geneRemains';
import { General } from '#src/Const/General';
import type { GivenGene, Goods, Pairs } from '#src/Its/Goods';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import { part } from '../game/part';
import { listOf } from '../game/startValues';
import { takeOut } from './takeOut';
import { whole } from './whole';

/** A gene, in the store or in a hero. */
export interface GeneRecord {
  /** Unique. */
  readonly id: number;
  readonly base_id: number;
  star_rank: number;
  strg_rank: number;
  /** The only class that may carry it; 0 is every class. */
  readonly limit_id: number;
  readonly num: number;
}

declare module '../game/part' {
  interface PlayerParts {
    genes: GeneRecord[];
    geneStore: {
      /** What finds no room and has no star is broken down. */
      breaksDown: boolean;
    };
  }
}

/** The genes that no hero carries. */
export const genesOf = part(
  'genes',
  listOf<GeneRecord>({ id: 0, base_id: 0, star_rank: 0, strg_rank: 1, limit_id: 0, num: 1 }),
);

export const geneStoreOf = part('geneStore', { breaksDown: false });

const roomOf = ({ game: { st } }: Client): number => st.generalCfg(General.genes) ?? 0;

export const hasGeneRoom = (client: Client): boolean => genesOf(client.player).length < roomOf(client);

/** Puts genes into the store. */
export function putGenes(client: Client, given: readonly GivenGene[]): void {
  const { st } = client.game;
  const genes = genesOf(client.player);
  const before = genes.length;
  for (const [base_id, star_rank, strg_rank, count, limit_id = 0] of given) {
    if (!st.GetGeneItemData(base_id)) throw new Refusal(ErrorCode.BAD_REQUEST);
    if (genes.length + whole(count) > roomOf(client)) throw new Refusal(ErrorCode.GENES_FULL);
    for (let i = 0; i < count; i++) {
      genes.push({ id: client.game.store.newId(), base_id, star_rank, strg_rank, limit_id, num: 1 });
    }
  }
  client.push(10100002, { location: 1, gene_msg: genes.slice(before) });
}

/** Takes genes out of the store, and tells the player. */
export function takeGenes(client: Client, ids: readonly number[]): GeneRecord[] {
  const taken = takeOut(genesOf(client.player), ids);
  if (taken.length > 0) {
    client.push(10100002, { location: 1, gene_msg: taken.map((gene) => ({ ...gene, num: 0 })) });
  }
  return taken;
}

/** What comes of genes that arrive: when the store is full and the player wants it, those without a star are broken down. */
export function sifted(
  client: Client,
  given: readonly GivenGene[],
): Required<Pick<Goods, 'items' | 'genes'>> {
  const { game, player } = client;
  const arriving = given.reduce((sum, [, , , count]) => sum + count, 0);
  let over = genesOf(player).length + arriving - roomOf(client);
  if (over <= 0 || !geneStoreOf(player).breaksDown) return { items: [], genes: given };
  const items: Pairs[number][] = [];
  const genes = given.flatMap((gene): GivenGene[] => {
    const [base_id, star, strg_rank, count, limit] = gene;
    const broken = star > 0 ? 0 : Math.min(count, over);
    over -= broken;
    for (let i = 0; i < broken; i++) items.push(...remainsOf(game.st, { base_id, strg_rank }));
    return broken === count ? [] : [[base_id, star, strg_rank, count - broken, limit]];
  });
  return { items, genes };
}
