import { duel } from './kit/duel';
import { laneSize, stretch } from './kit/lane';
import type { MapDraft } from './kit/MapDraft';
import { map } from './kit/MapSource';
import { rubble } from './kit/things/defences';
import {
  bufferStop,
  carriage,
  lift,
  luggage,
  platformBench,
  platformPillar,
  tubeLamp,
  tunnelWall,
} from './kit/things/metro';
import { pebbles } from './kit/things/nature';

const [, length] = laneSize;
const edge = -1.3;
const track = -3.6;

function rails(m: MapDraft, x: number): void {
  m.road([x, -20, x, length + 20], 12);
  for (let y = -13; y < length + 14; y += 1.1) m.mark('woodDark', [x - 1.2, y, x + 1.2, y], 0.36);
  for (const side of [-0.8, 0.8]) m.mark('steelLight', [x + side, -14, x + side, length + 14], 0.12);
}

/** The last station below the old hotel: a train with its lights on, and a lift that only goes up. */
export default map({
  id: 403107,
  scene: 'station',
  name: '末班车站',
  size: laneSize,
  air: {
    ambient: '#56727e',
    sun: '#b4cfcb',
    direction: [-0.3, -0.86, 0.42],
    horizon: '#1d2d33',
    fogFrom: 21,
    fogOver: 22,
  },
  camera: { position: [-5, 13, -12] },
  draw(m) {
    m.floor([-14, -14, 43, length + 28], 'gravel');
    rails(m, track);
    rails(m, 20);
    m.terrace([edge, -14, 17, length + 28], 0.8, 'slabs');
    m.terrace([-8, 44, 7, 8], 0.8, 'plates');
    for (const x of [edge + 0.3, 15.2]) m.mark('yellow', [x, -13, x, length + 13], 0.3);

    // two trains, and the lift between them
    for (const y of [35, 20.6, 6.2, -8.2, 61.4, 75.8]) m.put(carriage, [track, y], 180);
    m.put(bufferStop, [track, 43], 180);
    m.put(lift, [-3.4, 47], 225);
    for (let y = -11; y < length + 13; y += 6) {
      const poster = (['amber', 'teal', 'redDark'] as const)[Math.abs(Math.round(y / 6)) % 3] ?? 'teal';
      m.put(tunnelWall(poster), [-9, y], 270);
    }
    for (let y = -10; y < length + 12; y += 12) {
      m.put(platformPillar, [edge + 0.7, y + 0.4], 0);
      m.put(tubeLamp, [edge + 0.6, y + 7.4], 270);
    }
    // a queue that has stood here for thirty years
    for (const [i, y] of [28.2, 29.6, 33.1, 34.5, 35.7, 39.4, 40.7, 42].entries())
      m.put(luggage, [edge + 0.7, y], 250 + ((i * 37) % 40));
    for (const y of [12, 24, 52, 66]) m.put(platformBench, [16.2, y], 90);
    m.put(rubble, [-3, 53], 40);
    m.scatter([pebbles], [-8, -10, 6, length + 20], 40);
    duel(m, [4, 39]);
  },
  others: { 402113: stretch },
});
