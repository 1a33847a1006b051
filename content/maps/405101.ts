import { BORN_P_ID } from '#src/Bus/MapModule/pointIds';
import { yard as layout } from '#src/Const/yardPlan';
import { bossGround, camera } from './kit/bossGround';
import { swarm } from './kit/duel';
import { Frame } from './kit/Frame';
import { circle, type Ground, type MapDraft, type Place } from './kit/MapDraft';
import { map } from './kit/MapSource';
import { banner, stretchers, table, target } from './kit/things/camp';
import { crates, fireBarrel, oldBarrels, supplies, tyres } from './kit/things/clutter';
import { hedgehog, sandbags } from './kit/things/defences';
import { warningBoard, wireFence } from './kit/things/hazards';
import { floodlight, lamp } from './kit/things/machines';
import { stand } from './kit/things/mine';
import { bush, deadTree, pebbles, rocks, tuft } from './kit/things/nature';
import { barracks, tent } from './kit/things/shelters';
import {
  barricade,
  climbWall,
  crawlNet,
  dummy,
  fieldKitchen,
  groundNumber,
  lampArch,
  logs,
  mineField,
  nightHall,
  packs,
  pullUpBars,
  rollCall,
  ropeBridge,
  weights,
} from './kit/things/training';
import { watchtower } from './kit/things/works';

const size = [74, 76] as const;
const { middle, turn } = layout;

const flag = banner('amber', 'ink');
const hall = barracks();
const aidTent = tent('bone', 'canvas', true);

/** A place for each exam, with what stands there. A target waits in front of it. */
interface Station {
  readonly at: Place;
  readonly ground: Ground;
  build(yard: Frame, x: number, y: number): void;
}
const stations: readonly Station[] = [
  {
    at: [-18, 0],
    ground: 'slabs',
    build(yard, x, y) {
      yard.put(rollCall, [x, y + 4.8], 180);
      yard.put(packs, [x + 3.6, y + 3], 196);
      yard.put(flag, [x - 3.4, y + 4.4], 170);
    },
  },
  {
    at: [-6, 0],
    ground: 'gravel',
    build(yard, x, y) {
      yard.put(weights, [x - 2, y + 4], 172);
      yard.put(logs, [x + 2.6, y + 5.2], 190);
      yard.put(packs, [x - 1, y + 6.2], 180);
      yard.put(tyres, [x + 4.2, y + 2.4], 30);
    },
  },
  {
    at: [6, 0],
    ground: 'grass',
    build(yard, x, y) {
      yard.putAll(target, [x - 2.6, y + 6.8, x - 0.2, y + 7.4, x + 2.2, y + 6.9], 180);
      yard.wall([sandbags], 2, [x + 3, y + 3.4, x - 3, y + 3.4]);
      yard.put(supplies, [x + 4.3, y + 2.8], 200);
      yard.put(dummy, [x - 4.4, y + 5], 160);
    },
  },
  {
    at: [18, 0],
    ground: 'planks',
    build(yard, x, y) {
      yard.put(aidTent, [x + 0.4, y + 7], 184);
      yard.put(stretchers, [x - 2.8, y + 3.4], 170);
      yard.put(dummy, [x + 3.2, y + 3], 200);
    },
  },
  {
    at: [24, 17],
    ground: 'mud',
    build(yard, x, y) {
      yard.put(mineField, [x, y + 4.4], 180);
      yard.put(warningBoard, [x + 3.6, y + 4.6], 195);
      yard.put(hedgehog, [x - 3.6, y + 3.6], 20);
      yard.put(mineField, [x - 1.6, y + 8], 176);
    },
  },
  {
    at: [12, 17],
    ground: 'asphalt',
    build(yard, x, y) {
      yard.put(nightHall, [x, y + 5.6], 182);
      yard.put(lamp, [x - 3.8, y + 3.4], 190);
    },
  },
  {
    at: [0, 17],
    ground: 'gravel',
    build(yard, x, y) {
      yard.put(ropeBridge, [x, y + 5], 178);
      yard.put(climbWall, [x - 0.6, y + 8.4], 184);
    },
  },
  {
    at: [-12, 17],
    ground: 'mud',
    build(yard, x, y) {
      yard.put(barricade, [x, y + 4.2], 180);
      yard.wall([sandbags], 2, [x - 2.8, y + 2.6, x - 4.8, y + 2.6]);
      yard.putAll(dummy, [x - 1.4, y + 6.6, x + 0.4, y + 7, x + 2, y + 6.5], 4);
    },
  },
  {
    at: [-24, 17],
    ground: 'slabs',
    build(yard, x, y) {
      yard.put(lampArch, [x, y + 5], 180);
      yard.put(fieldKitchen, [x + 4.8, y + 3.6], 200);
      yard.put(table, [x - 4, y + 3], 170);
      yard.putAll(flag, [x - 3.4, y + 6, x + 3.2, y + 6.4], 175);
    },
  },
];

