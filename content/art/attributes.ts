import { pictures } from './kit/Drawing';
import { each, icon } from './kit/icons';
import { color } from './palette';

const small = (fill: string) => (name: string) => icon(name, fill, 32);

/**
 * Signs of the attributes, by their name: warm what hurts others, cold what protects, green what heals. They come with
 * the atlas of the hero screens.
 */
pictures(
  'uiRes/attribute',
  {
    ...each(
      {
        power: 'battery-75',
        attack: 'crossed-swords',
        real_hurt: 'plasma-bolt',
        hit: 'on-target',
        att_speed: 'speedometer',
        move_speed: 'running-shoe',
        skill_add_rate: 'lightning-arc',
        luck_rate: 'clover',
        violent: 'punch-blast',
        violent_add_rate: 'bolter-gun',
        deadly: 'skull-crossed-bones',
        deadly_add_rate: 'death-skull',
        penetrate: 'supersonic-bullet',
        penetrate_add_rate: 'target-shot',
        defy_ward_rate: 'broken-shield',
        all_hurt_add_rate: 'fire-punch',
        role_hurt_add_rate: 'human-target',
        boos_hurt_add_rate: 'monster-grasp',
        near_hurt_add_rate: 'mailed-fist',
        far_hurt_add_rate: 'winchester-rifle',
        gold_drop_add_rate: 'two-coins',
        kill_monster_exper_add_rate: 'brain',
      },
      small(color.amber),
    ),
    ...each(
      {
        defendse: 'kevlar-vest',
        real_defense: 'layered-armor',
        dodge: 'dodge',
        ward_rate: 'riot-shield',
        ward_reduce_rate: 'shield-impact',
        violent_resist_rate: 'brodie-helmet',
        violent_mininjury_rate: 'full-motorcycle-helmet',
        deadly_resist_rate: 'hazmat-suit',
        deadly_mininjury_rate: 'gas-mask',
        penetrate_resist_rate: 'defensive-wall',
        penetrate_mininjury_rate: 'abdominal-armor',
        all_hurt_drop_rate: 'energy-shield',
        bear_role_hurt_drop_rate: 'shield-opposition',
        boos_hurt_drop_rate: 'shield-reflect',
        near_mininjury_rate: 'shoulder-armor',
        far_mininjury_rate: 'arrows-shield',
        resist_coma_rate: 'knocked-out-stars',
        resist_light_rate: 'fire-shield',
        resist_frost_rate: 'ice-shield',
        resist_poison_rate: 'acid-shield',
      },
      small(color.energy),
    ),
    ...each(
      {
        hp: 'hearts',
        hp_regain: 'heart-plus',
        magic_regain: 'battery-plus',
        vampire_rate: 'fangs',
        cure_markup_rate: 'healing',
        rec_cure_rate: 'health-increase',
      },
      small(color.gain),
    ),
  },
  { atlas: 'res/atlas/uiRes/newHero.atlas' },
);
