import { gradient } from '../kit/atmosphere';
import { arc, around, during, easeOut, film, glow, lot, ring, spark } from '../kit/light';
import { cut } from '../kit/shapes';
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
    ring(64, 64, 9 + out * 33, 1 + 5 * left ** 2, '#ffc86b', left ** 0.8) +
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

// Something is put into its place: its edges light up and let go of a ring.
film('equip', { width: 160, height: 160, count: 14 }, (time) => {
  const out = easeOut(time);
  const left = 1 - time;
  const sparks = Array.from({ length: 12 }, (_, i) => {
    const angle = i * 30 + lot(i) * 20;
    const start = 44 + out * 22;
    return spark(
      around(80, 80, angle, start),
      around(80, 80, angle, start + 12 * left),
      4 * left,
      light,
      left,
    );
  });
  return (
    glow(80, 80, 56 + out * 20, color.amber, 0.8 * left ** 1.5) +
    glow(80, 80, 46 * left, '#ffffff', left ** 2) +
    ring(80, 80, 40 + out * 34, 7 * left ** 2, light, left) +
    sparks.join('')
  );
});

// Something new: a blow as on an anvil, and sparks that fly up and fall.
film('forge', { width: 280, height: 280, count: 20 }, (time) => {
  const out = easeOut(time);
  const left = 1 - time;
  const sparks = Array.from({ length: 26 }, (_, i) => {
    const angle = -110 + lot(i) * 220;
    const reach = 70 + lot(i + 40) * 70;
    const at = (share: number): [number, number] => {
      const [x, y] = around(140, 140, angle, reach * easeOut(share));
      return [x, y + 70 * share ** 2];
    };
    const width = (3 + lot(i + 70) * 4) * left ** 0.5;
    return spark(at(Math.max(0, time - 0.09)), at(time), width, i % 3 ? light : color.amber, left ** 0.5);
  });
  const flare = 1 - during(time, 0.05, 0.5);
  return (
    glow(140, 140, 70 + out * 60, color.amber, 0.9 * left ** 1.6) +
    `<ellipse cx="140" cy="140" rx="${138 * flare}" ry="${5 * flare}" fill="#fff" fill-opacity="${flare}"/>` +
    glow(140, 140, 80 * flare, '#ffffff', flare) +
    ring(140, 140, 36 + out * 90, 9 * left ** 2, light, left) +
    sparks.join('')
  );
});

// A light that runs over the button that is to be pressed, and then lets it rest.
film('button_light', { width: 240, height: 72, count: 44, loop: true }, (time) => {
  const share = during(time, 0, 0.36);
  if (share === 1) return '';
  const x = -70 + share * 310;
  return (
    gradient(
      'band',
      [
        [0, '#fff', 0],
        [0.5, '#fff', 0.55],
        [1, '#fff', 0],
      ],
      `gradientUnits="userSpaceOnUse" x1="${x}" y1="0" x2="${x + 66}" y2="24"`,
    ) + cut([2, 3, 236, 66, 13], { fill: 'url(#band)' })
  );
});
