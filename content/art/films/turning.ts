import { pictures } from '../kit/Drawing';
import { arc, around, glow, ring } from '../kit/light';
import { drawing } from '../kit/shapes';
import { color } from '../palette';

/** Angles of parts that lie over each other and grow towards a head at 0°, so that their light adds up there. */
const tail = (length: number, parts: number): number[] =>
  Array.from({ length: parts }, (_, i) => -length * (1 - i / parts) ** 1.4);

/** Two lights that chase each other around a button. */
function chase(size: number): string {
  const middle = size / 2;
  const radius = middle - 10;
  return [0, 180]
    .map((head) => {
      const trail = tail(130, 16).map((from, i) => {
        const half = 0.6 + i * 0.13;
        return arc(middle, middle, [radius - half, radius + half], [head + from, head], '#ffc86b', 0.16);
      });
      const [x, y] = around(middle, middle, head, radius);
      return trail.join('') + glow(x, y, 10, color.amber, 0.9) + glow(x, y, 5, '#ffffff');
    })
    .join('');
}

/** The beam of a radar. */
function sweep(size: number): string {
  const middle = size / 2;
  const radius = middle - 2;
  const beam = tail(110, 20).map((from) =>
    arc(middle, middle, [0.01, radius], [from, 0], color.energy, 0.04),
  );
  return (
    ring(middle, middle, radius, 2, color.energy, 0.35) +
    ring(middle, middle, radius / 2, 1.5, color.energy, 0.2) +
    beam.join('') +
    arc(middle, middle, [0.01, radius], [-1.2, 0], '#c8f1ff', 0.9)
  );
}

pictures('uiRes/effects', { light: drawing(128, 128, chase(128)), radar: drawing(160, 160, sweep(160)) });
