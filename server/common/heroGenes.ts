import type { Payload, vorlane_pt } from '#messages';
import type { Client } from '../game/Client';
import type { HeroRecord, PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';
import { listOf } from '../game/startValues';
import type { GeneRecord } from './genes';

/** An open slot of a hero. Its bond stays when the gene goes. */
export interface GeneSlot {
  gene: GeneRecord | null;
  /** Level of the bond, and the points gathered in it. */
  lv: number;
  exp: number;
}

export interface Carrier {
  readonly hid: number;
  /** Open slots, from the first on; there are as many as the tier says. */
  readonly slots: GeneSlot[];
}

declare module '../game/part' {
  interface PlayerParts {
    heroGenes: Carrier[];
  }
}

const emptySlot = { gene: null, lv: 0, exp: 0 };
const carriersOf = part('heroGenes', listOf<Carrier>({ hid: 0, slots: listOf<GeneSlot>({ ...emptySlot }) }));

/** The slots of a hero, to read. Everybody has the first one from the start. */
export function slotsOf(player: PlayerRecord, hid: number): readonly GeneSlot[] {
  return carriersOf(player).find((carrier) => carrier.hid === hid)?.slots ?? [emptySlot];
}

/** The same to change. */
export function slotsToChange(player: PlayerRecord, hid: number): GeneSlot[] {
  const carriers = carriersOf(player);
  const held = carriers.find((carrier) => carrier.hid === hid);
  if (held) return held.slots;
  carriers.push({ hid, slots: [{ ...emptySlot }] });
  return carriers.at(-1)?.slots ?? [];
}

/** How many genes others see glow in a hero. */
export const carried = (player: PlayerRecord, hid: number): number =>
  slotsOf(player, hid).filter(({ gene }) => gene).length;

/** Tells the player what heroes carry. After a paid step too: its answer may get lost, and the next one would cost more. */
export function tellHeroGenes(client: Client, ...heroes: readonly HeroRecord[]): void {
  client.push(10100012, { hero_gene_list: heroes.map((hero) => heroGenesOf(client.player, hero)) });
}

function heroGenesOf(player: PlayerRecord, { id, hero_id }: HeroRecord): Payload<vorlane_pt.Pt_HeroGeneMsg> {
  const slots = slotsOf(player, id);
  return {
    hid: id,
    hero_id,
    talent_lv: slots.length,
    hero_genes_info: slots.map(({ gene }, i) => ({ pos_id: i + 1, ...(gene && { gene_item: gene }) })),
    hero_genes_aff: slots.map(({ lv, exp }, i) => ({ pos_id: i + 1, lv, exp })),
  };
}
