import { dusk } from './kit/air';
import { duels, lane, laneSize, stretch } from './kit/lane';
import { map } from './kit/MapSource';
import { barrels, crates, fireBarrel, oldBarrels } from './kit/things/clutter';
import { barrier, rubble, ruin } from './kit/things/defences';
import { chimney, furnace, ingots, ladle, pipeRack } from './kit/things/foundry';
import { floodlight, generator, lamp, tank } from './kit/things/machines';
import { pebbles, tuft } from './kit/things/nature';
import { scrapHeap } from './kit/things/scrap';
import { container } from './kit/things/works';

/** The old works: furnaces that somebody has lit again. */
export default map({
  id: 403105,
  scene: 'foundry',
  name: '旧城熔炉',
  size: laneSize,
  air: { ...dusk({ fogFrom: 20, fogOver: 24 }), ambient: '#5d6078', horizon: '#8a5a44' },
  camera: { position: [-5, 13, -12] },
  draw(m) {
    lane(m, {
      ground: 'gravel',
      patches: ['plates', 'slabs', 'plates', 'asphalt'],
      roads: [],
      landmarks: [furnace, furnace, furnace, furnace],
      far: [
        pipeRack,
        chimney,
        ladle,
        tank,
        container('rust', 'rustDark', 'yellow'),
        scrapHeap,
        ruin,
        generator,
      ],
      near: [ingots, barrels, barrier, rubble, oldBarrels, crates, fireBarrel],
      small: [pebbles, pebbles, tuft],
      lamp,
    });
    m.putAll(floodlight, [16.4, 14, 16.4, 50], 90);
    duels(m);
  },
  others: { 402112: stretch },
});
