import { dusk } from './kit/air';
import type { MapDraft, Place } from './kit/MapDraft';
import { map } from './kit/MapSource';
import {
  barracks,
  commandPost,
  container,
  shed,
  stall,
  tent,
  watchtower,
  workshop,
} from './kit/things/buildings';
import { banner, hulk, padLight, signpost, stretchers, table, target } from './kit/things/camp';
import {
  barrels,
  cable,
  cans,
  crates,
  crateTower,
  fireBarrel,
  oldBarrels,
  supplies,
  tyres,
} from './kit/things/clutter';
import { barrier, hedgehog, rubble, ruin, sandbags, wallPieces } from './kit/things/defences';
import { floodlight, generator, geneTank, lamp, radioMast, solarPanels, tank } from './kit/things/machines';
import { boulder, bush, deadTree, pebbles, rocks, tuft } from './kit/things/nature';
import { fallenRoad, pillar } from './kit/things/overpass';
import { carWreck, gunship, lorry } from './kit/things/vehicles';

const redBox = container('red', 'redDark');
const blueBox = container('blue', 'steelDark');
const greenBox = container('olive', 'oliveDark', 'yellow');
const hall = barracks();
const ship = gunship('oliveDark', 'steelDark', 'amber');
const flag = banner('amber', 'ink');

const ring = ([x, y]: Place, radius: number): Place[] =>
  Array.from({ length: 25 }, (_, i) => {
    const angle = (i / 24) * Math.PI * 2;
    return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
  });

/** The gunship on its pad: the first thing that one sees. */
function landingPad(m: MapDraft): void {
  m.terrace([24, 26, 10, 10], 0.4, 'plates')
    .stairs('x+', 3, 2)
    .stairs('y-', 3, -2)
    .stairs('x-', 3)
    .stairs('y+', 3);
  m.mark('yellow', ring([29, 31], 4.3), 0.24);
  m.mark('bone', ring([29, 31], 3.7), 0.1);
  m.put(ship, [29, 31], 160, { size: 0.86 });
  for (const [x, y] of [
    [24.5, 26.5],
    [33.5, 26.5],
    [33.5, 35.5],
    [24.5, 35.5],
  ] as const)
    m.put(padLight, [x, y]);
  m.put(cans, [25.4, 29], 80);
  m.put(supplies, [32.4, 34.3], 20);
}

function headquarters(m: MapDraft): void {
  m.floor([16, 38, 14, 5], 'slabs');
  m.put(commandPost, [22, 47], 180);
  m.point(44101, [22, 41], 200);
  m.put(flag, [18.5, 42.5], 200);
  m.put(flag, [27.5, 42.5], 200);
  m.wall([sandbags], 2, [
    [19, 40],
    [15, 40],
    [15, 44],
  ]);
  m.put(generator, [28.8, 45.4], 90);
  m.put(lamp, [26.2, 39], 180);
  m.put(crates, [16.4, 45], 30);
}

function yard(m: MapDraft): void {
  m.floor([6, 26, 12, 12], 'asphalt');
  m.put(workshop, [9.4, 31], 270);
  m.put(hulk, [14.6, 27.2], 240);
  m.put(lorry, [14.5, 36], 300);
  m.point(44102, [15, 31], 250);
  m.put(tyres, [13.6, 34], 40);
  m.put(barrels, [12.9, 25.2], 10);
  m.put(cans, [12.8, 29.2], 100);
  m.stain(
    'ink',
    [
      [15.5, 33],
      [13, 32],
      [16.6, 28.8],
    ],
    1.8,
  );
  m.put(floodlight, [17.2, 24.4], 330);
  m.put(cable, [15.6, 25], 30);
}

function hospital(m: MapDraft): void {
  m.floor([38, 38, 12, 5], 'planks');
  m.put(tent('bone', 'canvas', true), [41, 46], 180);
  m.put(tent('bone', 'canvas'), [47, 46], 180);
  m.point(44103, [43, 41], 200);
  m.put(stretchers, [39.2, 41], 180);
  m.put(lamp, [44, 43.4], 180);
  m.put(supplies, [47.5, 41.6], 10);
  m.put(tank, [52.5, 45], 90);
}

function depot(m: MapDraft): void {
  m.floor([42, 24, 13, 11], 'slabs');
  m.put(redBox, [52, 33], 90);
  m.put(blueBox, [52.4, 30.4], 94);
  m.put(greenBox, [51.6, 33], 88, { lift: 2.35 });
  m.put(stall('red', ['olive', 'yellow', 'steelLight']), [45, 32.4], 180);
  m.put(stall('teal', ['red', 'khaki', 'amber']), [41, 33.2], 190);
  m.point(44104, [47, 30], 210);
  m.put(crateTower, [48.4, 33.2], 15);
  m.put(supplies, [48.7, 27], 80);
  m.put(crates, [51.6, 26.4], 200);
  m.put(table, [43.6, 27.4], 30);
  m.put(fireBarrel, [41.4, 26.4]);
  m.put(lamp, [46.8, 34.4], 180);
}

