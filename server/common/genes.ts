import type { GivenGene } from '#src/Its/Goods';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import { part } from '../game/part';
import { listOf } from '../game/startValues';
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
  }
}

/** The genes that no hero carries. */
export const genesOf = part(
  'genes',
  listOf<GeneRecord>({ id: 0, base_id: 0, star_rank: 0, strg_rank: 1, limit_id: 0, num: 1 }),
);

/** Row of `cfg_general` that tells how many genes a player can keep. */
const geneRoom = 3;

/** Puts genes into the store. */
export function putGenes(client: Client, given: readonly GivenGene[]): void {
  const { st } = client.game;
  const genes = genesOf(client.player);
  const before = genes.length;
  for (const [base_id, star_rank, strg_rank, count, limit_id = 0] of given) {
    if (!st.GetGeneItemData(base_id)) throw new Refusal(ErrorCode.BAD_REQUEST);
    if (genes.length + whole(count) > (st.generalCfg(geneRoom) ?? 0)) throw new Refusal(ErrorCode.GENES_FULL);
    for (let i = 0; i < count; i++) {
      genes.push({ id: client.game.store.newId(), base_id, star_rank, strg_rank, limit_id, num: 1 });
    }
  }
  client.push(10100002, { location: 1, gene_msg: genes.slice(before) });
}
