import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { drawing } from './kit/shapes';
import { color, paint } from './palette';

const ring = (size: number, thickness: number, gap: number) => {
  const [middle, radius] = [size / 2, size / 2 - thickness];
  const length = (2 * Math.PI * radius) / 8;
  return drawing(
    size,
    size,
    `<circle cx="${middle}" cy="${middle}" r="${radius}" fill="none" stroke="${color.amber}" stroke-width="${thickness}" stroke-dasharray="${length * (1 - gap)} ${length * gap}"/>`,
  );
};

/** What leads a newcomer's finger. */
pictures('uiRes/guide', {
  ring_big: ring(280, 8, 0.35),
  ring_small: ring(150, 9, 0),
  say: drawing(
    64,
    64,
    `<rect x="2" y="2" width="60" height="60" rx="12" fill="${color.ink}" fill-opacity=".95" stroke="${color.amber}" stroke-width="3"/>`,
  ),
  arrow: drawing(44, 24, `<path d="M0,0H44L22,24Z" fill="${color.amber}"/>`),
});

pictures('uiRes/story', {
  /** Around somebody who may be chosen. */
  pick: drawing(
    300,
    500,
    `<g transform="scale(2)"><path d="M3,36V12L12,3H36M114,3H138L147,12V36M3,214V238L12,247H36M114,247H138L147,238V214" fill="none" stroke="${color.ink}" stroke-opacity=".6" stroke-width="6"/>` +
      `<path d="M3,36V12L12,3H36M114,3H138L147,12V36M3,214V238L12,247H36M114,247H138L147,238V214" fill="none" stroke="${color.amber}" stroke-width="3"/></g>`,
  ),
  /** Something to be tapped. */
  tap: drawing(
    120,
    120,
    `<circle cx="60" cy="60" r="54" fill="${color.ink}" fill-opacity=".6" stroke="${color.amber}" stroke-width="5"/>${glyph('click', 28, 28, 64, paint('gold'))}`,
  ),
});

/** The gene test: a pad for a finger, and the line of light that scans. */
pictures('uiRes/rolegenecheck', {
  finger: drawing(220, 220, glyph('finger-print', 10, 10, 200, color.energy)),
  img_detection_line: drawing(
    500,
    24,
    `<ellipse cx="250" cy="12" rx="250" ry="12" fill="${color.energy}" fill-opacity=".35"/><rect x="0" y="10" width="500" height="4" fill="#d6f4ff"/>`,
  ),
});
