import { around, film, glow, lot, spark } from '../kit/light';
import { color } from '../palette';

// What a dead monster leaves: a ball of energy that flickers, with sparks running around it.
for (const [name, outer, inner] of [
  ['ball_blue', color.energy, '#e2f8ff'],
  ['ball_green', color.gain, '#edffe8'],
] as const) {
  film(name, { width: 128, height: 128, count: 10, loop: true }, (time) => {
    const sparks = Array.from({ length: 5 }, (_, i) => {
      const angle = i * 72 + lot(i) * 40 + time * 360 * (i % 2 ? 1 : -1);
      const distance = 26 + lot(i + 9) * 18;
      const behind = i % 2 ? -22 : 22;
      return spark(around(64, 64, angle + behind, distance), around(64, 64, angle, distance), 7, inner, 0.9);
    });
    const beat = Math.sin(time * Math.PI * 2);
    return (
      glow(64, 64, 58 + beat * 5, outer, 0.85) +
      glow(64, 64, 34 - beat * 3, inner) +
      glow(64, 64, 18, '#ffffff') +
      sparks.join('')
    );
  });
}

/** They have arrived. */
film('bomb_green', { width: 128, height: 128, count: 12 }, (time) => {
  const rays = Array.from({ length: 9 }, (_, i) => {
    const angle = i * 40 + lot(i) * 24;
    const far = 14 + time * (30 + lot(i + 5) * 16);
    return spark(
      around(64, 64, angle, far),
      around(64, 64, angle, far + 9),
      6 * (1 - time),
      '#edffe8',
      1 - time,
    );
  });
  return (
    glow(64, 64, 18 + 40 * time, color.gain, 1 - time) + glow(64, 64, 16, '#ffffff', 1 - time) + rays.join('')
  );
});

/** A lamp turns over the platform. */
film('platform_lamp', { width: 460, height: 130, count: 24, loop: true }, (time) => {
  const lamps = Array.from({ length: 3 }, (_, i) => {
    const angle = (time + i / 3) * Math.PI * 2;
    return glow(
      230 + Math.cos(angle) * 190,
      65 + Math.sin(angle) * 42,
      26,
      color.energy,
      0.35 + 0.3 * Math.sin(angle),
    );
  });
  return lamps.join('');
});

/** The lights of a train that doesn't stop. */
film('train_lights', { width: 640, height: 120, count: 16 }, (time) =>
  Array.from({ length: 6 }, (_, i) => {
    const x = -120 + 1100 * time - i * 70;
    return spark([x, 60], [x + 46, 60], 9, '#ffe9b0', 0.5 * Math.sin(time * Math.PI));
  }).join(''),
);
