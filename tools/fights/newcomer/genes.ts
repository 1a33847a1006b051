/*
 * Puts better genes into the slots of all heroes, then tries to improve each gene they carry. Both
 * parts send their requests through `done`, which spends the time, notes the success for the
 * result and tells the loops whether to go on. The carried genes are listed after the filling, so
 * new ones get their turn at once.
 */
import { pheromone } from '../../../content/tables/kit/goods';
import { genesOf } from '../../../server/common/genes';
import { slotsOf } from '../../../server/common/heroGenes';
import type { PlayerRecord } from '../../../server/game/PlayerRecord';
import type { Newcomer } from './Newcomer';
import { takes } from './takes';

/** Fills slots, then raises what is in them. */
export function growGenes(me: Newcomer): boolean {
  const { player } = me;
  let did = false;
  const done = (answer: object | undefined) => {
    if (answer) did = me.spend(takes.learning);
    return Boolean(answer);
  };
  for (const { id } of player.heroes) {
    while (done(me.ask(10100007, { id })));
    for (const [i, { gene }] of slotsOf(player, id).entries()) {
      const slot = { hero_id: id, pos_id: i + 1 };
      // An empty slot counts as -1, so even a gene of rank 0 fits. Over rank 2, genes of 4, 3 and
      // 1 leave 4 and then 3 to try.
      const better = genesOf(player)
        .filter((one) => one.star_rank > (gene?.star_rank ?? -1))
        .sort((a, b) => b.star_rank - a.star_rank);
      // `find` stops at the first gene that is accepted; refused ones are passed over.
      better.find((one) => done(me.ask(10100004, { ...slot, gene_id: one.id })));
    }
  }
  for (const { hid, pos_id, gene } of carried(player).sort((a, b) => a.gene.strg_rank - b.gene.strg_rank)) {
    const slot = { hero_id: hid, gene_id: gene.id, pos_id };
    done(me.ask(10100008, { ...slot, flag: 1 }));
    // Looked up for each gene anew, since an earlier fusion may have used some. Only genes of
    // another `base_id` and without stars are given away.
    const others = genesOf(player).filter((one) => one.base_id !== gene.base_id && one.star_rank === 0);
    const count = me.game.st.getGeneFuseItem(gene.star_rank)?.cost_other_gene?.[1] ?? 0;
    const cost_gene_list = others.slice(0, count).map(({ id }) => id);
    if (gene.star_rank > 0) done(me.ask(10100009, { ...slot, cost_gene_list }));
    done(me.ask(10100011, { id: hid, pos_id, item_id: pheromone }));
  }
  return did;
}

/**
 * Positions count from 1, and empty slots still count: a gene in the third slot has `pos_id` 3
 * even if the second is empty.
 */
function carried(player: PlayerRecord) {
  return player.heroes.flatMap(({ id: hid }) =>
    slotsOf(player, hid).flatMap(({ gene }, i) => (gene ? { hid, pos_id: i + 1, gene } : [])),
  );
}
