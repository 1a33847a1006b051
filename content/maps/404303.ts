import { BORN_P_ID } from '#src/Bus/MapModule/pointIds';
import { bossGround, camera, seenBy } from './kit/bossGround';
import { Frame } from './kit/Frame';
import { type Line, type MapDraft, type Place, placesOf } from './kit/MapDraft';
import { map } from './kit/MapSource';
import { patrol } from './kit/patrol';
import { crates } from './kit/things/clutter';
import { boulder, bush, pebbles, rocks, tuft } from './kit/things/nature';
import {
  brokenPipe,
  caps,
  eyeFlower,
  giantFern,
  greenhouse,
  guardChair,
  oldCamera,
  photoCorner,
  plantBed,
  pool,
  ringCells,
  ringCore,
  ringPiece,
  ringTree,
  seatRow,
  wateringCans,
} from './kit/things/ringGarden';

const size = [70, 70] as const;

/** The garden has axes of its own: what one comes to see lies away from the camera. */
const middle: Place = [35, 35];
const turn = 42;

/** Where the beds are, where the water is, where pictures are taken, and what keeps it all alive. */
const beds: Place = [-11, 9];
const water: Place = [11, 9];
const pictures: Place = [-11, -15];
const heart: Place = [14, -17];
/** Bosses of a trade stand in a row, lowest first, seen from the middle of their place. */
const row: Line = [-5.4, 0, -1.8, -0.6, 1.8, -0.6, 5.4, 0];

const amberFlower = eyeFlower('red');
const paleFlower = eyeFlower('violet', 'glowGreen', '#9fe04a');

/** A piece of the Ring behind a place. */
function hull(m: MapDraft, garden: Frame, [x, y]: Place): void {
  const center: Place = [x, y - 4];
  garden.put(ringPiece, center, 180);
  for (const [right, away] of ringCells) {
    const [column, row] = garden.at([center[0] + right, center[1] + away]);
    m.close([column - 1.6, row - 1.6, 3.2, 3.2]);
  }
}

function gardener(garden: Frame, [x, y]: Place): void {
  garden.put(plantBed('red'), [x - 3.7, y + 3.4], 176);
  garden.put(plantBed('glowGreen'), [x, y + 4], 180);
  garden.put(plantBed('violet'), [x + 3.7, y + 3.4], 185);
  garden.put(wateringCans, [x + 1.9, y + 2.6], 200);
  garden.putAll(amberFlower, [x - 6.6, y + 3.2, x + 1.9, y + 6.2], 190);
  garden.putAll(giantFern, [x - 2.4, y + 6.6, x + 5.6, y + 5.4, x - 8, y + 1], 30);
  garden.put(crates, [x + 7.6, y + 1.6], 200);
}

function lifeguard(garden: Frame, [x, y]: Place): void {
  garden.put(pool, [x - 0.8, y + 4.4], 180);
  garden.put(guardChair, [x + 4, y + 4.6], 205);
  garden.put(seatRow, [x - 5.4, y + 3.6], 150);
  garden.putAll(giantFern, [x + 7.2, y + 2.4, x - 7.6, y + 1.8], 60);
  garden.put(paleFlower, [x + 6.2, y + 4.6], 200);
}

function photographer(garden: Frame, [x, y]: Place): void {
  garden.put(photoCorner, [x - 2.6, y + 4.8], 176);
  garden.put(oldCamera, [x - 0.2, y + 2.6], 28);
  garden.put(photoCorner, [x + 4, y + 5], 188);
  garden.putAll(ringTree, [x - 6.8, y + 4, x + 0.8, y + 7.6], 170);
  garden.putAll(giantFern, [x - 3.6, y + 7.6, x - 9, y + 1], 70);
}

