import { pictures } from './kit/Drawing';
import { letters } from './kit/lettering';
import { during, film, glow, spark } from './kit/light';
import { cut, drawing } from './kit/shapes';
import { color, paint } from './palette';

/** A guest's badge beside his name in the chat. */
const badge = (fill: string, line: string) =>
  drawing(
    84,
    34,
    cut([3, 4, 78, 26, 8], { fill, line }) +
      letters('VIP', 42, 26, { size: 22, fill: '#ffffff', outline: color.ink }, 'middle'),
  );

/** By how long somebody has been a guest; the last two shine. */
pictures('uiRes/vip', {
  talking_1: badge(paint('steelLight'), color.edgeBright),
  talking_2: badge(paint('energy'), '#d8f6ff'),
  talking_3: badge(paint('danger'), '#ffb0a0'),
  talking_4: badge(paint('gold'), '#fff0c0'),
});

/** Stars that light up on a badge, one after the other. */
const stars = (name: string, count: number, tint: string) =>
  film(name, { width: 84, height: 34, count, loop: true }, (time) =>
    [
      [14, 9, 0],
      [70, 24, 0.3],
      [46, 6, 0.6],
    ]
      .map(([x = 0, y = 0, from = 0]) => {
        const share = during(time, from, from + 0.4);
        const size = 7 * Math.sin(share * Math.PI);
        if (size < 0.5) return '';
        return (
          glow(x, y, size * 1.4, tint, 0.8) +
          spark([x - size, y], [x + size, y], 2, '#ffffff', 1) +
          spark([x, y - size], [x, y + size], 2, '#ffffff', 1)
        );
      })
      .join(''),
  );
stars('vip_red', 14, '#ff6a50');
stars('vip_yellow', 30, '#ffd060');
