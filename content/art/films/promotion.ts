import { during, film, glow, lot } from '../kit/light';
import { cut, rect } from '../kit/shapes';
import { color } from '../palette';

// A finger is awaited: a line of light runs down over its print and up again.
film('scan', { width: 240, height: 240, count: 24, loop: true }, (time) => {
  const y = 120 - Math.cos(time * Math.PI * 2) * 96;
  const trail = time < 0.5 ? -1 : 1;
  const lines = Array.from({ length: 8 }, (_, i) =>
    rect(16, y + trail * i * 5 - 2, 208, 5, `${color.energy}${(90 - i * 11).toString(16).padStart(2, '0')}`),
  );
  return lines.join('') + rect(10, y - 2, 220, 3, '#d6f4ff');
});

// The picture of a screen tears: bands in false colours that jump aside.
film('glitch', { width: 540, height: 400, count: 12 }, (time, picture) => {
  const strength = 1 - during(time, 0.6, 1);
  const tints = [color.energy, color.loss, '#ffffff'];
  return Array.from({ length: Math.round(14 * strength) }, (_, i) => {
    const [place, size, shift] = [0, 1, 2].map((part) => lot(picture * 97 + i * 7 + part)) as [
      number,
      number,
      number,
    ];
    const width = 120 + size * 380;
    return rect(shift * (540 - width), place * 380, width, 3 + size * 16, `${tints[i % 3]}66`);
  }).join('');
});

// A reward waits: the frame of the task's box breathes, and a light runs along its upper edge.
film('task_done', { width: 478, height: 88, count: 20, loop: true }, (time) => {
  const beat = 0.45 + 0.4 * Math.sin(time * Math.PI * 2);
  return (
    cut([2, 2, 474, 84, 16], { line: color.amber, lineWidth: 4, opacity: beat }) +
    glow(20 + time * 438, 4, 20, '#ffe0a6', Math.sin(time * Math.PI))
  );
});
