import { gradient, stops } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph, outlined } from './kit/icons';
import { word } from './kit/lettering';
import { lot } from './kit/light';
import { drawing, rect } from './kit/shapes';
import { color, paint } from './palette';

/** Two squads meet in the arena. */

const { energy, loss } = color;

/** How far the line on which two curtains meet leans over; each is half a stage wide without it. */
const lean = 60;
const [half, height] = [375, 667];

/** One half of the screen in the colour of its side; its inner edge leans. `side` is where it lies. */
function curtain(side: 'left' | 'right', tint: string, ground: string) {
  const width = half + lean;
  const isLeft = side === 'left';
  const shape = isLeft ? `M0,0H${width}L${half - lean},${height}H0Z` : `M${2 * lean},0H${width}V${height}H0Z`;
  const edge = isLeft ? `M${width},0L${half - lean},${height}` : `M${2 * lean},0L0,${height}`;
  const [from, to] = isLeft ? [0, 1] : [1, 0];
  const streaks = Array.from({ length: 22 }, (_, i) => {
    const x = lot(i + (isLeft ? 0 : 50)) * width;
    const y = lot(i + 100) * height;
    const length = 60 + lot(i + 200) * 220;
    return `<path d="M${x},${y}l${-length * 0.18},${length}" stroke="${tint}" stroke-width="${1 + lot(i + 300) * 3}" stroke-opacity="${0.06 + lot(i + 400) * 0.14}"/>`;
  });
  return drawing(
    width,
    height,
    gradient(
      'ground',
      [
        [0, color.ink],
        [0.55, ground],
        [1, tint],
      ],
      `x1="${from}" x2="${to}" y1="0" y2="0.25"`,
    ) +
      `<clipPath id="half"><path d="${shape}"/></clipPath><path d="${shape}" fill="url(#ground)"/>` +
      `<g clip-path="url(#half)">${streaks.join('')}` +
      `<path d="${edge}" stroke="${tint}" stroke-width="26" stroke-opacity="0.5"/>` +
      `<path d="${edge}" stroke="#ffffff" stroke-width="7"/></g>`,
  );
}

/** Somebody of whom nothing is known yet, as tall as the pictures of heroes. */
const unknown = (() => {
  const body =
    'M210,52L252,74L258,128L236,158V176L300,196L338,246L330,342L296,352L288,300L276,350L286,560L236,566L214,420H206L184,566L134,560L144,350L132,300L124,352L90,342L82,246L120,196L184,176V158L162,128L168,74Z';
  const lines = Array.from({ length: 86 }, (_, i) => rect(70, 48 + i * 6, 280, 2, `${energy}30`));
  return drawing(
    420,
    600,
    `<radialGradient id="shine">${stops([
      [0, energy, 0.34],
      [1, energy, 0],
    ])}</radialGradient><ellipse cx="210" cy="300" rx="208" ry="296" fill="url(#shine)"/>` +
      `${gradient('body', [
        [0, '#1c4254'],
        [1, '#0d1b26', 0.7],
      ])}<path d="${body}" fill="url(#body)" stroke="${energy}" stroke-width="4"/>` +
      `<clipPath id="inside"><path d="${body}"/></clipPath><g clip-path="url(#inside)">${lines.join('')}</g>` +
      glyph('help', 158, 212, 104, energy),
  );
})();

export const duel = pictures('uiRes/arena', {
  img_arena_outline: unknown,
  img_search: drawing(112, 112, outlined('magnifying-glass', 6, 6, 100, 'brass')),
  img_vs: word('VS', { size: 190, fill: paint('gold'), outline: '#5a2503' }),
  /** What the fight shows of itself: all of it, or little; with drones, or without. */
  icon_complete: drawing(72, 72, outlined('expand', 6, 6, 60, 'iron')),
  icon_easy: drawing(72, 72, outlined('contract', 6, 6, 60, 'iron')),
  icon_weapon_01: drawing(72, 72, outlined('delivery-drone', 6, 6, 60, 'iron')),
  icon_weapon_02: drawing(
    72,
    72,
    `${outlined('delivery-drone', 6, 6, 60, 'iron')}<path d="M10,62L62,10" stroke="${color.ink}" stroke-width="12"/><path d="M10,62L62,10" stroke="${loss}" stroke-width="6"/>`,
  ),
});

/** Files of their own: each covers half the screen. */
export const curtains = pictures(
  'uiRes/arena',
  { curtain_own: curtain('left', '#2a93bb', '#123246'), curtain_foe: curtain('right', '#bf3a2a', '#3a1216') },
  { atlas: null },
);
