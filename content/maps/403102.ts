import { duel, swarm } from './kit/duel';
import { type MapDraft, type Place, placesOf } from './kit/MapDraft';
import { map } from './kit/MapSource';
import { patrol } from './kit/patrol';
import { crates, fireBarrel, oldBarrels } from './kit/things/clutter';
import { anchor, beacon, buoy, freighter, gantry, saltHeap } from './kit/things/harbour';
import { pebbles, rocks } from './kit/things/nature';
import { container } from './kit/things/works';

const size = [100, 80] as const;
/** Before the ship, under the beacon, among the cargo, and where the crane stands. */
const fights: readonly Place[] = [
  [62, 30],
  [82, 54],
  [27, 43],
  [48, 60],
];
const boxes = [
  container('teal', 'steelDark', 'bone'),
  container('redDark', 'ink', 'bone'),
  container('steelLight', 'steel', 'teal'),
];

/** What the sea has left behind: cracks between the plates of salt. */
function cracks(m: MapDraft, [x, y]: Place): void {
  for (const [turn, long] of [
    [0.4, 11],
    [1.9, 8],
    [2.8, 12],
    [4.1, 9],
    [5.3, 10],
  ] as const) {
    const from: Place = [x + Math.cos(turn) * 6.4, y + Math.sin(turn) * 6.4];
    const bend = turn + 0.3;
    m.crack(
      'dustDark',
      [
        ...from,
        x + Math.cos(bend) * (5 + long / 2),
        y + Math.sin(bend) * (5 + long / 2),
        x + Math.cos(turn) * (5 + long),
        y + Math.sin(turn) * (5 + long),
      ],
      0.3,
    );
  }
}

/** The salt flat of the dry harbour, where the freighter 远归号 has come to rest. */
export default map({
  id: 403102,
  scene: 'saltflat',
  name: '枯港盐滩',
  size,
  air: {
    ambient: '#8093b6',
    sun: '#ffe0c4',
    direction: [-0.5, -0.6, 0.62],
    horizon: '#adb2ba',
    fogFrom: 24,
    fogOver: 32,
  },
  camera: { position: [-5.7, 10.8, -13.7] },
  draw(m) {
    m.floor([-14, -14, size[0] + 28, size[1] + 28], 'salt');
    for (const [i, place] of fights.entries()) {
      if (i === 0) swarm(m, place);
      else duel(m, place, i);
      cracks(m, place);
    }

    m.put(freighter, [50, 38.6], 205);
    m.put(fireBarrel, [56.2, 34.6]);
    m.put(anchor, [55.6, 27], 40);
    m.putAll(buoy, [53.6, 44.6, 71, 42, 90, 46, 20, 56], 30);
    m.put(beacon, [74, 62], 230);
    m.put(gantry, [37, 67], 215);
    for (const [i, [x, y]] of placesOf([17, 46, 15.6, 51, 20, 53, 40, 70, 70, 66]).entries()) {
      const cargo = boxes[i % boxes.length];
      if (cargo) m.put(cargo, [x, y], 20 + i * 47);
    }
    m.put(crates, [19.4, 40.6], 20);
    m.put(oldBarrels, [72.4, 56.4], 60);
    m.scatter([saltHeap, rocks, saltHeap], [-12, -12, size[0] + 24, 26], 26);
    m.scatter([saltHeap, rocks, saltHeap], [-12, 68, size[0] + 24, 24], 26);
    m.scatter([saltHeap, buoy, rocks], [-12, 14, 26, 54], 14);
    m.scatter([pebbles], [0, 0, ...size], 160);
  },
  others: {
    402111: (m) =>
      patrol(m, [
        [64, 17],
        [64, 31],
        [64, 46],
        [64, 59],
      ]),
  },
});
