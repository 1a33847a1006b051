import { BORN_P_ID } from '#src/Bus/MapModule/pointIds';
import { bossGround, camera, seenBy } from './kit/bossGround';
import { Dice } from './kit/dice';
import { Frame } from './kit/Frame';
import { type Line, type MapDraft, type Place, placesOf } from './kit/MapDraft';
import { map } from './kit/MapSource';
import { patrol } from './kit/patrol';
import {
  airliner,
  airstairs,
  baggageTrain,
  belt,
  boardingGate,
  cone,
  crowdBarrier,
  fuelPit,
  gateDesk,
  onStep,
  suitcases,
  taxiLight,
  windsock,
} from './kit/things/airport';
import { rubble, ruin } from './kit/things/defences';
import { floodlight, lamp } from './kit/things/machines';
import { bush, deadTree, pebbles, rocks, tuft } from './kit/things/nature';
import { passengers } from './kit/things/queue';
import { carWreck, lorry } from './kit/things/vehicles';

const size = [74, 64] as const;

/** The terminal's front runs from here to the right; the rest is measured from it. */
const corner: Place = [14, 27];
const turn = 33;
const lanes = [0, 6, 12, 18, 24] as const;
/** Each boss stands beside a lane and lets nobody through. */
const posts: Line = [3, -9, 9, -9, 15, -9, 21, -9];
/** Where squads fight for a boss: before the steps of the last flight. */
const field: Place = [40.6, -8.8];
const steps: Place = [37, -2.8];

/** The dead in line; some of them look elsewhere. */
function line(
  terminal: Frame,
  dice: Dice,
  [x, y, toX, toY]: readonly [number, number, number, number],
  count: number,
  order: number,
): void {
  const ahead = (Math.atan2(x - toX, toY - y) * 180) / Math.PI;
  for (let i = 0; i < count; i++) {
    const share = i / (count - 1);
    const aside = dice.between(-0.12, 0.12);
    const glance = dice.chance(0.16) ? dice.between(40, 75) : dice.between(-14, 14);
    const passenger = passengers[(i * order + count) % passengers.length];
    if (passenger)
      terminal.put(passenger, [x + (toX - x) * share + aside, y + (toY - y) * share + aside], ahead + glance);
  }
}

function gates(terminal: Frame, dice: Dice): void {
  for (const [i, x] of lanes.entries()) {
    terminal.put(boardingGate(i + 1), [x + 0.9, 0.9], 180);
    terminal.wall([belt], 2, [x - 0.75, -1.6, x - 0.75, -11.6]);
    terminal.wall([belt], 2, [x + 0.75, -11.6, x + 0.75, -1.6]);
    line(terminal, dice, [x, -11.2 + (i % 2) * 0.5, x, -2.2], 8 - (i % 3), [1, 3, 5, 7][i % 4] ?? 1);
    terminal.mark('yellow', [x, -26, x, -12.2], 0.18);
    terminal.mark('yellow', [x - 0.9, -12.2, x + 0.9, -12.2], 0.18);
  }
  for (const [x, y] of placesOf(posts)) {
    terminal.put(gateDesk, [x - 0.9, y + 4], 190);
    terminal.mark(
      'red',
      [x - 1.6, y - 1.6, x + 1.6, y - 1.6, x + 1.6, y + 1.6, x - 1.6, y + 1.6, x - 1.6, y - 1.6],
      0.14,
    );
  }
}

/** A flight that was called thirty years ago. */
function lastFlight(m: MapDraft, terminal: Frame, dice: Dice): void {
  terminal.put(airliner, [44, 1], 90);
  terminal.put(airstairs, steps, 180);
  for (const step of [0, 2, 5, 7]) {
    const [away, lift] = onStep(step);
    const passenger = passengers[(step * 3 + 1) % passengers.length];
    if (passenger)
      terminal.put(passenger, [steps[0] + (step % 2) * 0.4 - 0.2, steps[1] + 2.1 - away], 4, { lift });
  }
  line(terminal, dice, [28, -5.6, 36.4, -5.6], 9, 3);
  terminal.wall([crowdBarrier], 2, [27.4, -6.8, 35.4, -6.8]);
  terminal.mark('yellow', [50, -27, 46, -18, 42, -10, 44, -5], 0.2);
  terminal.mark('red', [36, -6.4, 56, -6.4], 0.16);
  m.stain('steelDark', terminal.line([46, -8, 39, -14.4]), 1.5);
  terminal.put(fuelPit, [47.4, -7.4], 210);
  terminal.put(baggageTrain, [50.6, -8.4], 200);
  terminal.put(floodlight, [32, -9], 240);
  terminal.put(floodlight, [54, -5], 150);
  terminal.put(suitcases, [33.6, -8], 200);
}

/** What stands on the wide concrete. */
function around(terminal: Frame): void {
  terminal.mark('yellow', [-10, -27, 60, -27], 0.24);
  for (let x = -6; x < 58; x += 4) terminal.put(taxiLight, [x, -25]);
  terminal.put(windsock, [28.6, -10.6], 20);
  terminal.put(baggageTrain, [28, -17], 170);
  terminal.put(lorry, [-4.4, -15], 20);
  terminal.putAll(lamp, [-2.8, -11.6, 27, -12.4], 200);
  terminal.putAll(suitcases, [4.6, -13.4, 16.4, -14.2, 22.6, -12.4], 220);
  terminal.putAll(cone, [7, -15, 7, -17, 19, -16, 20.4, -17.6, 34, -14, 35.4, -15.4]);
}

/** A series of world bosses, side by side. */
const series = (first: number) => (m: MapDraft) => {
  const terminal = new Frame(m, corner, turn);
  m.point(BORN_P_ID, seenBy(terminal.cell([12, -9]))(0, -7), 48);
  for (const [i, place] of placesOf(posts).entries()) {
    m.point(first + i * 3, terminal.cell(place), 228);
  }
};

/** The apron: a terminal whose gates stay shut, and the queue that still waits for them. */
export default map({
  id: 404302,
  scene: 'apron',
  name: '停机坪',
  size,
  air: {
    ambient: '#6f7fa8',
    sun: '#ffc493',
    direction: [-0.2, -0.56, 0.8],
    horizon: '#8d7f86',
    fogFrom: 24,
    fogOver: 30,
  },
  camera,
  draw(m) {
    const dice = new Dice(7);
    const terminal = new Frame(m, corner, turn);
    m.floor([-14, -14, size[0] + 28, size[1] + 28], 'dust');
    m.floor([2, 2, size[0] - 4, size[1] - 4], 'slabs');
    gates(terminal, dice);
    lastFlight(m, terminal, dice);
    around(terminal);
    bossGround(m, terminal.cell(field));
    m.put(carWreck, [60, 16], 70);
    const wild = [rocks, deadTree, ruin, rubble, rocks];
    m.scatter(wild, [-13, -13, 15, 90], 24);
    m.scatter(wild, [2, 62, 86, 15], 24);
    m.scatter([rocks, bush, rubble], [2, -13, 86, 14], 24);
    m.scatter([rocks, bush, rubble], [73, 2, 14, 60], 18);
    m.scatter([tuft, pebbles], [0, 0, ...size], 60);
  },
  others: {
    402116: (m) =>
      patrol(m, [
        [36, 10],
        [53, 10],
        [53, 23],
        [66, 23],
      ]),
    404311: series(710001),
    404312: series(710002),
    404313: series(710003),
  },
});
