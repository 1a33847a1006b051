import { gradient, mist, stops } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { each, glyph, icon } from './kit/icons';
import { cut, drawing, rect, sliced } from './kit/shapes';
import { color, paint } from './palette';

/** The maps of the campaign: what stands on them and moves over them. */

/** A stage, reached or not; larger where a boss waits. */
function stage(size: number, isReached: boolean): ReturnType<typeof drawing> {
  const [middle, reach] = [size / 2, size / 2 - 3];
  const diamond = (r: number) =>
    `M${middle},${middle - r}L${middle + r},${middle}L${middle},${middle + r}L${middle - r},${middle}Z`;
  const icon = isReached ? 'check-mark' : 'death-skull';
  const inner = size * 0.36;
  const sign =
    size > 50
      ? glyph(icon, middle - inner / 2, middle - inner / 2, inner, isReached ? color.onAmber : '#ff8a7a')
      : `<path d="${diamond(reach * 0.34)}" fill="${isReached ? color.onAmber : color.caption}"/>`;
  return drawing(
    size,
    size,
    `<path d="${diamond(reach + 2)}" fill="${color.ink}" fill-opacity="0.7"/>` +
      `<path d="${diamond(reach - 1)}" fill="${isReached ? paint('amber') : color.steel1}" stroke="${isReached ? '#ffe0a6' : color.edgeBright}" stroke-width="2.5"/>${sign}`,
  );
}

/** A beacon: the road through a region leads from one to the next. */
const beacon = drawing(
  84,
  84,
  `<path d="M26,3H58L81,26V58L58,81H26L3,58V26Z" fill="${color.ink}" stroke="${color.loss}" stroke-width="3"/>` +
    `<path d="M29,9H55L75,29V55L55,75H29L9,55V29Z" fill="#3a1a1c"/>${glyph('radio-tower', 18, 15, 48, '#ffd0b0')}`,
);

const line = (core: string, shine: string) =>
  sliced(
    30,
    16,
    '0,9,0,7',
    rect(0, 2, 30, 12, '#05080cb3', 6) + rect(2, 4, 26, 8, core, 4) + rect(4, 6, 22, 2, shine, 1),
  );

/** Points at the place of the next fight. */
const pin = drawing(
  101,
  101,
  `<path d="M50.5,99L20,62V20L34,5H81V48L67,62Z" fill="${color.ink}" fill-opacity="0.85"/>` +
    `<path d="M50.5,92L26,60V23L37,11H75V45L64,59Z" fill="${paint('amber')}" stroke="#ffe0a6" stroke-width="2.5"/>` +
    glyph('crossed-swords', 30, 16, 41, color.onAmber),
);

const label = (width: number, height: number, edge: string) =>
  drawing(width, height, cut([0, 0, width, height, 12], { fill: '#0d131be0', line: edge }));

/** Fog over a region that nobody has reached. */
const unknown = (() => {
  const [width, height] = [500, 440];
  const cloud = `<radialGradient id="veil">${stops([
    [0, '#0b1118', 1],
    [0.62, '#0b1118', 0.92],
    [1, '#0b1118', 0],
  ])}</radialGradient><ellipse cx="${width / 2}" cy="${height / 2}" rx="${width / 2}" ry="${height / 2}" fill="url(#veil)"/>`;
  return drawing(
    width,
    height,
    mist(cloud, { seed: 8, color: '#101822', grain: [0.009, 0.013], edge: [0.12, 0.42], opacity: 0.9 }),
  );
})();

pictures('uiRes/battle', {
  btn_checkpoint_small: stage(44, false),
  btn_checkpoint_small2: stage(44, true),
  btn_checkpoint_big: stage(70, false),
  btn_checkpoint_big2: stage(70, true),
  btn_checkpoint_big_boss: beacon,
  img_map_line_01: line(paint('amber'), '#fff3c4'),
  img_map_line_02: line('#3c4c5c', '#5e7f9e'),
  lab_map_01: label(168, 36, color.amber),
  img_checkpoint_battle: pin,
  lab_word_01: label(245, 47, color.edgeBright),
  img_word_lock_01: drawing(43, 43, glyph('padlock', 4, 3, 36, color.caption)),
  img_word_pass: drawing(
    58,
    58,
    `<circle cx="29" cy="29" r="27" fill="${color.ink}"/><circle cx="29" cy="29" r="24" fill="${paint('leaf')}"/>${glyph('check-mark', 14, 14, 30, '#12330a')}`,
  ),
});

/** Half of the clouds that hide the world at first; drawn small and stretched. */
const clouds = (seed: number, isRight: boolean) => {
  const [width, height] = [190, 512];
  const bank = (id: string, tint: string) =>
    `${gradient(
      id,
      [
        [0, tint],
        [0.72, tint],
        [1, tint, 0],
      ],
      isRight ? 'x1="1" x2="0"' : '',
    )}${rect(0, 0, width, height, `url(#${id})`)}`;
  const sheet = (tint: string, more: number, from: number) =>
    mist(bank('sheet', '#fff'), {
      seed: seed + more,
      color: tint,
      grain: [0.013, 0.023],
      edge: [from, from + 0.3],
    });
  return drawing(
    width,
    height,
    bank('ground', '#1b2634') + sheet('#3a4a5c', 0, 0.34) + sheet('#8a8f92', 3, 0.46),
  );
};

/** What the foot of a chapter's map leads to. */
pictures(
  'uiRes/imgs/map',
  each({ normal: 'treasure-map', elite: 'death-skull', world: 'world' }, (name) =>
    icon(name, paint('iron'), 52),
  ),
);

pictures(
  'uiRes/battle',
  { cloud_left: clouds(3, false), cloud_right: clouds(11, true), world_unknown: unknown },
  { atlas: null },
);
