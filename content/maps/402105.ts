import { dusk } from './kit/air';
import { lane, laneSize, waves } from './kit/lane';
import { map } from './kit/MapSource';
import { hulk } from './kit/things/camp';
import { barrels, fireBarrel, oldBarrels, tyres } from './kit/things/clutter';
import { barrier, rubble, wallPieces } from './kit/things/defences';
import { toxicPool } from './kit/things/hazards';
import { lamp } from './kit/things/machines';
import { bush, pebbles, rocks, tuft } from './kit/things/nature';
import { carStack, magnetCrane, scrapHeap } from './kit/things/scrap';
import { bus } from './kit/things/town';
import { carWreck, lorry } from './kit/things/vehicles';
import { container, workshop } from './kit/things/works';

const stacks = [
  carStack('rust', 'teal', 'yellow'),
  carStack('blue', 'rust', 'red', 'steel'),
  carStack('olive', 'rust'),
];

/** The scrapyard: wrecks in stacks, a crane above them, and what lives between. */
export default map({
  id: 402105,
  scene: 'scrapyard',
  name: '',
  size: laneSize,
  air: dusk({ fogFrom: 21, fogOver: 28 }),
  camera: { position: [-6.3, 9, -15.6] },
  draw(m) {
    lane(m, {
      ground: 'dust',
      patches: ['slabs', 'gravel', 'slabs', 'mud'],
      roads: [23, 63],
      landmarks: [hulk, bus, workshop, magnetCrane],
      far: [...stacks, ...stacks, scrapHeap, container('rust', 'rustDark', 'bone'), lorry],
      near: [tyres, barrier, rocks, oldBarrels, rubble, barrels, carWreck, fireBarrel, toxicPool],
      small: [pebbles, tuft, bush, pebbles, tuft],
      lamp,
    });
    m.wall(wallPieces, 2, [-12, 94, -12, -14]);
    waves(m, 'green');
  },
});
