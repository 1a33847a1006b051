import { gradient, type Stop, stops } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { each, freeIcon, glyph, icon, signs } from './kit/icons';
import { letters } from './kit/lettering';
import { circle, drawing, rect, sliced } from './kit/shapes';
import { color, paint } from './palette';

/** The main screen: signs that stand before the field, the two corners, and the button to the next fight. */

const radial = (id: string, list: readonly Stop[], r = 0.5) =>
  `<radialGradient id="${id}" r="${r}">${stops(list)}</radialGradient>`;

/** A corner of the screen as a piece of the console; `turn` mirrors it. */
const corner = (turn: boolean, line: string, fill: string) => {
  const [width, height, cutOff] = [146, 128, 46];
  const outline = `M0,1H${width - cutOff}L${width - 1},${cutOff}V${height}H0Z`;
  const steel = gradient('steel', [
    [0, fill],
    [1, color.ink],
  ]);
  const svg =
    `<path d="${outline}" fill="url(#steel)" stroke="${line}" stroke-width="3"/>` +
    `<path d="M0,5H${width - cutOff - 2}L${width - 6},${cutOff + 1}" fill="none" stroke="#fff" stroke-opacity="0.16" stroke-width="2"/>`;
  return drawing(
    width,
    height,
    steel + (turn ? `<g transform="translate(${width},0) scale(-1,1)">${svg}</g>` : svg),
  );
};

/** The tank in which experience gathers. */
const tank = (() => {
  const [x, y] = [66, 66];
  return drawing(
    132,
    132,
    radial('deep', [
      [0, '#17364a'],
      [1, '#08131c'],
    ]) +
      circle(x, y, 64, { fill: color.ink, line: color.edge, lineWidth: 3 }) +
      circle(x, y, 57, { fill: 'url(#deep)', line: color.energy, lineWidth: 3 }),
  );
})();

/** What the tank holds, by twentieths of it. */
const liquids = Object.fromEntries(
  Array.from({ length: 21 }, (_, step) => {
    const y = 114 - (step / 20) * 118;
    const waves = `M0,${y}q14,-9 28,0t28,0t28,0t28,0`;
    return [
      `exp_liquid_${step}`,
      drawing(
        110,
        110,
        `<clipPath id="ball"><circle cx="55" cy="55" r="53"/></clipPath><g clip-path="url(#ball)">` +
          `<path d="${waves}V112H0Z" fill="${paint('energy')}"/>` +
          `<path d="${waves}" fill="none" stroke="#d8f6ff" stroke-width="3"/></g>`,
      ),
    ];
  }),
);

/** To the next fight: the one amber thing on the screen. */
const challenge = (() => {
  const size = 132;
  const c = 38;
  const octagon = (inset: number) => {
    const [near, far, k] = [inset, size - inset, c - inset * 0.42];
    return `M${near + k},${near}H${far - k}L${far},${near + k}V${far - k}L${far - k},${far}H${near + k}L${near},${far - k}V${near + k}Z`;
  };
  return drawing(
    size,
    size,
    `<path d="${octagon(2)}" fill="${color.ink}" fill-opacity="0.8" stroke="#ffe0a6" stroke-width="3"/>` +
      `<path d="${octagon(9)}" fill="${paint('amber')}"/>` +
      `<path d="M${9 + c},11H${size - 9 - c}" stroke="#fff" stroke-opacity="0.7" stroke-width="3"/>` +
      glyph('crossed-swords', 41, 13, 50, '#4a2503') +
      rect(10, 66, size - 20, 27, '#4a2503'),
  );
})();

/** Round shadow that keeps a free icon apart from a bright field. */
const spot = drawing(
  96,
  96,
  `${radial('spot', [
    [0, color.ink, 0.72],
    [0.6, color.ink, 0.42],
    [1, color.ink, 0],
  ])}<circle cx="48" cy="48" r="48" fill="url(#spot)"/>`,
);

pictures('uiRes/main-view', {
  btn_maincity_leftdown: corner(false, color.edgeBright, '#3a5269'),
  'btn_maincity_leftdown_lock-': corner(false, color.edge, '#2a343d'),
  btn_maincity_rightdown: corner(true, color.edgeBright, '#3a5269'),
  'btn_maincity_rightdown_lock-': corner(true, color.edge, '#2a343d'),
  exp_tank: tank,
  ...liquids,
  go_challenge: challenge,
  spot,
  map_frame: sliced(
    64,
    64,
    '12,12,24,12',
    `<path d="M10,1H63V54L54,63H1V10Z" fill="#0b1118" fill-opacity="0.62" stroke="${color.edgeBright}" stroke-width="2"/>`,
  ),
  nav_gene: icon('dna2', paint('iron'), 72),
  nav_role: icon('battle-gear', paint('iron'), 72),
  nav_forge: icon('anvil-impact', paint('iron'), 72),
  nav_more: drawing(72, 72, `<path d="M28,10H44V28H62V44H44V62H28V44H10V28H28Z" fill="${paint('iron')}"/>`),
  nav_city: icon('guarded-tower', paint('brass'), 84),
  ...each(
    {
      act_signin: 'calendar',
      act_shop: 'shop',
      act_pray: 'round-star',
      act_hunt: 'treasure-map',
    },
    (name: string) => freeIcon(name),
  ),
  ...each(
    {
      play_task: 'checklist',
      play_boss: 'death-skull',
      play_quick: 'fast-forward-button',
      play_arena: 'boxing-glove',
      play_guild: 'rally-the-troops',
      play_rank: 'rank-3',
      float_power: 'upgrade',
      friend: 'three-friends',
      mail: 'envelope',
      buff: 'armor-upgrade',
    },
    (name: string) => freeIcon(name, 'bone'),
  ),
});

/** The box in which idle rewards gather, fuller from stage to stage. */
const box = (name: string, glowing: number) =>
  drawing(
    104,
    104,
    `${radial('shine', [
      [0, '#ffd489', glowing],
      [0.6, '#ffb347', glowing * 0.4],
      [1, '#ffb347', 0],
    ])}<circle cx="52" cy="52" r="52" fill="url(#shine)"/>${freeIcon(name, 'brass', 84).svg.replace(/^/, '<g transform="translate(10,10)">')}</g>`,
  );

pictures('uiRes/battle', {
  icon_box_01: box('wooden-crate', 0.2),
  icon_box_02: box('chest', 0.4),
  icon_box_03: box('locked-chest', 0.6),
  icon_box_04: box('open-chest', 0.8),
  icon_box_05: box('open-treasure-chest', 1),
  /** The squad looks for the enemy; the beam that turns in its middle is an effect. */
  lab_search_01: drawing(
    180,
    220,
    `<circle cx="90" cy="110" r="62" fill="${color.ink}" fill-opacity=".7"/>` +
      letters('搜索中', 90, 208, { size: 28, fill: color.text, outline: color.ink }, 'middle'),
  ),
});

/** Buttons of what lasts for a time, and of fights. */
signs('uiRes/main-view', { battle: 'crossed-swords', limited_gift: 'present' }, color.gold);
