import { during, easeOut, film, glow, lot, ring, spark } from '../kit/light';
import { color } from '../palette';

const [width, height] = [220, 480];

/** A bolt from top to bottom along the line on which two curtains meet. */
function bolt(seed: number, spread: number): string {
  const knots = Array.from({ length: 13 }, (_, i) => {
    const share = i / 12;
    const free = i === 0 || i === 12 ? 0.2 : 1;
    const x = width / 2 + 43 - share * 86 + (lot(seed + i) - 0.5) * spread * free;
    return `${x.toFixed(1)},${(share * height).toFixed(1)}`;
  });
  return `M${knots.join('L')}`;
}

// Two squads meet: lightning runs down between them …
film('vs_lightning', { width, height, count: 12 }, (time, picture) => {
  const strength = (1 - during(time, 0.55, 1)) * (picture % 3 === 2 ? 0.45 : 1);
  const bolts = [0, 1, 2].map((i) => {
    const path = bolt(picture * 31 + i * 170, 26 + i * 34);
    const line = (tint: string, thickness: number, opacity: number) =>
      `<path d="${path}" fill="none" stroke="${tint}" stroke-width="${thickness}" stroke-opacity="${opacity * strength}" stroke-linejoin="round"/>`;
    return (
      line(i % 2 ? color.amber : color.energy, 9 - i * 2, 0.35) + line('#ffffff', 3 - i * 0.8, 1 - i * 0.25)
    );
  });
  return bolts.join('');
});

// … and the letters between them strike.
film('vs_explore', { width: 320, height: 320, count: 14 }, (time) => {
  const out = easeOut(time);
  const left = 1 - time;
  const sparks = Array.from({ length: 26 }, (_, i) => {
    const angle = i * (360 / 26) + lot(i) * 12;
    const reach = 70 + lot(i + 50) * 84;
    const at = (share: number): [number, number] => {
      const radians = (angle * Math.PI) / 180;
      return [160 + Math.sin(radians) * reach * share, 160 - Math.cos(radians) * reach * share];
    };
    return spark(
      at(Math.max(0.25, out - 0.3)),
      at(0.25 + out * 0.75),
      7 * left,
      i % 2 ? '#ffe0a6' : '#dcf8ff',
      left,
    );
  });
  return (
    glow(160, 160, 70 + out * 80, color.amber, 0.8 * left ** 1.5) +
    ring(160, 160, 40 + out * 108, 16 * left ** 2, '#ffe0a6', left) +
    ring(160, 160, 20 + out * 70, 8 * left ** 2, color.energy, left) +
    sparks.join('') +
    glow(160, 160, 110 * left, '#ffffff', left ** 2)
  );
});
