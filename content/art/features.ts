import { pictures } from './kit/Drawing';
import { each, icon } from './kit/icons';
import { color } from './palette';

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
signs('uiRes/nature', { body: 'muscle-up', firepower: 'bolter-gun' });
signs('uiRes/tactics', { wedge: 'star-formation' });
signs('uiRes/equipbuild', { helmet_1: 'mining-helmet', helmet_2: 'samus-helmet' });
signs('uiRes/ride', { img_car_icon01: 'jeep', icon_carfix: 'car-wheel' });
signs('uiRes/SoulEquip', { echo: 'echo-ripples' });
signs('uiRes/guild', { tech_firepower: 'artillery-shell' });
signs('uiRes/dailytask', { patrol: 'walking-scout' });
signs('uiRes/neutralBossCopy', { group_1: 'monster-grasp' });
signs('uiRes/shop', { diamonds_1: 'cut-diamond', diamonds_2: 'emerald' }, color.energy);
signs('uiRes/main-view', { city: 'village', battle: 'crossed-swords', limited_gift: 'present' }, color.gold);
