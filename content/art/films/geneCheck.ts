import { during, film, glow, ring } from '../kit/light';
import { color } from '../palette';

// A finger is on the pad: rings run out from it.
film('fingerprint', { width: 260, height: 260, count: 14 }, (time) =>
  [0, 0.2, 0.4]
    .map((delay) => {
      const share = during(time, delay, delay + 0.6);
      return ring(130, 130, 30 + share * 94, 8 * (1 - share), color.energy, 1 - share);
    })
    .join(''),
);

// A line of the body's currents.
film('wave', { width: 360, height: 100, count: 20, loop: true }, (time) => {
  const points = Array.from({ length: 61 }, (_, i) => {
    const x = i * 6;
    const beat = (i / 60 + time) % 1;
    const height = beat > 0.45 && beat < 0.6 ? Math.sin((beat - 0.45) * 42) * 38 : Math.sin(beat * 40) * 3;
    return `${x},${50 - height}`;
  });
  return `<path d="M${points.join('L')}" fill="none" stroke="${color.energy}" stroke-width="3"/>`;
});

// Two strands turn about each other.
film('dna', { width: 120, height: 300, count: 24, loop: true }, (time) => {
  const rungs = Array.from({ length: 15 }, (_, i) => {
    const turn = (i / 7 + time) * Math.PI * 2;
    const [x, depth] = [Math.sin(turn) * 42, Math.cos(turn)];
    const y = 10 + i * 20;
    const light = (side: number) => 0.45 + 0.45 * side * depth;
    return (
      `<path d="M${60 - x},${y}H${60 + x}" stroke="${color.edgeBright}" stroke-width="3" stroke-opacity=".6"/>` +
      `<circle cx="${60 - x}" cy="${y}" r="7" fill="${color.energy}" fill-opacity="${light(1)}"/>` +
      `<circle cx="${60 + x}" cy="${y}" r="7" fill="${color.amber}" fill-opacity="${light(-1)}"/>`
    );
  });
  return glow(60, 150, 60, color.energy, 0.3) + rungs.join('');
});
