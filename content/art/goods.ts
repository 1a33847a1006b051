import { pictures } from './kit/Drawing';
import { each, itemIcon } from './kit/icons';
import type { Material } from './palette';

const of = (material: Material) => (name: string) => itemIcon(name, material);

/** What lies in the bag, by what it is made of. */
pictures('uiRes/goods', {
  ...each(
    {
      alloy: 'metal-bar',
      gears: 'gears',
      buggy_key: 'car-key',
      blade: 'broadsword',
      rifle: 'bolter-gun',
      helmet: 'brodie-helmet',
      vest: 'kevlar-vest',
      greaves: 'leg-armor',
      gloves: 'gauntlet',
      shield: 'riot-shield',
      jetpack: 'jetpack',
      gas_mask: 'gas-mask',
      grenade: 'grenade',
      mecha: 'battle-mech',
      hound: 'hound',
    },
    of('iron'),
  ),
  ...each(
    {
      gold: 'two-coins',
      honour: 'medal',
      contribution: 'vertical-banner',
      gem_fire: 'fire-gem',
      reset_book: 'burning-book',
      elite_box: 'locked-chest',
      vip_box: 'open-treasure-chest',
      necklace: 'necklace',
      ring: 'ring',
      earrings: 'drop-earrings',
    },
    of('brass'),
  ),
  ...each(
    {
      diamond: 'cut-diamond',
      crystal: 'crystal-growth',
      exp_card: 'id-card',
      battery: 'battery-pack',
      processor: 'processor',
      cyber_eye: 'cyber-eye',
    },
    of('glass'),
  ),
  ...each({ sample: 'test-tubes', gene: 'dna2', potion: 'health-potion', vial: 'vial' }, of('leaf')),
  ...each(
    {
      manual: 'notebook',
      ticket: 'ticket',
      supply_box: 'wooden-crate',
      boots: 'steeltoe-boots',
      bandage: 'bandage-roll',
      pills: 'medicines',
      map: 'treasure-map',
      rations: 'canned-fish',
    },
    of('bone'),
  ),
});
