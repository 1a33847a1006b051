import { merged } from '#src/Bus/Common/goods/merged';
import { tierId } from '#src/Bus/Common/growth/tierId';
import { climb, fastLevels, Lack } from '#src/Bus/Gene/climb';
import { geneBonds, geneStars, geneTiers } from '#src/Bus/Gene/geneLadders';
import { remainsOf, samplesIn } from '#src/Bus/Gene/geneRemains';
import { Deed, happened } from '../../common/deeds';
import { type GeneRecord, geneStoreOf, genesOf, takeGenes } from '../../common/genes';
import { type GeneSlot, slotsToChange, tellHeroGenes } from '../../common/heroGenes';
import { give, owned, pay } from '../../common/purse';
import { raise } from '../../common/raise';
import { heroOf } from '../../common/squad';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Feature } from '../../game/Feature';
import { fusedWith } from './fusedWith';
import { inject } from './inject';
import { players } from './players';
import { strength } from './strength';

/** Flag of a request for as many levels as can be reached at once. */
const fast = 2;

const refusals = {
  [Lack.nothing]: ErrorCode.HIGHEST,
  [Lack.material]: ErrorCode.NO_MATERIAL,
  [Lack.heroLevel]: ErrorCode.LEVEL_TOO_LOW,
  [Lack.money]: ErrorCode.NO_GOLD,
};

/** Heroes whose genes each client knows of. */
const told = new WeakMap<Client, number>();

/** Genes: the store, what heroes carry, and how that grows. */
export default {
  opens: { 390301: [10100004, 10100007, 10100008, 10100009, 10100010, 10100011] },
  handlers: {
    10100004: ({ hero_id, gene_id, pos_id }, client) => {
      const gene = genesOf(client.player).find(({ id }) => id === gene_id);
      check(gene !== undefined);
      inject(client, heroOf(client.player, hero_id), slotAt(client, hero_id, pos_id), gene);
      happened(client, Deed.injectGene);
      return {};
    },

    10100007: ({ id }, client) => {
      const { player, game } = client;
      const hero = heroOf(player, id);
      const { hero_id, grade } = hero;
      const slots = slotsToChange(player, id);
      const tier = tierId(hero_id, slots.length);
      if (grade < (geneTiers.at(game.st, tier).now?.need_lv ?? 0)) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
      raise(client, geneTiers, tier);
      const talent_lv = slots.push({ gene: null, lv: 0, exp: 0 });
      tellHeroGenes(client, hero);
      return { talent_lv, pos_id: [talent_lv] };
    },

    10100008: ({ hero_id, gene_id, pos_id, flag }, client) => {
      const { player, game } = client;
      const hero = heroOf(player, hero_id);
      const gene = geneIn(slotAt(client, hero_id, pos_id), gene_id);
      check(gene.star_rank >= (game.st.GetGeneStrgNeeds(gene.base_id) ?? 0));
      const most = flag === fast ? fastLevels : 1;
      const way = climb(game.st, gene.strg_rank, most, hero.grade, (item) => owned(player, item));
      if (way.levels === 0) throw new Refusal(refusals[way.lacks]);
      pay(client, way.price);
      gene.strg_rank += way.levels;
      tellHeroGenes(client, hero);
      happened(client, Deed.raiseGene, way.levels);
      return { gene_msg: gene };
    },

    10100009: ({ hero_id, gene_id, pos_id, cost_gene_list }, client) => {
      const { st } = client.game;
      const hero = heroOf(client.player, hero_id);
      const gene = geneIn(slotAt(client, hero_id, pos_id), gene_id);
      check(gene.star_rank >= (st.GetGeneStarNeeds(gene.base_id) ?? 0));
      const star_rank = raise(client, geneStars, gene.star_rank);
      const spent = takeGenes(client, fusedWith(client, gene, cost_gene_list));
      give(client, { items: merged(spent.flatMap((one) => samplesIn(st, one))) });
      gene.star_rank = star_rank;
      tellHeroGenes(client, hero);
      happened(client, Deed.fuseGene);
      return { gene_msg: gene };
    },

    10100010: ({ gene_id_list }, client) => {
      const { st } = client.game;
      const genes = takeGenes(client, gene_id_list);
      check(genes.every(({ base_id, star_rank }) => star_rank <= (st.GetGeneResolveNeed(base_id) ?? -1)));
      const items = merged(genes.flatMap((gene) => remainsOf(st, gene)));
      give(client, { items });
      return { item_list: items.map(([id, num]) => ({ id, num })) };
    },

    10100011: ({ id, pos_id, item_id }, client) => {
      const hero = heroOf(client.player, id);
      const slot = slotAt(client, id, pos_id);
      const bond = () => geneBonds.at(client.game.st, tierId(hero.hero_id, slot.lv));
      const points = bond().now?.item_need?.find(([item]) => item === item_id)?.[1];
      check(points !== undefined);
      if (!bond().next) throw new Refusal(ErrorCode.HIGHEST);
      pay(client, [[item_id, 1]]);
      slot.exp += points;
      for (let { now, next } = bond(); now && next && slot.exp >= now.affinity_need; { now, next } = bond()) {
        slot.exp -= now.affinity_need;
        slot.lv += 1;
      }
      tellHeroGenes(client, hero);
      return { gene_aff_lv: slot.lv, gene_aff_exp: slot.exp };
    },

    10100014: ({ if_atuo_resolve }, { player }) => {
      geneStoreOf(player).breaksDown = if_atuo_resolve === 1;
      return {};
    },
  },

  welcome(client) {
    const { player } = client;
    const if_atuo_resolve = Number(geneStoreOf(player).breaksDown);
    client.push(10100001, { bag_msg: genesOf(player), entrepot_msg: [], if_atuo_resolve });
    tellHeroes(client, 0);
  },

  /** Whoever joins the squad brings his slots along. */
  afterChange(client) {
    const known = told.get(client);
    if (known !== undefined && known < client.player.heroes.length) tellHeroes(client, known);
  },

  players,
  strength,
} satisfies Feature;

function check(isAllowed: boolean): asserts isAllowed {
  if (!isAllowed) throw new Refusal(ErrorCode.BAD_REQUEST);
}

/** An open slot of a hero, counted from 1. */
function slotAt({ player }: Client, hid: number, pos: number): GeneSlot {
  const slot = slotsToChange(player, hid)[pos - 1];
  check(slot !== undefined);
  return slot;
}

/** The gene in a slot, if it is the one that is meant. */
function geneIn({ gene }: GeneSlot, id: number): GeneRecord {
  check(gene?.id === id);
  return gene;
}

/** Tells what heroes carry, from the one at a place in the squad on. */
function tellHeroes(client: Client, from: number): void {
  const { game, player } = client;
  tellHeroGenes(client, ...player.heroes.slice(from));
  game.afterwards(() => told.set(client, player.heroes.length));
}
