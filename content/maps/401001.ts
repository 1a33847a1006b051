import { BORN_P_ID } from '#src/Bus/MapModule/pointIds';
import { dusk } from './kit/air';
import { circle, type MapDraft } from './kit/MapDraft';
import { map } from './kit/MapSource';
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
import { commandPost } from './kit/things/commandPost';
import { barrier, hedgehog, rubble, ruin, sandbags, wallPieces } from './kit/things/defences';
import { toxicPool, warningBoard, wireFence } from './kit/things/hazards';
import {
  floodlight,
  generator,
  geneTank,
  lamp,
  radarDesk,
  radioMast,
  solarPanels,
  tank,
} from './kit/things/machines';
import { boulder, bush, deadTree, pebbles, rocks, tuft } from './kit/things/nature';
import { fallenRoad, pillar } from './kit/things/overpass';
import { barracks, shed, tent } from './kit/things/shelters';
import { carWreck, gunship, lorry } from './kit/things/vehicles';
import { container, stall, watchtower, workshop } from './kit/things/works';

const redBox = container('red', 'redDark');
const blueBox = container('blue', 'steelDark');
const greenBox = container('olive', 'oliveDark', 'yellow');
const whiteBox = container('white', 'steelLight', 'teal');
const hall = barracks();
const ship = gunship('oliveDark', 'steelDark', 'amber');
const flag = banner('amber', 'ink');

/** The gunship on its pad: the first thing that one sees. */
function landingPad(m: MapDraft): void {
  m.floor([20, 22, 18, 18], 'slabs');
  m.terrace([24, 26, 10, 10], 0.4, 'plates')
    .stairs('x+', 3, 2)
    .stairs('y-', 3, -2)
    .stairs('x-', 3)
    .stairs('y+', 3);
  m.mark('yellow', circle([29, 31], 4.3), 0.24);
  m.mark('bone', circle([29, 31], 3.7), 0.1);
  m.stain('steelDark', [27.2, 33.4, 31.6, 29], 1.6);
  m.put(ship, [29, 31], 160, { size: 0.86 });
  m.putAll(padLight, [24.5, 26.5, 33.5, 26.5, 33.5, 35.5, 24.5, 35.5]);
  m.put(cans, [25.3, 29.2], 80);
  m.put(supplies, [32.2, 34.4], 20);
  m.put(tank, [36.9, 34.6], 90, { size: 0.62 });
  m.put(cable, [35.2, 33.2], 100);
  m.put(lamp, [22.6, 24.4], 330);
  m.put(lamp, [22.4, 37.6], 90);
  m.put(lamp, [36.6, 38], 180);
  m.put(lamp, [38, 27.4], 90);
}

function headquarters(m: MapDraft): void {
  m.floor([16, 38, 14, 6], 'slabs');
  m.put(commandPost, [20, 46.4], 180);
  m.point(44101, [25, 40], 225);
  m.put(flag, [16.6, 41.8], 200);
  m.put(flag, [25.2, 43], 200);
  m.wall([sandbags], 2, [18, 40, 14, 40, 14, 44]);
  m.put(generator, [27.4, 46.4], 90);
  m.put(crates, [27.6, 43.4], 30);
  m.put(radarDesk, [22.6, 42.8], 215);
}

function yard(m: MapDraft): void {
  m.floor([6, 25, 12, 14], 'asphalt');
  m.put(workshop, [8.2, 31], 270);
  m.put(hulk, [12.6, 32.4], 262);
  m.put(lorry, [12, 38.2], 292);
  m.point(44102, [15, 28], 225);
  m.put(tyres, [10.4, 25.6], 40);
  m.put(barrels, [16.8, 36], 10);
  m.put(cans, [14.8, 33.8], 100);
  m.stain('rubber', [15.4, 31.6, 12.8, 28.6], 1.4);
  for (const y of [27, 30.4, 33.8, 37.2]) m.mark('bone', [14.4, y, 17.6, y], 0.1);
  m.mark('yellow', [11.2, 26.6, 11.2, 35.4], 0.2);
  m.put(floodlight, [12.8, 25], 345);
  m.put(cable, [14.8, 31.4], 60);
}

