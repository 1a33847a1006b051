import { dusk } from './kit/air';
import type { Line, MapDraft, Place } from './kit/MapDraft';
import { map } from './kit/MapSource';
import { patrol } from './kit/patrol';
import { crates, fireBarrel, oldBarrels, tyres } from './kit/things/clutter';
import { barrier, rubble, ruin } from './kit/things/defences';
import { lamp } from './kit/things/machines';
import { bush, deadTree, pebbles, rocks, tuft } from './kit/things/nature';
import { fallenRoad, pillar } from './kit/things/overpass';
import { scrapHeap } from './kit/things/scrap';
import { billboard, bus, shell, trafficLight } from './kit/things/town';
import { carWreck, lorry } from './kit/things/vehicles';

/** Houses by height: low ones stand where a street lies behind them. */
const low = [shell([7, 5.6], 1, 'plaster', 1), shell([6, 6], 2, 'brick', 4), shell([8, 5], 1, 'concrete', 7)];
const tall = [
  shell([7, 6], 3, 'brick', 2),
  shell([8, 7], 4, 'plaster', 5),
  shell([6.4, 6.4], 3, 'concrete', 9),
];

/** Fights along the street beside the old town. */
const fights: readonly Place[] = [
  [29, 18],
  [46, 18],
  [67, 18],
  [83, 18],
];
const ditch: Place = [56, 18];

function street(m: MapDraft, line: Line): void {
  m.road(line, 7);
  m.mark('bone', line, 0.16);
}

/** The junction: a ring of streets around what was the middle of a town. */
export default map({
  id: 401011,
  scene: 'junction',
  name: '',
  size: [95, 80],
  air: dusk({ fogFrom: 21, fogOver: 28 }),
  camera: { position: [-15.6, 9, -6.3] },
  draw(m) {
    m.floor([-14, -14, 123, 108], 'dust');
    m.floor([14, 11, 66, 58], 'gravel');
    street(m, [21.5, 18.5, 73.5, 18.5]);
    street(m, [73.5, 18.5, 73.5, 62.5]);
    street(m, [73.5, 62.5, 21.5, 62.5]);
    street(m, [21.5, 62.5, 21.5, 18.5]);
    street(m, [47.5, -13, 47.5, 18.5]);
    street(m, [73.5, 40.5, 108, 40.5]);
    m.floor([27, 24, 41, 33], 'slabs');

    // the old town, highest in its middle
    for (const [i, y] of [28.6, 36.4, 44.2, 51.4].entries()) {
      for (const [k, x] of [32, 41, 50, 59].entries()) {
        const isInner = k > 0 && i < 3;
        const houses = isInner ? tall : low;
        const house = houses[(i * 3 + k * 2) % houses.length];
        if (house) m.put(house, [x, y], 180 + ((i + k) % 3) * 4 - 4);
      }
    }
    m.putAll(billboard, [65.6, 30, 65.6, 50], 270);

    // what stands on the far side of the streets
    const far = [...tall, ...low];
    for (let i = 0; i < 8; i++) {
      const [beyond, beside] = [far[i % far.length], far[(i + 1) % far.length]];
      if (beyond) m.put(beyond, [16 + i * 9, 72 + (i % 2)], 180);
      if (beside && i < 6) m.put(beside, [10.6 - (i % 2), 16 + i * 9.4], 180);
    }
    m.put(fallenRoad, [84, 66], 60);
    m.putAll(pillar, [88, 58, 90, 70, 84, 74], 60);

    // on the streets and beside them
    m.put(bus, [20.6, 27], 8);
    m.put(bus, [70.8, 55], 10);
    m.put(lorry, [35, 64.6], 290);
    m.put(carWreck, [35.3, 23.4], 100);
    m.put(carWreck, [77, 27.6], 20);
    m.put(carWreck, [60, 64.4], 260);
    m.put(carWreck, [19.6, 55], 190);
    m.putAll(trafficLight, [26.4, 27.2, 68.6, 23.6, 26.4, 57.6, 68.6, 57.6], 225);
    m.putAll(lamp, [38, 23, 52, 23, 68.8, 36, 68.8, 46, 52, 58, 40, 58, 26, 50, 26, 38], 200);
    m.putAll(fireBarrel, [40, 10.2, 78.4, 44, 43, 67, 16.6, 39]);
    m.wall([barrier], 2, [79, 22, 79, 34]);
    m.scatter([rubble, tyres, oldBarrels, crates, rocks], [16, 7, 62, 3], 12);
    m.scatter([rubble, tyres, oldBarrels, scrapHeap, rocks], [79, 12, 4, 54], 10);
    const wild = [rocks, deadTree, ruin, rubble, rocks];
    m.scatter(wild, [-13, -13, 121, 22], 40);
    m.scatter(wild, [84, 24, 24, 68], 32);
    m.scatter([rocks, rubble, rocks], [90, 9, 18, 15], 8);
    m.scatter([pebbles, tuft, pebbles, bush], [0, 0, 95, 80], 420);
    m.ditch('teal', [54.6, 6, 57, 14, 56, 20, 58, 27.6], 2.8);
    patrol(m, fights, ditch);
  },
});
