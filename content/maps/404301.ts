import { dusk } from './kit/air';
import { bossGround, camera } from './kit/bossGround';
import { circle, type Line, type Place, placesOf } from './kit/MapDraft';
import { map } from './kit/MapSource';
import { patrol } from './kit/patrol';
import { crystals, fallenStar } from './kit/things/crater';
import { rubble } from './kit/things/defences';
import { boulder, bush, deadTree, pebbles, rocks, tuft } from './kit/things/nature';
import { carWreck, lorry } from './kit/things/vehicles';

/** Where the boss waits, and the star that made it. */
const den: Place = [23, 30];
const star: Place = [17, 36.4];

/** A crack in the ground that runs away from the star. */
const crack = (angle: number, length: number): Line =>
  [0, 1, 2, 3, 4, 5, 6].flatMap((i) => {
    const turn = ((angle + (i % 2) * 13) * Math.PI) / 180;
    const far = 2 + (length * i) / 6;
    return [star[0] + Math.cos(turn) * far, star[1] + Math.sin(turn) * far];
  });

/** The crater: a star came down here, and something woke up. */
export default map({
  id: 404301,
  scene: 'crater',
  name: '陨坑',
  size: [50, 55],
  air: { ...dusk({ fogFrom: 20, fogOver: 26 }), ambient: '#62708a', horizon: '#77705a' },
  camera,
  draw(m) {
    m.floor([-14, -14, 78, 83], 'dust');
    m.floor([4, 8, 42, 40], 'gravel');
    m.floor([10, 20, 24, 24], 'mud');
    m.put(fallenStar, star, 225);
    for (const [angle, length] of [
      [-64, 15],
      [-40, 11],
      [-14, 16],
      [16, 10],
      [48, 9],
      [-100, 10],
      [-140, 8],
    ] as const) {
      m.crack('glowGreen', crack(angle, length));
    }
    m.putAll(crystals, [12.4, 30.4, 22.6, 40.4, 10.6, 24, 29.6, 42.4, 33.4, 35.4, 17.6, 20.4]);

    bossGround(m, den);

    // the rim
    for (const [i, [x, y]] of placesOf(circle([25, 27.5], 21)).entries()) {
      m.put(i % 3 === 0 ? rocks : boulder, [x, y], i * 47, { size: 1 + (i % 4) * 0.14 });
    }
    m.put(carWreck, [40, 36], 30);
    m.put(lorry, [9, 14.6], 250);
    m.put(rubble, [38.6, 13], 10);
    const wild = [rocks, boulder, deadTree, rocks];
    m.scatter(wild, [-13, -13, 15, 80], 20);
    m.scatter(wild, [48, -13, 15, 80], 20);
    m.scatter(wild, [2, -13, 46, 16], 16);
    m.scatter(wild, [2, 52, 46, 16], 16);
    m.scatter([pebbles, tuft, pebbles, bush], [0, 0, 50, 55], 240);
  },
  others: {
    402115: (m) =>
      patrol(m, [
        [24, 20],
        [34, 20],
        [34, 29],
        [24, 29],
      ]),
  },
});
