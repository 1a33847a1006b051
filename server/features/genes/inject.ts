import { type GeneRecord, genesOf } from '../../common/genes';
import { type GeneSlot, slotsOf, tellHeroGenes } from '../../common/heroGenes';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { HeroRecord } from '../../game/PlayerRecord';

/** So many genes that only his own class can carry fit into a hero. */
const mostOwn = 3;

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

/** No kind twice, and few that are bound to a class. */
function checkFits(
  { game: { st }, player }: Client,
  { id, hero_id, grade }: HeroRecord,
  slot: GeneSlot,
  { base_id, limit_id, strg_rank }: GeneRecord,
): void {
  if (grade < (st.getGeneWearGrade(strg_rank) ?? 0)) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
  const others = slotsOf(player, id).flatMap((one) => (one !== slot && one.gene ? one.gene : []));
  const own = others.filter((other) => other.limit_id === hero_id).length;
  const isTheirs = limit_id === 0 || (limit_id === hero_id && own < mostOwn);
  if (!isTheirs || others.some((other) => other.base_id === base_id)) throw new Refusal(ErrorCode.GENE_UNFIT);
}
