import { arc, around, during, easeOut, film, glow, ring, spark } from '../kit/light';
import { color } from '../palette';

const light = '#ffe0a6';

// Where the player taps: a ring that runs out, and four marks that fly off like those of a sight.
film('tap', { width: 128, height: 128, count: 11 }, (time) => {
  const out = easeOut(time);
  const left = 1 - time;
  const marks = [45, 135, 225, 315].map((angle) =>
    spark(around(64, 64, angle, 22 + out * 26), around(64, 64, angle, 28 + out * 32), 5 * left, light, left),
  );
  return (
    glow(64, 64, 18 + out * 34, color.amber, 0.75 * left ** 1.5) +
    glow(64, 64, 16 * left, '#ffffff', left) +
    ring(64, 64, 9 + out * 33, 1 + 5 * left ** 2, light, left ** 0.8) +
    marks.join('')
  );
});

// Something loads: a light that runs around a dial, and a thin arc that comes towards it.
film('loading', { width: 128, height: 128, count: 24, loop: true }, (time) => {
  const cells = Array.from({ length: 12 }, (_, i) => {
    const behind = (((time - i / 12) % 1) + 1) % 1;
    const strength = behind < 0.04 ? 1 : Math.max(0, 1 - behind * 1.5) ** 1.6;
    const span = [i * 30 - 11, i * 30 + 11] as const;
    return (
      arc(64, 64, [40, 52], span, color.steel2, 0.85) +
      arc(64, 64, [40, 52], span, color.amber, strength) +
      arc(64, 64, [43, 49], span, light, strength ** 3)
    );
  });
  const turn = -time * 360;
  return (
    glow(...around(64, 64, time * 360 - 8, 46), 24, color.amber, 0.55) +
    cells.join('') +
    arc(64, 64, [29, 32], [turn, turn + 110], color.edgeBright) +
    arc(64, 64, [29, 32], [turn + 180, turn + 290], color.edgeBright)
  );
});
