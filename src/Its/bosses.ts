import { genes, heroLevels, items, monsters } from './cells';
import { entry, id, int, list, num, optional, ref, table, text } from './schema';

/** What world boss and radiation jungle have in common. */
const sharedBoss = {
  id,
  name: text,
  /** Series whose page lists it. */
  sort: int,
  /** The first one is the boss. */
  boss_id: list(ref('cfg_monster')),
  map_boss_id: ref('cfg_map'),
  /** Map from which players set out. */
  map_safety_id: ref('cfg_map'),
  /** Segments of the health bar. */
  blood_num: int,
  lvl_limit: heroLevels,
  award: list(ref('cfg_drop')),
  /** [[rivals, attribute, value], …], rising: what helps the owner against so many rivals. */
  attribute: optional(list(entry([int, ref('cfg_attribute'), num]))),
};

/** World bosses. */
export const cfg_instanceBossWorld = table(sharedBoss);

/** Bosses of the radiation jungle. */
export const cfg_instanceBossRadiation = table({
  ...sharedBoss,
  /** Radiation that the boss gives off. */
  radiation_add: int,
});

/** Personal bosses: a ladder for each class. */
export const cfg_instanceBossPerson = table({
  id,
  name: optional(text),
  classify: ref('cfg_hero'),
  lv: heroLevels,
  monster_id: list(ref('cfg_monster')),
  map_boss_id: ref('cfg_map'),
  /** Cost of entering; may be empty. */
  expend: items,
  award: list(ref('cfg_drop')),
  blood_num: int,
  /** Seconds */
  time: int,
});

/** Neutral bosses, where the damage counts. */
export const cfg_instanceBossDps = table({
  id,
  /** Group, 1 to 19. */
  instance_lv: int,
  instance_name: text,
  src: text,
  boss_id: list(ref('cfg_monster')),
  map_boss_id: ref('cfg_map'),
  lvl_limit: heroLevels,
  gene_show: genes,
  /** [[item, odds], …] */
  item_show: items,
  blood_num: int,
  award: list(ref('cfg_drop')),
});

/** Guild bosses. */
export const cfg_instanceBossSect = table({
  id,
  boss_name: text,
  boss_id: monsters,
  map_id: ref('cfg_map'),
  /** Always 12, the guild boss of `ECopy`. */
  intance_type: int,
  /** When it comes back, as text. */
  resurrection: text,
  /** Drop groups for taking part, for places 1 to 3 as [[place, drop group], …], and for the last hit. */
  join_award: list(ref('cfg_drop')),
  rank_award: list(entry([int, ref('cfg_drop')])),
  kill_award: list(ref('cfg_drop')),
});

/** Bosses for VIP levels; only texts refer to them. */
export const cfg_instanceBossVip = table({ id, name: text });