function hospital(m: MapDraft): void {
  m.floor([41, 38, 14, 6], 'planks');
  m.put(tent('bone', 'canvas', true), [45, 46.2], 180);
  m.put(tent('bone', 'canvas'), [51, 46.6], 180);
  m.point(44103, [49, 40], 225);
  m.put(stretchers, [42.6, 42], 180);
  m.put(lamp, [48.1, 43.3], 180);
  m.put(supplies, [53.6, 42.4], 10);
  m.put(tank, [56.4, 46], 90);
}

function depot(m: MapDraft): void {
  m.floor([40, 24, 16, 12], 'slabs');
  m.put(stall('red', ['olive', 'yellow', 'steelLight']), [45.6, 33.2], 190);
  m.put(stall('teal', ['red', 'khaki', 'amber']), [41.9, 32.4], 200);
  m.put(redBox, [53.4, 34], 90);
  m.put(blueBox, [53.8, 31.4], 94);
  m.put(greenBox, [57.2, 29], 3);
  m.point(44104, [49, 29], 225);
  m.point(44105, [40, 29], 225);
  m.put(crateTower, [49, 34.2], 15);
  m.put(supplies, [52.4, 27.4], 80);
  m.put(crates, [54.6, 26], 200);
  m.put(table, [42.6, 27.2], 30);
  m.put(fireBarrel, [44.8, 28.2]);
  m.put(lamp, [43.8, 35], 180);
}

function gate(m: MapDraft): void {
  m.road([74, 11, 60, 12, 50, 13, 44, 18, 36, 24.4], 3.6);
  m.mark('yellow', [60, 12, 51, 12.9], 0.16);
  m.put(watchtower, [49.4, 20], 225);
  m.wall([sandbags], 2, [52.6, 22, 52.6, 18]);
  m.put(hedgehog, [57, 9], 20);
  m.put(hedgehog, [55.4, 16.4], 70);
  m.put(hedgehog, [57.4, 17.4], 110);
  m.point(44106, [53, 15], 225);
  m.put(signpost, [47.6, 16.9], 225);
  m.wall([barrier], 2, [58, 8, 58, 2]);
  m.wall([barrier], 2, [58, 24, 58, 18]);
  m.put(carWreck, [49, 9.4], 72);
  m.put(fireBarrel, [51.4, 18]);
}

function laboratory(m: MapDraft): void {
  m.floor([6, 8, 13, 13], 'plates');
  m.put(blueBox, [7.8, 11.4]);
  m.put(whiteBox, [7.8, 17.6]);
  m.putAll(geneTank, [10.8, 13, 10.8, 15.8, 10.8, 18.6]);
  m.point(44107, [15, 12], 225);
  m.put(generator, [13.6, 19.2], 180);
  m.put(solarPanels, [16.8, 17], 200);
  m.put(cable, [12.6, 16.6], 70);
  m.put(lamp, [10.6, 9.6], 270);
  m.put(toxicPool, [22.8, 12.8], 20);
  m.put(warningBoard, [21.6, 15.3], 225);
  m.wall([wireFence], 2, [23, 10.2, 25, 10.2, 25, 14.2]);
}

function radioHill(m: MapDraft): void {
  m.terrace([31, 48, 8, 8], 0.8, 'slabs').stairs('y-', 3, 1);
  m.put(radioMast, [33.4, 52], 10);
  m.put(shed, [36.8, 53.2], 180);
  m.put(crates, [32.4, 49.2], 190);
  m.point(44108, [38, 44], 225);
  m.put(table, [31.6, 45.4], 80);
  m.put(lamp, [39, 47.2], 180);
}

