import { pictures } from './kit/Drawing';
import { each, itemIcon } from './kit/icons';
import { color } from './palette';

/** What lies in the bag. */
pictures('uiRes/goods', {
  diamond: itemIcon('gems', color.energy),
  gold: itemIcon('two-coins', color.gold),
  honour: itemIcon('medal', color.amber),
  contribution: itemIcon('vertical-banner', color.amber),
  ...each(
    {
      alloy: 'metal-bar',
      gears: 'gears',
      crystal: 'crystal-growth',
      sample: 'test-tubes',
      manual: 'notebook',
      ticket: 'ticket',
      reset_book: 'burning-book',
      gem_fire: 'fire-gem',
      supply_box: 'wooden-crate',
      elite_box: 'locked-chest',
      vip_box: 'open-treasure-chest',
      exp_card: 'id-card',
      buggy_key: 'car-key',
      blade: 'broadsword',
      helmet: 'brodie-helmet',
      mecha: 'battle-mech',
    },
    itemIcon,
  ),
});
