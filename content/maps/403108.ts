import { meeting } from './kit/duel';
import { laneSize, stretch } from './kit/lane';
import { circle, type MapDraft, type Place } from './kit/MapDraft';
import { map } from './kit/MapSource';
import { banner } from './kit/things/camp';
import { crates } from './kit/things/clutter';
import { brazier, mineCart, mineMouth, ore, stand, stoneBlock } from './kit/things/mine';
import { boulder, pebbles, rocks, tuft } from './kit/things/nature';

const [width, length] = laneSize;
const ring: Place = [5, 40];
const ours = banner('blue', 'bone');
const theirs = banner('red', 'ink');

/** Where the stone was cut lie steps on which one can sit. */
function steps(m: MapDraft, from: number, to: number): void {
  for (const [i, x] of [-3, -6, -14].entries()) {
    m.terrace([x, from, i < 2 ? 3 : 8, to - from], 0.7 * (i + 1), 'slabs');
  }
}

/** The old quarry: outposts train in its ring, and miners have dug on into what glows behind it. */
export default map({
  id: 403108,
  scene: 'quarry',
  name: '晶矿采石场',
  size: laneSize,
  air: {
    ambient: '#6d6292',
    sun: '#ffa468',
    direction: [-0.55, -0.55, 0.6],
    horizon: '#7b4d5b',
    fogFrom: 22,
    fogOver: 26,
  },
  camera: { position: [-5.1, 8.9, -12.2] },
  draw(m) {
    m.floor([-14, -14, width + 28, length + 28], 'gravel');
    m.floor([-1, 29, 17, 22], 'dust');
    steps(m, -14, 43);
    steps(m, 55, 94);

    m.mark('bone', circle([5.5, 40.5], 5), 0.26);
    m.mark('bone', circle([5.5, 40.5], 1.4), 0.14);
    m.mark('blue', [2.6, 34.4, 8.4, 34.4], 0.2);
    m.mark('red', [2.6, 46.6, 8.4, 46.6], 0.2);

    m.put(mineMouth, [-5, 48.4], 245);
    for (const side of [-0.5, 0.5]) m.mark('steelLight', [-3, 49.4 + side, 3, 52 + side, 19, 53 + side], 0.1);
    for (let x = -2.4; x < 19; x += 0.9) {
      const y = x < 3 ? 49.9 + (x + 2.4) * 0.4 : 52 + (x - 3) * 0.06;
      m.mark('woodDark', [x, y - 0.8, x, y + 0.8], 0.26);
    }
    m.put(mineCart, [-0.7, 50.2], 290);
    m.putAll(ore, [-0.8, 44.6, -1.6, 53.6, -3, 55], 250);
    m.put(crates, [-0.9, 56.4], 240);

    m.putAll(ours, [-0.6, 32, -3.4, 41.6], 250);
    m.putAll(theirs, [-0.6, 36.4, -2.6, 56.6], 250);
    m.putAll(brazier, [-0.7, 34.4, -0.7, 42.2, 16, 31, 16, 48.6]);
    m.putAll(stand, [-1.2, 39, -4.4, 33, -4.6, 38, -7.4, 35.4, -7.2, 41], 270);
    m.put(stand, [17, 40], 90);

    // the rest of the quarry
    for (let y = -10; y < length + 12; y += 7.4) {
      if (y > 26 && y < 56) continue;
      m.put(stoneBlock, [-1.4, y], 250 + (y % 5) * 9);
      m.put(y % 2 > 1 ? boulder : rocks, [width + 2, y + 2], y * 31);
    }
    m.putAll(boulder, [19, 27, 20, 56, 18.6, 60], 70);
    m.scatter([rocks, boulder], [19, -13, 9, length + 26], 26);
    m.scatter([pebbles, pebbles, tuft], [-1, -12, 20, length + 24], 110);
    meeting(m, ring);
  },
  others: { 402114: stretch },
});
