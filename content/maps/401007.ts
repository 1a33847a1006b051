import { BORN_P_ID } from '#src/Bus/MapModule/pointIds';
import { dusk } from './kit/air';
import type { MapDraft } from './kit/MapDraft';
import { map } from './kit/MapSource';
import { banner, signpost, table } from './kit/things/camp';
import { barrels, cans, crates, crateTower, fireBarrel, supplies, tyres } from './kit/things/clutter';
import { barrier, hedgehog, rubble, sandbags, wallPieces } from './kit/things/defences';
import { gate } from './kit/things/gate';
import { floodlight, generator, lamp, radioMast } from './kit/things/machines';
import { boulder, bush, deadTree, pebbles, rocks, tuft } from './kit/things/nature';
import { barracks, tent } from './kit/things/shelters';
import { carWreck, lorry } from './kit/things/vehicles';
import { stall, watchtower } from './kit/things/works';

const hall = barracks();
const flag = banner('amber', 'ink');

/** The gate, the lane that leads up to it as to an aeroplane, and the wall. */
function entrance(m: MapDraft): void {
  m.floor([20, 4, 12, 16], 'slabs');
  m.put(gate, [32.2, 12], 90);
  m.wall(wallPieces, 2, [32.4, -12, 32.4, 8]);
  m.wall(wallPieces, 2, [32.4, 16, 32.4, 36]);
  m.wall([barrier], 2, [26.8, 9.6, 28.8, 9.6]);
  m.wall([barrier], 2, [28.8, 14.4, 26.8, 14.4]);
  m.mark('yellow', [20.4, 10.4, 30.6, 10.4], 0.16);
  m.mark('yellow', [20.4, 13.6, 30.6, 13.6], 0.16);
  for (const x of [22, 24, 26, 28]) m.mark('bone', [x, 11, x, 13], 0.1);
  m.point(44101, [29, 11], 90);
  m.put(flag, [30.6, 8.8], 90);
  m.put(flag, [30.6, 15.2], 90);
}

function depot(m: MapDraft): void {
  m.put(stall('red', ['olive', 'yellow', 'steelLight']), [27.4, 20.4], 110);
  m.point(44104, [25, 18], 110);
  m.put(crateTower, [24.2, 21.8], 20);
  m.put(supplies, [29.4, 16.6], 80);
  m.put(crates, [30, 20.8], 100);
}

function post(m: MapDraft): void {
  m.put(tent('canvas', 'cloth', true), [27, 3.6], 60);
  m.point(44107, [24, 6], 100);
  m.put(generator, [21.4, 2.8], 80);
  m.put(floodlight, [29.8, 5.6], 100);
  m.put(floodlight, [20.8, 21.4], 120);
  m.point(44108, [19, 14], 90);
  m.put(table, [17.4, 18.4], 20);
  m.put(fireBarrel, [15.4, 16.6]);
}

/** Where the lorry with the recruits has stopped. */
function road(m: MapDraft): void {
  m.road([-14, 12.4, 8, 12.2, 20, 12], 4);
  m.ruts([-14, 13, 6, 14.6, 13, 13.4, 20, 12.4]);
  for (const x of [1, 4, 7, 10, 13, 16]) m.mark('bone', [x, 12.2, x + 1.2, 12.2], 0.14);
  m.put(lorry, [7.6, 17.4], 248);
  m.put(tyres, [11.6, 19.4], 40);
  m.put(cans, [10.4, 16.4], 70);
  m.put(signpost, [13.4, 9], 90);
  m.point(44106, [12, 7], 60);
  m.put(hedgehog, [4.4, 7.4], 30);
  m.put(hedgehog, [3, 17.8], 70);
  m.wall([sandbags], 2, [15, 6, 15, 2]);
  // the way back is closed
  m.wall([barrier], 2, [-0.7, 7, -0.7, 19]);
  m.put(lamp, [16.6, 9.2], 120);
  m.put(lamp, [10.9, 15.2], 30);
}

/** The outpost shows over its wall; the waste is everywhere else. */
function outside(m: MapDraft): void {
  m.put(watchtower, [35.6, 5.4], 90);
  m.put(watchtower, [35.6, 19], 90);
  m.put(hall, [41, 10.6], 90);
  m.put(hall, [41, 20], 90);
  m.put(radioMast, [39, 1], 40);
  m.put(lamp, [35, 13.8], 90);
  m.put(carWreck, [8.4, 3.4], 200);
  m.put(rubble, [18.6, 1.6], 30);
  m.put(barrels, [12.6, 22], 10);
  m.wall([barrier], 2, [2, 23.4, 20, 23.4]);
  m.put(boulder, [1.6, 4.4]);
  m.put(rocks, [5, 21.6], 50);
  m.putAll(deadTree, [3.2, 1.8, 15.6, 21.8, 34.4, 27]);
  const wild = [rocks, boulder, deadTree, rocks];
  m.scatter([rocks, bush], [-13, -13, 14, 50], 22);
  m.scatter(wild, [0, -13, 32, 13], 18);
  m.scatter(wild, [0, 25, 32, 13], 18);
  m.scatter([tuft, pebbles, pebbles], [0, 0, 32, 24], 90);
  m.scatter([bush], [0, 0, 14, 9], 5);
  m.scatter([bush], [0, 16, 14, 8], 5);
}

/** The yard before the outpost: whoever comes from the road waits here until the gate opens. */
export default map({
  id: 401007,
  copies: [0],
  scene: 'yard',
  name: '前哨大门',
  size: [36, 24],
  air: { ...dusk({ fogFrom: 24, fogOver: 28 }), direction: [-0.42, -0.62, -0.67], ambient: '#62698c' },
  camera: { position: [16, 14.3, -6.7] },
  draw(m) {
    m.floor([-14, -14, 64, 52], 'dust');
    for (const cell of [
      [6, 12],
      [6, 13],
      [7, 11],
      [7, 14],
    ] as const)
      m.point(BORN_P_ID, cell, 270);
    road(m);
    entrance(m);
    depot(m);
    post(m);
    outside(m);
  },
});