/** What the piece was built around. Roots have carried its light into the ground. */
function core(m: MapDraft, garden: Frame, [x, y]: Place): void {
  garden.put(ringCore, [x - 1.4, y + 6.4], 180);
  for (const [angle, length] of [
    [-88, 15],
    [-60, 11],
    [-118, 12],
    [-30, 9],
    [-150, 9],
  ] as const) {
    const root = [0, 1, 2, 3, 4, 5].flatMap((i) => {
      const way = ((angle + (i % 2) * 12) * Math.PI) / 180;
      const far = 2 + (length * i) / 5;
      return [x - 1.4 + Math.cos(way) * far, y + 6.4 + Math.sin(way) * far];
    });
    m.crack('glowGreen', garden.line(root), 0.42);
  }
  garden.putAll(caps, [x + 3.4, y + 6, x - 7, y + 4.4], 200);
  garden.putAll(giantFern, [x + 5.8, y + 4.6, x - 5, y + 6.8, x + 8, y], 10);
  garden.put(paleFlower, [x + 7, y + 2.6], 200);
}

/** The radiation jungle: a garden that has grown over a piece of the Ring, and is well looked after. */
export default map({
  id: 404303,
  scene: 'ring_garden',
  name: '环骸花园',
  size,
  air: {
    ambient: '#5f8078',
    sun: '#ffdc9c',
    direction: [-0.03, -0.6, 0.78],
    horizon: '#6f8060',
    fogFrom: 20,
    fogOver: 26,
  },
  camera,
  draw(m) {
    const garden = new Frame(m, middle, turn);
    m.floor([-14, -14, size[0] + 28, size[1] + 28], 'grass');
    const [bedsX, bedsY] = garden.cell(beds);
    m.floor([bedsX - 8, bedsY - 2, 12, 10], 'mud');
    const [waterX, waterY] = garden.cell(water);
    m.floor([waterX - 8, waterY - 4, 12, 12], 'slabs');
    const [heartX, heartY] = garden.cell(heart);
    m.floor([heartX - 10, heartY - 6, 16, 16], 'mud');
    for (const place of [beds, water, heart]) hull(m, garden, place);
    gardener(garden, beds);
    lifeguard(garden, water);
    photographer(garden, pictures);
    core(m, garden, heart);
    garden.put(greenhouse, [0, 9], 190);
    garden.putAll(giantFern, [-4.6, 3, 5, 2.2, 3.4, 10.6], 40);
    garden.put(amberFlower, [3.3, 5], 195);
    garden.put(paleFlower, [-3.4, 5.6], 170);
    garden.put(caps, [-3, 8.6], 200);
    garden.put(brokenPipe, [-21, -5], 130);
    garden.putAll(ringTree, [0.6, 15, -22, 6, 22.6, 6], 20);
    bossGround(m, garden.cell(heart));

    // paths
    garden.mark('dustLight', [0, 1, -6, 4, -11, 5.4], 1.1);
    garden.mark('dustLight', [0, 1, 6, 4, 11, 5.4], 1.1);
    garden.mark('dustLight', [0, 1, -2, -8, -7, -17], 1.1);

    // tall behind what one looks at, low before it
    const wild = [giantFern, ringTree, boulder, giantFern, amberFlower];
    m.scatter(wild, [-12, 62, 94, 20], 44);
    m.scatter(wild, [-12, 6, 18, 56], 30);
    m.scatter(wild, [8, 44, 40, 18], 12);
    m.scatter([rocks, bush, caps], [-12, -12, 94, 16], 40);
    m.scatter([rocks, bush, caps], [66, 4, 16, 58], 24);
    m.scatter([giantFern, paleFlower, rocks], [4, 4, 62, 58], 16);
    m.scatter([bush, tuft, tuft, pebbles], [0, 0, ...size], 260);
  },
  others: {
    402117: (m) =>
      patrol(m, [
        [42, 12],
        [42, 21],
        [57, 21],
        [57, 29],
      ]),
    404321(m) {
      const garden = new Frame(m, middle, turn);
      m.point(BORN_P_ID, seenBy(garden.cell([0, 8]))(0, -8), 48);
      for (const [trade, [x, y]] of [beds, water, pictures].entries()) {
        for (const [i, [right, away]] of placesOf(row).entries()) {
          m.point(740001 + trade + i * 3, garden.cell([x + right, y + away]), 228);
        }
      }
    },
  },
});