function gate(m: MapDraft): void {
  m.road(
    [
      [60, 16],
      [50, 16],
      [42, 20],
      [37, 24],
    ],
    4,
  );
  m.road(
    [
      [74, 17],
      [60, 16],
    ],
    4,
  );
  m.mark(
    'yellow',
    [
      [60, 16],
      [51, 16],
      [43, 19.4],
    ],
    0.16,
  );
  m.put(watchtower, [57.4, 20.6], 270);
  m.wall([barrier], 2, [
    [58, 13],
    [58, 9],
    [54, 9],
  ]);
  m.wall([sandbags], 2, [
    [54, 20],
    [54, 24],
  ]);
  m.put(hedgehog, [57, 12], 20);
  m.put(hedgehog, [55, 11], 70);
  m.point(44106, [53, 18], 250);
  m.put(signpost, [50, 19.6], 220);
  m.put(carWreck, [53, 6], 30);
}

function laboratory(m: MapDraft): void {
  m.floor([8, 9, 12, 10], 'plates');
  m.put(blueBox, [10, 11], 0);
  m.put(container('white', 'steelLight', 'teal'), [10, 17.5], 0);
  m.put(geneTank, [13, 12]);
  m.put(geneTank, [13, 15]);
  m.put(geneTank, [13, 18]);
  m.point(44107, [16, 15], 240);
  m.put(generator, [15.6, 9.6], 180);
  m.put(solarPanels, [19.5, 9.5], 200);
  m.put(cable, [14.6, 17], 70);
}

function radioHill(m: MapDraft): void {
  m.terrace([32, 48, 8, 7], 0.8, 'slabs').stairs('y-', 3);
  m.put(radioMast, [37, 52], 10);
  m.put(shed, [33.9, 52.4], 180);
  m.put(solarPanels, [36, 49.4], 190, { size: 0.8 });
  m.point(44108, [35, 44], 200);
  m.put(table, [31, 45.2], 80);
  m.put(lamp, [37.6, 46], 180);
}

function trainingGround(m: MapDraft): void {
  m.floor([25, 8, 16, 10], 'mud');
  for (const x of [28, 30.5, 33]) m.put(target, [x, 17.4], 180);
  m.wall([sandbags], 2, [
    [35, 11],
    [27, 11],
  ]);
  m.put(tyres, [37, 12], 10);
  m.put(tyres, [38.4, 14], 80);
  m.put(crateTower, [25.6, 13], 20);
  m.point(44109, [31, 13], 200);
  m.put(floodlight, [37, 17.4], 200);
  m.put(barrels, [25.4, 16], 40);
}

function quarters(m: MapDraft): void {
  m.put(hall, [50, 54], 180);
  m.put(hall, [56, 53], 180);
  m.put(hall, [44, 54.5], 180);
  m.put(fireBarrel, [47, 49.4]);
  m.put(oldBarrels, [53, 49], 40);
}

function surroundings(m: MapDraft): void {
  m.wall(wallPieces, 2, [
    [1.5, 59],
    [1.5, 1.5],
  ]);
  m.wall(wallPieces, 2, [
    [58, 58.6],
    [2, 58.6],
  ]);
  m.wall([barrier], 2, [
    [4, 1.4],
    [24, 1.4],
  ]);
  m.wall([barrier], 2, [
    [32, 1.4],
    [50, 1.4],
  ]);
  m.put(pillar, [-5, 20], 40);
  m.put(pillar, [-6, 36], 40);
  m.put(fallenRoad, [5.4, 47], 20);
  m.put(pillar, [4.8, 54.8], 30);
  m.put(ruin, [7, 4.8], 200);
  m.put(ruin, [20, 4.4], 170);
  m.put(rubble, [13, 4], 30);
  m.put(carWreck, [45, 10], 70);
  m.put(boulder, [47, 5]);
  for (const at of [
    [42, 6],
    [22, 21],
    [38, 56],
    [12, 52],
    [57, 40],
  ] as const)
    m.put(deadTree, at);
  m.scatter([rocks, boulder, deadTree], [-13, -13, 12, 86], 22);
  m.scatter([rocks, boulder, deadTree], [0, 60, 60, 13], 22);
  m.scatter([rocks, bush], [0, -12, 60, 12], 26);
  m.scatter([rocks, bush], [60, -12, 13, 84], 26);
}

/** The outpost: a garrison between the ruins of a motorway, around the pad of its only gunship. */
export default map({
  id: 401001,
  scene: 'outpost',
  name: '黎明前哨',
  size: [60, 60],
  air: dusk({ fogFrom: 23, fogOver: 30 }),
  camera: { position: [-12.9, 14.25, -11.6] },
  draw(m) {
    m.floor([0, 0, 60, 60], 'dust');
    m.floor([19, 21, 20, 18], 'slabs');
    m.point(45150, [35, 25]);
    landingPad(m);
    gate(m);
    headquarters(m);
    yard(m);
    hospital(m);
    depot(m);
    laboratory(m);
    radioHill(m);
    trainingGround(m);
    quarters(m);
    surroundings(m);
    m.ruts([
      [50, 17.5],
      [44, 22],
      [40, 30],
      [36, 42],
      [30, 43],
    ]);
    m.ruts([
      [22, 24],
      [18, 25],
      [17, 32],
    ]);
    m.scatter([tuft, pebbles, pebbles, bush, tuft], [0, 0, 60, 60], 260);
  },
});
