import type { Rows, Written } from '#src/Its/tables';
import { borrowed } from './kit/bodies';
import { minute } from './kit/growth';
import { hordeEnemy, hordeSize } from './kit/horde';
import { highestLevel } from './kit/promotion';

/** The hero levels from which the layers of the experience dungeon are open. */
const starts = Array.from({ length: 10 }, (_, i) => 20 + 10 * i);
/** Each layer has so many hordes; the last one comes again and again. */
const hordes = Array.from({ length: 10 }, (_, i) => i + 1);
/** Kills from which the ratings count; the best one begins ten above the last. */
const ratings = [10, 20, 30, 40, 50, 60, 70];
const best = 80;

const monsterId = (level: number, horde: number) => 740000 + 10 * level + horde;
/** Half of what the best run brings comes from kills, half from ratings; an hour in the idle field brings as much. */
const half = (level: number) => 30 * minute(level);

const walker = (level: number, horde: number): Written<'cfg_monster'> => ({
  monstername: '游尸',
  monstertype: 1,
  ...borrowed('walker'),
  lv: level + 10,
  mon_attribute: hordeEnemy(level, horde),
  monsterexp: Math.round(half(level) / best),
});

export default {
  cfg_monster: Object.fromEntries(
    starts.flatMap((level) => hordes.map((horde) => [monsterId(level, horde), walker(level, horde)])),
  ),

  cfg_instanceBrushMonster: Object.fromEntries(
    starts.map((level, i) => [
      i + 1,
      {
        open_lv: [1, level] as [number, number],
        close_lv: [1, starts[i + 1] ?? highestLevel + 1] as [number, number],
        item_show: [],
        afk_monster: hordes.map((horde) => [0, monsterId(level, horde), hordeSize]),
        map_afk: 403102,
        challenge_time: 90,
        layer_timeexp: ratings.map((from) => [
          from,
          from + 10,
          Math.round(half(level) / (ratings.length + 1)),
        ]),
      },
    ]),
  ),
} satisfies Rows;
