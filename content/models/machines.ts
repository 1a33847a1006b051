import type { Solid } from '../kit/solids';
import { addModel, type ModelKind } from './kit/Model';
import { hunting } from './kit/moves/hover';
import { sentry } from './kit/parts/sentry';
import { brushes, forks, torch, wands } from './kit/parts/tools';
import type { Colors } from './kit/parts/Wearer';
import { pointsOf } from './kit/points';
import { floaterRig } from './kit/rigs/simple';

interface Machine {
  /** Height of its middle, and how wide it is. */
  readonly height: number;
  readonly size: number;
  readonly colors: Colors;
  readonly tool?: (colors: Colors, size: number) => Solid;
}

/** An old machine that was switched on again. */
function machine(kind: ModelKind, name: string, { height, size, colors, tool }: Machine): void {
  const pod = { at: [0, -size / 8, size * 0.62] } as const;
  addModel({
    name,
    kind,
    rig: floaterRig(height, size),
    solids: [...sentry(colors, size), ...(tool ? [tool(colors, size)] : [])],
    points: {
      ...pointsOf(height + size * 0.7, height, size / 2),
      gun: { ...pod, bone: 'pod_R' },
      arrow: { ...pod, bone: 'pod_L' },
    },
    clips: hunting(height),
    shadow: size * 0.62,
  });
}

const iron = { second: 'ink', skin: 'steel', hair: 'ink' } as const;

machine('monster', 'sentry', {
  height: 1.25,
  size: 0.8,
  colors: { ...iron, main: 'iron', trim: 'rust', glow: 'glowGreen' },
});
machine('monster', 'sweeper', {
  height: 0.66,
  size: 0.78,
  colors: { ...iron, main: 'green', trim: 'khaki', glow: 'glowAmber' },
  tool: brushes,
});
machine('monster', 'loader', {
  height: 0.95,
  size: 1.1,
  colors: { ...iron, main: 'yellow', trim: 'steelLight', glow: 'glowRed' },
  tool: forks,
});
machine('monster', 'welder', {
  height: 1.1,
  size: 0.7,
  colors: { ...iron, main: 'rust', trim: 'steel', glow: 'glowCyan' },
  tool: torch,
});
machine('boss', 'marshaller', {
  height: 2,
  size: 2,
  colors: { ...iron, main: 'white', trim: 'amber', glow: 'glowAmber' },
  tool: wands,
});
