import { pictures } from './kit/Drawing';
import { each, icon } from './kit/icons';
import { color, paint } from './palette';

/** Signs of things that grow, teach or open something: one colour, as large as a cell leaves room for. */
const signs = <K extends string>(
  folder: string,
  glyphs: Readonly<Record<K, string>>,
  fill: string = color.bone,
) =>
  pictures(
    folder,
    each(glyphs, (glyph) => icon(glyph, fill)),
  );

signs('uiRes/skill', {
  shield_slam: 'shield-bash',
  backstab: 'backstab',
  repair_drone: 'auto-repair',
  chain_lightning: 'chain-lightning',
  piercing_shot: 'supersonic-bullet',
  overload: 'armor-upgrade',
  gene_sync: 'dna1',
  training: 'upgrade',
});
signs('uiRes/gene', { devourer: 'sharp-smile', hunter: 'direwolf' });
signs(
  'uiRes/nature',
  {
    body: 'muscle-up',
    firepower: 'bolter-gun',
    armor: 'abdominal-armor',
    aim: 'on-target',
    speed: 'running-shoe',
    rage: 'punch-blast',
    blood: 'heart-plus',
    shield: 'energy-shield',
    skull: 'skull-crossed-bones',
    overload: 'lightning-helix',
    command: 'rally-the-troops',
  },
  paint('bone'),
);
signs('uiRes/tactics', { wedge: 'star-formation' });
signs('uiRes/equipbuild', { helmet_1: 'mining-helmet', helmet_2: 'samus-helmet' });
signs('uiRes/ride', { img_car_icon01: 'jeep', icon_carfix: 'car-wheel' });
signs('uiRes/SoulEquip', { echo: 'echo-ripples' });
signs('uiRes/guild', { tech_firepower: 'artillery-shell' });
signs('uiRes/dailytask', { patrol: 'walking-scout' });
signs('uiRes/neutralBossCopy', { group_1: 'monster-grasp' });
signs('uiRes/shop', { diamonds_1: 'cut-diamond', diamonds_2: 'emerald' }, color.energy);
/** Tabs at the foot of a page. */
signs(
  'uiRes/main-view',
  {
    icon_sys_beibao: 'knapsack',
    icon_sys_cangku: 'locked-chest',
    icon_sys_zhanbei: 'battle-gear',
    icon_sys_yaoji: 'erlenmeyer',
    icon_sys_chenghao: 'medal-skull',
    icon_sys_zhuangjia: 'mecha-head',
    icon_sys_tianfu: 'muscle-up',
    icon_sys_libao: 'present',
    icon_sys_daoju: 'swap-bag',
    icon_sys_jiyin: 'dna2',
    icon_sys_heishi: 'shop',
    icon_02: 'gears',
  },
  paint('iron'),
);
signs('uiRes/main-view', { city: 'village', battle: 'crossed-swords', limited_gift: 'present' }, color.gold);
