import { geneStars } from '#src/Bus/Gene/geneLadders';
import { type GeneRecord, genesOf } from '../../common/genes';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';

/** Ids of the genes that the next star of a gene takes: those that the player chose, and copies, the weakest first. */
export function fusedWith(client: Client, gene: GeneRecord, chosen: readonly number[]): number[] {
  const store = genesOf(client.player);
  const { cost_self_gene, cost_other_gene } = geneStars.at(client.game.st, gene.star_rank).now ?? {};
  const [star = 0, copies = 0] = cost_self_gene ?? [];
  const [otherStar = 0, others = 0] = cost_other_gene ?? [];

  const isOther = (id: number): boolean =>
    store.some((one) => one.id === id && one.base_id !== gene.base_id && one.star_rank === otherStar);
  if (new Set(chosen).size !== others || chosen.length !== others || !chosen.every(isOther)) {
    throw new Refusal(ErrorCode.BAD_REQUEST);
  }

  const alike = store
    .filter(({ base_id, star_rank }) => base_id === gene.base_id && star_rank === star)
    .sort((a, b) => a.strg_rank - b.strg_rank || b.limit_id - a.limit_id);
  if (alike.length < copies) throw new Refusal(ErrorCode.NO_MATERIAL);
  return [...chosen, ...alike.slice(0, copies).map(({ id }) => id)];
}
