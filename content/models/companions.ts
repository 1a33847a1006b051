import { beast } from './kit/beast';
import { addModel } from './kit/Model';
import { hovering } from './kit/moves/hover';
import { spinning, twinShots } from './kit/moves/volley';
import { beastLegs, lean } from './kit/parts/beast';
import { gunship } from './kit/parts/gunship';
import { antennaTail, sensorHead } from './kit/parts/hounds';
import type { Colors } from './kit/parts/Wearer';
import { pointsOf } from './kit/points';
import { floaterRig, stillRig } from './kit/rigs/simple';

const machine: Colors = {
  main: 'white',
  second: 'steelDark',
  trim: 'amber',
  glow: 'glowCyan',
  skin: 'steel',
  hair: 'ink',
};

addModel({
  name: 'UAV_prefab',
  kind: 'companion',
  rig: floaterRig(1.1, 1.22, ['pod', 'fan']),
  solids: gunship(machine, 1),
  points: { ...pointsOf(1.6, 1.1, 0.5), gun: { at: [0, -0.34, 0.55], bone: 'body' } },
  clips: spinning({ ...hovering(), ...twinShots() }, ['fan_L', 'fan_R']),
  shadow: 0.4,
});

/** A machine that keeps its master company. */
beast('companion', 'scout_hound', {
  body: { height: 0.5, length: 0.46, build: 0.74, head: 0.28 },
  colors: machine,
  parts: [lean, beastLegs, sensorHead, antennaTail],
});

/** Marks whoever the camera follows. */
addModel({
  name: 'shadow',
  kind: 'item',
  rig: stillRig,
  solids: [],
  points: {},
  clips: {},
  shadow: 0.9,
  darkness: 0.55,
});
