import type { Solid } from '../kit/solids';
import type { coats } from '../tables/kit/armour';
import { addModel } from './kit/Model';
import type { Clip } from './kit/moves/Clip';
import { drifting, lifting, unfolding } from './kit/moves/worn';
import { brokenRing, liftingArms } from './kit/parts/harness';
import type { Colors } from './kit/parts/Wearer';
import { steelWings } from './kit/parts/wings';
import { harnessRig } from './kit/rigs/harness';
import type { Rig } from './kit/rigs/Rig';
import { wingsRig } from './kit/rigs/simple';

const steel = { second: 'steelDark', trim: 'white', glow: 'glowCyan', skin: 'steel', hair: 'ink' } as const;

const paints: Readonly<Record<(typeof coats)[number], Colors>> = {
  steel: { ...steel, main: 'white', trim: 'amber' },
  blue: { ...steel, main: 'blue' },
  violet: { ...steel, main: 'violet' },
  orange: { ...steel, main: 'amber', trim: 'rustDark' },
  red: { ...steel, main: 'red', glow: 'glowAmber' },
  gold: { ...steel, main: 'yellow', glow: 'glowAmber' },
};

/** Worn on the back, in all colours. */
function armour(
  shape: string,
  rig: Rig,
  solid: (colors: Colors) => Solid,
  clips: Record<string, Clip>,
): void {
  for (const [coat, colors] of Object.entries(paints)) {
    addModel({
      name: `${shape}_${coat}`,
      kind: 'item',
      rig,
      solids: [solid(colors)],
      points: {},
      clips,
      shadow: 0,
    });
  }
}

const span = 0.9;
armour('wings', wingsRig(span), (colors) => steelWings(colors, span), unfolding());

const joints = { wing: [0.14, 0.12, -0.1], tip: [0.56, 0.5, -0.2], claw: [0.72, 0.0, 0.16] } as const;
armour('arms', harnessRig(joints), (colors) => liftingArms(colors, joints), lifting());

const middle = [0, 0.34, -0.26] as const;
armour('ring', harnessRig({ wing: middle }), (colors) => brokenRing(colors, middle), drifting());
