import { pictures } from './kit/Drawing';
import { facet, shade } from './kit/figure';
import { keyPicture } from './kit/scenery';
import { rect } from './kit/shapes';

const steel = '#3b4650';
const rust = '#6d4a35';

/** A watchtower on four legs, with a lamp; it stands on `y`. */
function tower(x: number, y: number, size: number): string {
  const leg = (dx: number, lean: number) =>
    facet(`${dx},0 ${dx + 14},0 ${dx + 14 + lean},-330 ${dx + lean},-330`, shade(steel, -0.35));
  const braces = [-60, -150, -240]
    .map((top) => facet(`10,${top} 16,${top - 8} 150,${top - 78} 144,${top - 70}`, shade(steel, -0.2)))
    .join('');
  const cabin =
    facet('-14,-330 174,-330 174,-440 -14,-440', steel) +
    facet('104,-330 174,-330 174,-440 104,-440', shade(steel, -0.3)) +
    facet('-26,-440 186,-440 150,-486 10,-486', shade(rust, 0.1)) +
    facet('104,-440 186,-440 150,-486 104,-486', shade(rust, -0.25)) +
    rect(8, -418, 76, 44, '#ffc86b') +
    rect(42, -418, 5, 44, steel);
  const lamp = `<radialGradient id="lamp"><stop stop-color="#ffd890" stop-opacity="0.75"/><stop offset="1" stop-color="#ffd890" stop-opacity="0"/></radialGradient><circle cx="46" cy="-396" r="150" fill="url(#lamp)"/>`;
  return `<g transform="translate(${x},${y}) scale(${size})">${leg(0, 8)}${leg(146, -8)}${braces}${cabin}${lamp}</g>`;
}

/** Plates that were once cars, each of another height. */
function wall(y: number): string {
  const heights = [96, 118, 104, 130, 92, 122, 108, 126, 98];
  return heights
    .map((height, i) => {
      const x = i * 88 - 20;
      const color = shade(i % 3 === 1 ? rust : steel, ((i * 7) % 5) * 0.04 - 0.2);
      const plate = facet(
        `${x},${y} ${x},${y - height + 14} ${x + 16},${y - height} ${x + 86},${y - height} ${x + 86},${y}`,
        color,
      );
      return plate + rect(x, y - height * 0.55, 86, 6, shade(color, -0.3));
    })
    .join('');
}

const ground = `<linearGradient id="yard" x2="0" y2="1"><stop stop-color="#4a3b2c"/><stop offset="1" stop-color="#15171b"/></linearGradient>
  ${rect(0, 1000, 750, 667, 'url(#yard)')}
  ${facet('0,1130 300,1040 750,1090 750,1140 260,1096 0,1190', '#57452f')}`;

const dusk = { seed: 17, sky: ['#2c4353', '#86796a', '#dd9f58'], ground: '#2a241e', horizon: 0.52 } as const;

/** The yard of the outpost at dusk. */
pictures(
  'uiRes',
  {
    'outpost.jpg': keyPicture(
      750,
      1667,
      dusk,
      tower(36, 950, 0.86) + tower(574, 930, 0.72) + ground + wall(1006),
    ),
  },
  { atlas: null },
);