/** Where squads stand against each other, with room for those who watch. */
const ring: Place = [0, -18];

/** What stands between the exams. */
function course(m: MapDraft, yard: Frame): void {
  for (const [i, { at, ground, build }] of stations.entries()) {
    const [x, y] = at;
    const [column, row] = yard.cell([x, y + 3]);
    m.floor([column - 5, row - 5, 10, 10], ground);
    build(yard, x, y);
    yard.put(groundNumber(i + 1), [x, y - 3.4], 180);
    m.mark('amber', circle(yard.at(at), 1.9), 0.16);
  }
  // the way from one to the next
  yard.mark('dustLight', [-18, -5, 18, -5, 27, 6, 24, 12, -24, 12], 0.9);
  m.ruts(yard.line([-30, -7, 0, -7.6, 30, -6]), 1.6);
  yard.putAll(oldBarrels, [-12.4, 5.6, 23.4, 5], 30);
  yard.put(crawlNet, [-27, 2], 180);
  yard.put(pullUpBars, [-27, 7.6], 186);
  yard.put(climbWall, [28.4, 3.6], 176);
  yard.putAll(tyres, [-13, 3.6, 11.8, 4.4], 40);
  yard.putAll(crates, [0.2, 4.6, -18, 20.6], 200);
  yard.putAll(floodlight, [-8.6, 8.8, 8.8, 9.2, 18, 21, -6, 21.6], 180);
}

function arena(m: MapDraft, yard: Frame): void {
  const [x, y] = ring;
  m.mark('bone', circle(yard.at(ring), 7.6), 0.22);
  m.mark('amber', circle(yard.at(ring), 1.6), 0.16);
  for (const angle of [34, 82, 106, 130]) {
    const way = (angle * Math.PI) / 180;
    yard.put(stand, [x + Math.cos(way) * 10.2, y + Math.sin(way) * 9.6], angle + 90);
    // those who are never tired of watching
    if (angle !== 82) yard.put(dummy, [x + Math.cos(way) * 11.4, y + Math.sin(way) * 10.8], angle + 90);
  }
  yard.putAll(flag, [x - 8.6, y + 6.2, x + 9.2, y + 3.6], 175);
  yard.putAll(fireBarrel, [x - 9.4, y + 2, x + 1.6, y + 9], 0);
}

/** The yard as an exam finds it: ordinary enemies, then a horde, then a boss at the exam's own place. */
const exam = (n: number) => (m: MapDraft) => {
  const yard = new Frame(m, middle, turn);
  const stops = n < 3 ? [n + 1, n + 2, n] : [n - 2, n - 1, n];
  for (const [i, stop] of stops.entries()) {
    const [x, y] = stations[stop - 1]?.at ?? ring;
    if (i === 0) m.point(BORN_P_ID, yard.cell([x, y - 7]), 48);
    m.point(750000 + n * 10 + i + 1, yard.cell([x, y]), 228);
  }
};

/** The training yard: nine exams, and soup for all who come back. */
export default map({
  id: 405101,
  scene: 'training_yard',
  name: '训练场',
  size,
  air: {
    ambient: '#8791ad',
    sun: '#ffe0b4',
    direction: [-0.16, -0.62, 0.77],
    horizon: '#b5a289',
    fogFrom: 24,
    fogOver: 30,
  },
  camera,
  draw(m) {
    const yard = new Frame(m, middle, turn);
    m.floor([-14, -14, size[0] + 28, size[1] + 28], 'dust');
    course(m, yard);
    arena(m, yard);
    yard.wall([wireFence], 2, [-30, 27.4, 30, 27.4]);
    yard.putAll(hall, [-18, 32, -6, 33, 6, 32, 18, 33], 180);
    yard.putAll(watchtower, [-31, 24, 31, 25], 190);
    yard.putAll(deadTree, [-12, 30, 12.4, 30.4, 24.6, 30], 0);
    const wild = [rocks, deadTree, rocks, bush];
    m.scatter(wild, [-13, -13, 16, 102], 24);
    m.scatter(wild, [3, 74, 84, 15], 24);
    m.scatter([rocks, bush], [3, -13, 84, 15], 20);
    m.scatter([rocks, bush], [73, 2, 14, 72], 20);
    m.scatter([tuft, pebbles, tuft], [0, 0, ...size], 260);
    exam(1)(m);
  },
  others: {
    405102: exam(2),
    405103: exam(3),
    405104: exam(4),
    405105: exam(5),
    405106: exam(6),
    405107: exam(7),
    405108: exam(8),
    405109: exam(9),
    // the ring: for reports and hordes, and for bosses
    405110: (m) => swarm(m, new Frame(m, middle, turn).cell(ring)),
    405111: (m) => bossGround(m, new Frame(m, middle, turn).cell([ring[0], ring[1] + 2])),
  },
});
