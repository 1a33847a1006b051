import { dusk } from './kit/air';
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
import {
  barrels,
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
import { carWreck, gunship, lorry } from './kit/things/vehicles';

const redBox = container('red', 'redDark');
const blueBox = container('blue', 'steelDark');
const greenBox = container('olive', 'oliveDark', 'yellow');
const hall = barracks();
const ship = gunship('oliveDark', 'steelDark', 'amber');

/** The outpost: a landing pad between the ruins of a junction, with everything that a garrison needs around it. */
export default map({
  id: 401001,
  scene: 'outpost',
  name: '黎明前哨',
  size: [60, 60],
  air: dusk({ fogFrom: 24, fogOver: 34 }),
  camera: { position: [-12.9, 14.25, -11.6] },
  draw(m) {
    m.floor([0, 0, 60, 60], 'dust');

    // landing pad, in view from where the player enters
    m.terrace([23, 25, 12, 12], 0.4, 'plates').stairs('x+', 4).stairs('y-', 4);
    m.put(ship, [29, 31], 135);

    m.point(45150, [40, 22]);
    m.put(commandPost, [22, 44], 180);
    m.point(44101, [24, 39], 180);
    m.put(workshop, [12, 30], 270);
    m.point(44102, [16, 30], 270);
    m.put(tent('bone', 'canvas', true), [42, 40], 90);
    m.point(44103, [38, 40], 90);
    m.point(44104, [44, 30], 90);
    m.point(44106, [30, 18], 0);
    m.point(44107, [20, 20], 270);
    m.point(44108, [34, 46], 180);
    m.point(44109, [48, 20], 0);
    m.scatter([tuft, pebbles, bush], [0, 0, 60, 60], 200);
    void [
      barrels,
      cans,
      crates,
      crateTower,
      fireBarrel,
      oldBarrels,
      supplies,
      tyres,
      shed,
      stall,
      watchtower,
    ];
    void [
      barrier,
      hedgehog,
      rubble,
      ruin,
      sandbags,
      wallPieces,
      floodlight,
      generator,
      geneTank,
      lamp,
      radioMast,
    ];
    void [solarPanels, tank, boulder, deadTree, rocks, carWreck, lorry, redBox, blueBox, greenBox, hall];
  },
});
