import { fitsBeside, hasOwnRoom } from '#src/Bus/Gene/fitsBeside';
import { type GeneRecord, genesOf } from '../../common/genes';
import { type GeneSlot, slotsOf, tellHeroGenes } from '../../common/heroGenes';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { HeroRecord } from '../../game/PlayerRecord';

/** Puts a gene of the store into a slot; the one that was there takes its room. */
export function inject(client: Client, hero: HeroRecord, slot: GeneSlot, gene: GeneRecord): void {
  checkFits(client, hero, slot, gene);
  const store = genesOf(client.player);
  const old = slot.gene ? [slot.gene] : [];
  store.splice(store.indexOf(gene), 1, ...old);
  slot.gene = gene;
  tellHeroGenes(client, hero);
  // the one that goes stands first: whatever comes first counts as new
  client.push(10100002, { location: 1, gene_msg: [{ ...gene, num: 0 }, ...old] });
}

function checkFits(
  { game: { st }, player }: Client,
  { id, hero_id, grade }: HeroRecord,
  slot: GeneSlot,
  gene: GeneRecord,
): void {
  if (grade < (st.getGeneWearGrade(gene.strg_rank) ?? 0)) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
  const others = slotsOf(player, id).flatMap((one) => (one !== slot && one.gene ? one.gene : []));
  if (gene.limit_id === hero_id && !hasOwnRoom(others, hero_id)) throw new Refusal(ErrorCode.OWN_GENES_FULL);
  if (!fitsBeside(others, hero_id)(gene)) throw new Refusal(ErrorCode.GENE_UNFIT);
}
