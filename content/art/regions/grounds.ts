import { crownsOf, rowsOf, stroke, through } from '../kit/fromAbove';
import { arc } from '../kit/light';
import { circle, rect } from '../kit/shapes';
import type { Point } from '../kit/silhouette';
import type { Ground } from './Ground';

const near = ([x, y]: Point, dx: number, dy: number): Point => [x + dx, y + dy];
const dent = (at: Point, rx: number, ry: number, fill = '#000', opacity = 1) =>
  `<ellipse cx="${at[0]}" cy="${at[1]}" rx="${rx}" ry="${ry}" fill="${fill}" fill-opacity="${opacity}"/>`;

const rust = ['#8a4a2c', '#6b3a28', '#4d5a62', '#7d6a4a', '#3f4a52'];
const roofs = ['#6a6762', '#7d766a', '#565a5e', '#8a6e58', '#4a4e54'];
const leaves = ['#3f5a34', '#4c6a3a', '#2f4a32', '#5c6a38'];
const metal = ['#8d9aa6', '#6f7d8a', '#566471', '#a8a294'];

/** The regions of the road, in its order. */
export const grounds: readonly Ground[] = [
  {
    grain: 0.0036,
    colors: ['#20211f', '#3a2c20', '#5f3f29', '#87603f', '#b48a5e'],
    signs: ['jeep', 'magnet', 'furnace'],
    things: ({ places: [cars, crane, works] }) =>
      rowsOf({
        seed: 1,
        at: cars,
        reach: [330, 260],
        size: [26, 13],
        gap: 0.55,
        turn: 18,
        askew: 14,
        colors: rust,
      }) +
      rowsOf({
        seed: 2,
        at: crane,
        reach: [300, 280],
        size: [24, 12],
        gap: 0.4,
        turn: -32,
        askew: 24,
        colors: rust,
      }) +
      rowsOf({
        seed: 3,
        at: works,
        reach: [230, 260],
        size: [92, 54],
        gap: 0.3,
        turn: 8,
        height: 13,
        colors: roofs,
      }),
  },
  {
    grain: 0.0026,
    relief: 0.6,
    colors: ['#1f272d', '#363a3c', '#4f4c48', '#6b6258', '#8f8270'],
    signs: ['traffic-lights-red', 'bus-stop', 'shop'],
    things: ({ places }) =>
      places
        .map((at, i) =>
          rowsOf({
            seed: 20 + i,
            at,
            reach: [430, 470],
            size: [58, 44],
            gap: 0.32,
            turn: [9, -14, 22][i] ?? 0,
            height: 15,
            colors: roofs,
          }),
        )
        .join(''),
  },
  {
    grain: 0.003,
    relief: 0.7,
    colors: ['#b5aa93', '#9c8f76', '#7c6a50', '#6a553d', '#8e7450'],
    signs: ['boat-fishing', 'cargo-crane', 'cargo-ship'],
    shaping: ({ places: [salt, , ship] }) =>
      dent(near(salt, 60, 330), 520, 300) + dent(near(ship, 60, 260), 330, 240, '#000', 0.8),
    things: ({ places: [salt, cranes, ship] }) =>
      rowsOf({
        seed: 31,
        at: cranes,
        reach: [330, 300],
        size: [46, 16],
        gap: 0.25,
        turn: 4,
        height: 9,
        colors: ['#8a3f2c', '#2f5a6a', '#7d7a4a', '#6b6a66'],
      }) +
      crownsOf({
        seed: 32,
        at: near(salt, 60, 300),
        reach: [430, 230],
        size: 7,
        count: 240,
        colors: ['#d8cfb8', '#a59a82'],
      }) +
      rowsOf({
        seed: 33,
        at: near(ship, 0, 220),
        reach: [190, 110],
        size: [88, 26],
        gap: 0.8,
        turn: 36,
        askew: 40,
        height: 8,
        colors: rust,
      }),
  },
  {
    grain: 0.0019,
    relief: 0.55,
    colors: ['#23302f', '#41452f', '#615c37', '#857643', '#a89459'],
    signs: ['tower-fall', 'power-generator', 'lightning-tree'],
    things: ({ places: [, station, mines] }) => {
      // pylons whose wires are cut in the middle
      const line = (y: number) => {
        const pylons = Array.from({ length: 9 }, (_, i): Point => [20 + i * 215, y + Math.sin(i * 0.9) * 46]);
        const wires = [pylons.slice(0, 5), pylons.slice(5)].map((part) => `M${part.join('L')}`).join('');
        return (
          stroke(wires, 2.5, '#0b0f14', 0.75) +
          pylons.map(([x, top]) => rect(x - 8, Math.round(top) - 8, 16, 16, '#aeb9c2', 2)).join('')
        );
      };
      return (
        line(470) +
        line(1290) +
        rowsOf({
          seed: 41,
          at: station,
          reach: [210, 190],
          size: [34, 34],
          gap: 0.5,
          turn: 12,
          height: 10,
          colors: metal,
        }) +
        crownsOf({
          seed: 42,
          at: mines,
          reach: [360, 340],
          size: 9,
          count: 130,
          colors: ['#2a2620', '#3b3328'],
        }) +
        crownsOf({
          seed: 43,
          at: [860, 860],
          reach: [900, 800],
          size: 8,
          count: 260,
          colors: ['#5c6136', '#4a5230'],
        })
      );
    },
  },
  {
    grain: 0.0034,
    colors: ['#182a2a', '#223a2c', '#324c32', '#4a6038', '#6d7a48'],
    signs: ['greenhouse', 'forest-camp', 'mushrooms-cluster'],
    things: ({ places: [nursery, , valley] }) =>
      crownsOf({ seed: 51, at: [860, 830], reach: [980, 900], size: 22, count: 1500, colors: leaves }) +
      rowsOf({
        seed: 52,
        at: nursery,
        reach: [200, 150],
        size: [70, 20],
        gap: 0.5,
        turn: -8,
        colors: ['#a9c4b8', '#7d9a8c'],
      }) +
      crownsOf({
        seed: 53,
        at: valley,
        reach: [330, 420],
        size: 17,
        count: 300,
        colors: ['#8a3a35', '#6b2f33', '#a5543c'],
      }),
  },
  {
    grain: 0.0042,
    relief: 1.2,
    colors: ['#161a2a', '#2a2a3c', '#463f4c', '#6e5d5c', '#a08a78'],
    signs: ['crystal-cluster', 'earth-crack', 'meteor-impact'],
    shaping: ({ places: [, rift, pit] }) =>
      dent(near(pit, 30, 40), 430, 430, '#fff', 0.75) +
      dent(near(pit, 30, 40), 300, 300) +
      stroke(
        through([near(rift, -190, -700), near(rift, 40, -260), near(rift, -60, 240), near(rift, 120, 800)]),
        90,
        '#000',
        0.9,
      ),
    things: ({ places: [slope, , pit] }) =>
      crownsOf({
        seed: 61,
        at: near(pit, 30, 40),
        reach: [300, 300],
        size: 12,
        count: 220,
        colors: ['#4cc3e8', '#8a6cd0', '#2f6a8a'],
      }) +
      crownsOf({
        seed: 62,
        at: slope,
        reach: [380, 380],
        size: 9,
        count: 190,
        colors: ['#4cc3e8', '#5d4a86', '#6e5d5c'],
      }),
  },
  {
    grain: 0.003,
    colors: ['#1c3a4a', '#34423c', '#5a5440', '#7f7050', '#a99468'],
    signs: ['barrier', 'police-car', 'tall-bridge'],
    shaping: ({ route }) =>
      `<rect x="470" y="-50" width="830" height="1800" fill="#000"/>${stroke(through(route.slice(0, 2)), 120, '#fff', 0.3)}`,
    things: ({ route, places: [toll, cars] }) => {
      const bridge = through(route.slice(1, 9));
      return (
        stroke(bridge, 66, '#05080c', 0.45, 'transform="translate(16,20)"') +
        stroke(bridge, 62, '#8d8a80') +
        stroke(bridge, 52, '#4d4c4a') +
        stroke(bridge, 3, '#d9c48c', 0.8, 'stroke-dasharray="16 18"') +
        route
          .slice(2, 8)
          .map(([x, y]) => rect(x - 40, y - 10, 80, 20, '#a39f92', 3))
          .join('') +
        rowsOf({
          seed: 71,
          at: toll,
          reach: [150, 190],
          size: [50, 26],
          gap: 0.7,
          turn: 8,
          height: 9,
          colors: roofs,
        }) +
        rowsOf({
          seed: 72,
          at: near(cars, 0, 0),
          reach: [40, 40],
          size: [22, 11],
          gap: 0.4,
          turn: 30,
          askew: 20,
          colors: rust,
        })
      );
    },
  },
  {
    grain: 0.0034,
    colors: ['#10151c', '#2b2d33', '#4c4540', '#75634f', '#a28a68'],
    signs: ['hole-ladder', 'elevator', 'school-bag'],
    shaping: () =>
      [620, 500, 390, 280, 170]
        .map((reach, i) => dent([900, 850], reach, reach * 0.94, i ? '#000' : '#fff', i ? 0.34 : 0.7))
        .join(''),
    things: () =>
      [560, 450, 340, 230]
        .map((reach, i) => {
          const lamps = Array.from({ length: 26 - i * 5 }, (_, k) => {
            const angle = (k * 360) / (26 - i * 5) + i * 9;
            return arc(900, 850, [reach - 15, reach + 15], [angle, angle + 7], k % 4 ? '#8a8378' : '#ffcf85');
          });
          return (
            circle(900, 850, reach + 22, { line: '#05080c', lineWidth: 8, opacity: 0.45 }) + lamps.join('')
          );
        })
        .join(''),
  },
  {
    grain: 0.0022,
    relief: 0.6,
    colors: ['#33434f', '#5a6a73', '#7f8b8e', '#a3aaa6', '#c9c9bf'],
    signs: ['clock-tower', 'brick-wall', 'old-microphone'],
    things: ({ places: [street, wall, studio] }) =>
      rowsOf({
        seed: 91,
        at: street,
        reach: [320, 300],
        size: [44, 34],
        gap: 0.7,
        turn: -12,
        height: 11,
        colors: ['#5a4a46', '#6b5a50', '#46505a'],
      }) +
      stroke(
        through([near(wall, -60, -800), near(wall, 60, -250), near(wall, -40, 250), near(wall, 70, 800)]),
        26,
        '#05080c',
        0.4,
        'transform="translate(9,12)"',
      ) +
      stroke(
        through([near(wall, -60, -800), near(wall, 60, -250), near(wall, -40, 250), near(wall, 70, 800)]),
        22,
        '#69757d',
      ) +
      rowsOf({
        seed: 92,
        at: studio,
        reach: [220, 230],
        size: [66, 50],
        gap: 0.6,
        turn: 16,
        height: 12,
        colors: ['#46505a', '#3b454f'],
      }) +
      crownsOf({
        seed: 93,
        at: [860, 830],
        reach: [980, 900],
        size: 11,
        count: 330,
        colors: ['#54665f', '#465853'],
      }),
  },
  {
    grain: 0.0038,
    relief: 1.25,
    colors: ['#1d3b42', '#3b4036', '#5f5640', '#86704e', '#b79c70'],
    signs: ['footprint', 'mechanical-arm', 'burning-eye'],
    shaping: ({ route }) =>
      `<rect x="-50" y="-50" width="1850" height="380" fill="#fff" fill-opacity="0.4"/><rect x="-50" y="1350" width="1850" height="400" fill="#fff" fill-opacity="0.4"/>` +
      stroke(through(route), 260, '#000', 0.22) +
      [0, 1, 2, 3].map((i) => dent([250 + i * 290, i % 2 ? 1210 : 560], 132, 78)).join(''),
    things: ({ places: [, slope] }) =>
      crownsOf({ seed: 101, at: [860, 200], reach: [900, 230], size: 13, count: 260, colors: leaves }) +
      crownsOf({ seed: 102, at: [860, 1500], reach: [900, 200], size: 13, count: 260, colors: leaves }) +
      rowsOf({
        seed: 103,
        at: near(slope, 0, 250),
        reach: [250, 110],
        size: [96, 44],
        gap: 0.12,
        turn: 24,
        askew: 5,
        height: 16,
        colors: metal,
      }),
  },
  {
    grain: 0.0036,
    colors: ['#171d26', '#2f3036', '#4d4644', '#706058', '#99836f'],
    signs: ['cargo-crate', 'car-seat', 'big-gear'],
    shaping: () =>
      circle(880, 1010, 720, { line: '#000000', lineWidth: 150, opacity: 0.6 }) +
      dent([880, 1010], 150, 150, '#fff', 0.6),
    things: () => {
      const ring = Array.from({ length: 44 }, (_, i) => i).filter((i) => i % 11 !== 3 && i % 17 !== 8);
      const segment = (shift: number, color?: string) =>
        ring
          .map((i) =>
            arc(
              880 + shift,
              1010 + shift,
              [590, 690 - (i % 5) * 6],
              [i * 8.18, i * 8.18 + 7.2],
              color ?? metal[i % 4] ?? '#8d9aa6',
              color ? 0.5 : 1,
            ),
          )
          .join('');
      const spokes = [20, 95, 160, 235, 310].map((angle) =>
        stroke(
          'M0,-90V-585',
          24,
          '#6f7d8a',
          1,
          `transform="translate(880,1010) rotate(${angle})" stroke-dasharray="150 14"`,
        ),
      );
      return (
        segment(16, '#05080c') +
        spokes.join('') +
        segment(0) +
        circle(880, 1010, 110, { fill: '#566471', line: '#a8b4be', lineWidth: 10 }) +
        circle(880, 1010, 52, { fill: '#1b232c', line: '#4cc3e8', lineWidth: 5 })
      );
    },
  },
  {
    grain: 0.0021,
    relief: 0.45,
    colors: ['#1c2630', '#2f3a42', '#454d50', '#5f625c', '#807c6c'],
    signs: ['airplane-departure', 'control-tower', 'office-chair'],
    things: ({ places: [hall, , chair] }) => {
      const runway = (path: string) =>
        stroke(path, 120, '#1a2027', 0.95) +
        stroke(path, 4, '#e8e2cf', 0.75, 'stroke-dasharray="44 34"') +
        stroke(path, 112, '#e8e2cf', 0.05);
      return (
        runway('M-60,1420L1800,1180') +
        runway('M-60,330L1800,560') +
        runway('M420,300L1080,1340') +
        rowsOf({
          seed: 121,
          at: near(hall, -20, 0),
          reach: [300, 270],
          size: [120, 46],
          gap: 0.35,
          turn: 7,
          height: 14,
          colors: metal,
        }) +
        rowsOf({
          seed: 122,
          at: chair,
          reach: [260, 260],
          size: [70, 70],
          gap: 0.5,
          turn: 7,
          height: 18,
          colors: roofs,
        }) +
        Array.from({ length: 26 }, (_, i) =>
          circle(40 + i * 66, 1345 - i * 8.5, 6, { fill: '#ffcf85' }),
        ).join('')
      );
    },
  },
  {
    grain: 0.0028,
    colors: ['#1f5a66', '#3d7a78', '#a3966a', '#7d8a52', '#a8a468'],
    signs: ['airplane-arrival', 'sound-waves', 'open-gate'],
    shaping: ({ route, places: [, bay] }) =>
      dent([300, 250], 620, 420) +
      dent(near(bay, 0, 620), 420, 360) +
      stroke(through(route), 230, '#fff', 0.35),
    things: ({ places: [strip, , gate] }) =>
      stroke(through([near(strip, -330, 250), near(strip, 330, 190)]), 74, '#3f4648', 0.85) +
      stroke(
        through([near(strip, -330, 250), near(strip, 330, 190)]),
        4,
        '#fff4d8',
        0.8,
        'stroke-dasharray="30 24"',
      ) +
      crownsOf({
        seed: 131,
        at: [1100, 800],
        reach: [620, 700],
        size: 14,
        count: 330,
        colors: ['#5c7d3e', '#7d8a4a', '#4a6a3c'],
      }) +
      rowsOf({
        seed: 132,
        at: gate,
        reach: [220, 200],
        size: [60, 34],
        gap: 0.6,
        turn: -14,
        height: 11,
        colors: ['#d9d2bc', '#b5a98c', '#8a9aa0'],
      }),
  },
];
