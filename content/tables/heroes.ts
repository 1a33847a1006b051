import type { Rows } from '#src/Its/tables';
import {
  attackRate,
  baseAttack,
  baseDefense,
  baseHp,
  defenseRate,
  hpRate,
  moveSpeed,
  power,
} from './kit/attributes';
import { list } from './kit/list';
import { type FightSound, heard } from './kit/sounds';

/** A hero's model and pictures, all named alike. */
const looks = (name: string, sounds: Readonly<Record<string, FightSound>>) => ({
  url: `${name}.lh`,
  headicon: `head_${name}.png`,
  bodyTextureUrl: `${name}.png`,
  body_icon: `N_${name.charAt(0).toUpperCase()}${name.slice(1)}_01.png`,
  sound: heard({ ...sounds, run: 'steps', dead: 'fall' }),
});

/** Name and sign of a class, where a hero is chosen. */
const signs = (name: string): [string, string] => [
  `uiRes/createRole/title_${name}.png`,
  `uiRes/createRole/type_${name}.png`,
];

/** All classes start alike; the rates keep them apart at every level. */
const body = (energy: number, speed: number, health: number, strikes: number, armour: number) =>
  list<[number, number]>(
    [baseHp, 1200],
    [power, energy],
    [baseAttack, 120],
    [baseDefense, 50],
    [moveSpeed, speed],
    [hpRate, health],
    [attackRate, strikes],
    [defenseRate, armour],
  );

export default {
  cfg_hero: {
    1: {
      name: '铁卫',
      type: 1,
      model_id: 1,
      occupation_icon: 'cj_icon_tanke.png',
      describe_icon: signs('tanke'),
      attack_type: '近战 · 防御',
      style: '持盾顶在最前，替队友挡下伤害',
      role_feature: '生命与防御最高',
      radius: 0.7,
      attribute: body(100, 4, 3334, -2500, 6000),
      skill_initi: [101, 102],
      skill_passive: [103],
    },
    2: {
      name: '刺客',
      type: 2,
      model_id: 2,
      occupation_icon: 'cj_icon_cike.png',
      describe_icon: signs('cike'),
      attack_type: '近战 · 爆发',
      style: '绕到敌人身后，双刃连斩',
      role_feature: '暴击最高，移动最快',
      radius: 0.5,
      attribute: body(100, 5, -1666, 1667, -2000),
      skill_initi: [201, 202],
      skill_passive: [203],
    },
    3: {
      name: '控制者',
      type: 3,
      model_id: 3,
      occupation_icon: 'cj_icon_kongzhizhe.png',
      describe_icon: signs('kongzhizhe'),
      attack_type: '近战 · 控制',
      style: '指挥无人机压制敌群，修复队友',
      role_feature: '治疗与控制兼备',
      radius: 0.5,
      attribute: body(120, 4, -833, -1666, 0),
      skill_initi: [301, 302],
      skill_passive: [303],
    },
    4: {
      name: '雷霆',
      type: 4,
      model_id: 4,
      occupation_icon: 'cj_icon_leiting.png',
      describe_icon: signs('leiting'),
      attack_type: '近战 · 群伤',
      style: '背负线圈，电弧在敌群中跳跃',
      role_feature: '范围伤害最高',
      radius: 0.6,
      attribute: body(100, 4, 834, 0, 2000),
      skill_initi: [401, 402],
      skill_passive: [403],
    },
    5: {
      name: '狙击手',
      type: 5,
      model_id: 5,
      occupation_icon: 'cj_icon_nvqiangshou.png',
      describe_icon: signs('nvqiangshou'),
      attack_type: '远程 · 狙击',
      style: '长枪远射，先取首领',
      role_feature: '射程最远',
      radius: 0.5,
      attribute: body(100, 4, -2500, 2500, -3000),
      skill_initi: [501, 502],
      skill_passive: [503],
    },
  },

  cfg_mode: {
    1: looks('tanke', { attack: 'shield', attack2: 'maul', skill: 'quake' }),
    2: looks('cike', { attack: 'blades', attack2: 'thrust', skill: 'backstab' }),
    3: looks('kongzhizhe', { attack: 'sting', attack2: 'saw', skill: 'repair' }),
    4: looks('leiting', { attack: 'spark', attack2: 'spark', skill: 'thunder' }),
    5: looks('nvqiangshou', { attack: 'shot', attack2: 'double_shot', skill: 'snipe' }),
  },
} satisfies Rows;
