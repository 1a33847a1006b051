import { glyph } from '../kit/icons';
import { around, during, easeIn, easeOut, film, glow, lot, ring, spark } from '../kit/light';
import { color } from '../palette';

const light = '#ffe0a6';

// The stage that is fought for: rings go out from it.
film('stage_here', { width: 120, height: 120, count: 24, loop: true }, (time) => {
  const rings = [0, 0.5].map((start) => {
    const age = (time + start) % 1;
    return ring(60, 60, 12 + easeOut(age) * 44, 1.5 + 4 * (1 - age), color.amber, (1 - age) ** 1.3);
  });
  const beat = Math.cos(time * Math.PI * 4) * 0.12;
  return glow(60, 60, 34, color.amber, 0.5 + beat) + rings.join('');
});

// A chapter opens: its lock shakes, gives way and is gone in a flash.
film('unlock', { width: 140, height: 140, count: 26 }, (time) => {
  const shake = Math.sin(time * 60) * 13 * (1 - during(time, 0.3, 0.45));
  const open = easeOut(during(time, 0.42, 0.6));
  const flash = easeIn(during(time, 0.62, 0.8));
  const size = 64 + open * 10 + flash * 16;
  const icon = time < 0.45 ? 'padlock' : 'padlock-open';
  const at = 70 - size / 2;
  const lock = time < 0.8 ? glyph(icon, at, at, size, open > 0 ? light : color.caption) : '';
  const left = 1 - during(time, 0.78, 1);
  return (
    glow(70, 70, 30 + open * 38, color.amber, open * left) +
    `<g transform="rotate(${shake} 70 70)">${lock}</g>` +
    glow(70, 70, 70 * flash, '#ffffff', left)
  );
});

// … and the pieces fly.
film('burst', { width: 220, height: 220, count: 16 }, (time) => {
  const out = easeOut(time);
  const left = 1 - time;
  const sparks = Array.from({ length: 22 }, (_, i) => {
    const angle = i * (360 / 22) + lot(i) * 14;
    const reach = 50 + lot(i + 50) * 56;
    const from = around(110, 110, angle, reach * Math.max(0, out - 0.28));
    const to = around(110, 110, angle, reach * out);
    return spark(from, to, (3 + lot(i + 80) * 5) * left, i % 3 ? light : color.amber, left ** 0.6);
  });
  return (
    glow(110, 110, 50 + out * 56, color.amber, left ** 1.5) +
    glow(110, 110, 60 * left ** 0.7, '#ffffff', left) +
    ring(110, 110, 20 + out * 80, 10 * left ** 2, light, left) +
    sparks.join('')
  );
});
