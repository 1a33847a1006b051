import type { Rows, Written } from '#src/Its/tables';
import { armourModel, coats, shapes } from './kit/armour';
import { hp } from './kit/attributes';
import { fuel, refitParts } from './kit/goods';
import { points, worth, worthIn } from './kit/growth';
import { items } from './kit/items';
import { ladder } from './kit/ladder';

/** Ids of the first class's refitted parts begin here; each part takes a hundred. */
const refits = 10000;

/** Parts of a mount that each hero has refitted. */
const refitted = 8;
/** Share of the mounts' worth that driving gives; the mounts themselves give the rest. */
const byDriving = 0.7;
const mounts = 6;

const worn = (model: string): Written<'cfg_mode'> => ({
  url: `${model}.lh`,
  xyz: [0, 0.05, -0.08],
  bindNodeType: 1,
  bindeNodeName: 'back',
});

export default {
  cfg_item: items({
    30201: {
      name: '沙行者钥匙',
      type: 7,
      rare: 4,
      icon: 'buggy_key',
      des1: '拧两下才着，着了就不停。',
      activation: 1,
      activation_id: [1],
      show_appearance: 1,
      from: ['crafting'],
    },
  }),

  cfg_mode: {
    /** Mounts. Riders of 2003, 2004 and 2006 have a bench, their clips are `sitidle` and `sitrun`. */
    2001: { url: 'buggy.lh' },
    2002: { url: 'fox_bike.lh' },
    2003: { url: 'rhino_lorry.lh' },
    2004: { url: 'fog_roadster.lh' },
    2005: { url: 'falcon_bike.lh' },
    2006: { url: 'elephant_lorry.lh' },
    /** Shown where driving is learnt. */
    6401: { url: 'steering_wheel.lh' },
    /** Follows at its master's right hand. */
    3001: { url: 'scout_hound.lh', xyz: [-0.9, 0, -0.5] },
    /** Worn on the back. */
    ...Object.fromEntries(
      shapes.flatMap((shape, i) =>
        coats.map((coat, j) => [armourModel(i, j + 1), worn(`${shape}_${coat}`)] as const),
      ),
    ),
  },

  cfg_ride: {
    1: {
      ride_id: 1,
      ride_name: '沙行者',
      ride_icon: 'uiRes/ride/sand_walker.png',
      ride_mode_id: 2001,
      ride_attribute: worth(((1 - byDriving) * points('mounts', 53)) / mounts),
      ride_skill_id: [1902],
      ride: ['rideidle', 'riderun'],
    },
  },

  cfg_rideLv: ladder(
    'mounts',
    { id: 0, from: 32, every: 1, steps: 88, pays: fuel },
    ({ n, points, price }) => ({
      item_cost: [[fuel, price]],
      num_limit: 1,
      ride_lv_attribute: worth(byDriving * points),
      ride_lv_star: n % 11,
      ride_lv_rank: Math.floor(n / 11) + 1,
      ride_hp_add: 0,
      ride_att_add: 0,
    }),
  ),

  cfg_rideRefit: ladder(
    'refit',
    {
      id: refits + 100,
      from: 56,
      every: 1,
      steps: 60,
      parts: refitted,
      pieces: 5 * refitted,
      pays: refitParts,
    },
    ({ n, points, price }) => ({
      ride_refit_lv: refits + 100 + n,
      hero_id: 1,
      part_id: 1,
      lv: n,
      item_cost: [[refitParts, price]],
      num_limit: 1,
      previous_lv_limit: 0,
      attribute: [worthIn(hp, points)],
      part_icon: 'uiRes/ride/icon_carfix.png',
    }),
  ),
} satisfies Rows;
