import { gradient, stops } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { type Lettering, word } from './kit/lettering';
import { drawing, plate, rect, sliced } from './kit/shapes';
import { color, paint } from './palette';

/** What a fight shows over itself, and how it ends. */

const [width, height] = [750, 176];

/** A band across the whole screen that comes out of the dark, between two lines of light. */
function banner(light: string, ground: string) {
  const across = (id: string, tint: string, most: number) =>
    gradient(
      id,
      [
        [0, tint, 0],
        [0.3, tint, most],
        [0.7, tint, most],
        [1, tint, 0],
      ],
      'x2="1"',
    );
  const lines = [10, height - 13].map((y) => rect(0, y, width, 3, 'url(#line)'));
  return drawing(
    width,
    height,
    `${across('line', light, 1)}${across('band', ground, 0.94)}<radialGradient id="shine">${stops([
      [0, light, 0.42],
      [1, light, 0],
    ])}</radialGradient>${rect(0, 10, width, height - 20, 'url(#band)')}` +
      `<ellipse cx="${width / 2}" cy="${height / 2}" rx="300" ry="${height / 2 - 10}" fill="url(#shine)"/>${lines.join('')}`,
  );
}

const gold: Lettering = { size: 104, fill: paint('gold'), outline: '#5a2503' };
const steel: Lettering = { size: 104, fill: paint('steelLight'), outline: '#22313f' };

export const results = pictures(
  'uiRes/battleWin',
  {
    ty_flat_win: banner(color.amber, '#33200c'),
    ty_flat_draw: banner(color.edgeBright, color.steel0),
    ty_flat_lose: banner(color.loss, '#2a1114'),
    img_win_01: word('胜 利', gold),
    img_draw_01: word('平 局', steel),
    img_lose_01: word('失 败', steel),
  },
  { atlas: 'res/atlas/uiRes/battleWin.atlas' },
);

/** Behind the name of a stunt. */
export const skillBands = pictures('uiRes/skill_hero_body', {
  skill_own: banner(color.energy, '#0d2b38'),
  skill_enemy: banner(color.loss, '#2a1114'),
});

const skillName: Lettering = { size: 76, fill: paint('bone'), outline: '#1c2a36' };

/** Names of the heroes' stunts. */
pictures('uiRes/skill_hero_body', {
  name_shield_slam: word('震地重击', skillName),
  name_backstab: word('背刺', skillName),
  name_repair_drone: word('战地维修', skillName),
  name_chain_lightning: word('连锁闪电', skillName),
  name_piercing_shot: word('穿甲狙击', skillName),
});

/** What ends the countdown before a fight. */
export const countdown = pictures('uiRes/common2', {
  count_start: word('开始', { ...gold, size: 70 }),
  count_fight: word('战斗', { ...gold, size: 70 }),
  count_ground: plate(14, { fill: '#0b1118d9', line: color.amber }),
});

/** Life of a boss, one bar over the other; the next colour shows where this one has gone. */
const blood = (fill: string) =>
  sliced(24, 26, '6,4,6,4', rect(0, 0, 24, 26, fill, 2) + rect(0, 2, 24, 4, '#ffffff59'));

pictures('uiRes/common1', {
  blood_red: blood(paint('danger')),
  blood_blue: blood(paint('energy')),
  progress_02: blood(paint('amber')),
});
const inCommon = { atlas: 'res/atlas/uiRes/common2.atlas' };

export const bossLife = pictures(
  'uiRes/topFrame',
  {
    gblood_02: blood(paint('life')),
    blood_01: sliced(24, 18, '4,4,4,4', rect(0, 0, 24, 18, '#05080cd9', 3)),
    blood_02: sliced(
      24,
      14,
      '3,3,3,3',
      rect(0, 0, 24, 14, paint('danger'), 2) + rect(0, 1, 24, 3, '#ffffff59'),
    ),
  },
  inCommon,
);

export const elite = pictures(
  'uiRes/unpack-imgs',
  { lab_blood_elite: word('精英', { size: 24, fill: paint('gold'), outline: '#5a2503' }) },
  inCommon,
);