function trainingGround(m: MapDraft): void {
  m.floor([24, 7, 15, 12], 'gravel');
  m.putAll(target, [26.4, 17, 28.8, 17, 31.2, 17], 180);
  m.wall([sandbags], 2, [33, 14.4, 29, 14.4]);
  m.wall([sandbags], 2, [26, 10, 26, 14]);
  for (const x of [27.6, 30, 32.4]) m.mark('bone', [x, 8.6, x, 13.4], 0.1);
  m.mark('bone', [26.6, 8.6, 33.6, 8.6]);
  m.put(table, [35.4, 11.4], 100);
  m.put(tyres, [36.6, 15], 10);
  m.put(tyres, [35, 17.2], 80);
  m.put(crateTower, [24.6, 16.4], 20);
  m.point(44109, [33, 11], 225);
  m.put(floodlight, [33.6, 18], 200);
  m.put(barrels, [38, 9], 40);
}

function quarters(m: MapDraft): void {
  m.putAll(hall, [46, 54.6, 52.4, 54.6], 180);
  m.put(fireBarrel, [49.2, 50.2]);
  m.put(oldBarrels, [56.2, 51], 40);
  m.putAll(solarPanels, [24.4, 51, 28, 51, 24.4, 54.4, 28, 54.4], 205);
  m.put(oldBarrels, [21.6, 53], 100);
}

/** Walls where one looks, low barriers behind the camera, and the waste around them. */
function outside(m: MapDraft): void {
  m.wall(wallPieces, 2, [1.5, 59, 1.5, 1]);
  m.wall(wallPieces, 2, [59, 58.6, 1, 58.6]);
  m.wall([barrier], 2, [4, 1.4, 24, 1.4]);
  m.wall([barrier], 2, [30, 1.4, 56, 1.4]);
  m.put(fallenRoad, [6, 48], 20);
  m.put(pillar, [5, 55], 30);
  m.putAll(pillar, [-6, 14, -6, 30, -6, 46], 12);
  m.put(ruin, [16, 4.6], 200);
  m.put(ruin, [46, 5], 190);
  m.put(rubble, [10.4, 4.6], 30);
  m.put(rubble, [42.4, 2.8], 80);
  m.put(boulder, [4.6, 22.4]);
  m.put(rocks, [57, 38.4], 50);
  m.put(carWreck, [21, 9], 20);
  m.putAll(deadTree, [52, 5, 21.6, 18.4, 41.4, 57, 11, 54, 4.6, 40]);
  const wild = [rocks, boulder, deadTree, rocks];
  m.scatter(wild, [-13, -13, 13, 86], 26);
  m.scatter(wild, [0, 60, 60, 13], 26);
  m.scatter([rocks, bush], [0, -12, 60, 12], 26);
  m.scatter([rocks, bush], [60, -12, 13, 84], 26);
}

/** The outpost: a garrison between the ruins of a motorway, around the pad of its only gunship. */
export default map({
  id: 401001,
  scene: 'outpost',
  name: '黎明前哨',
  size: [60, 60],
  air: dusk({ fogFrom: 22, fogOver: 30 }),
  camera: { position: [-12.9, 14.25, -11.6] },
  draw(m) {
    m.floor([0, 0, 60, 60], 'dust');
    m.point(BORN_P_ID, [35, 25], 45);
    gate(m);
    landingPad(m);
    headquarters(m);
    yard(m);
    hospital(m);
    depot(m);
    laboratory(m);
    radioHill(m);
    trainingGround(m);
    quarters(m);
    outside(m);
    m.ruts([52, 14, 46, 19, 40, 28, 39, 40, 34, 45, 29, 49]);
    m.ruts([37, 20, 26, 20.4, 18, 22, 17, 30]);
    m.scatter([tuft, pebbles, pebbles, bush, tuft], [0, 0, 60, 60], 320);
  },
});
