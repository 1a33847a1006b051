import { addModel, type ModelKind } from './Model';
import { prowl } from './moves/prowl';
import { paceOf } from './paceOf';
import type { BeastPart } from './parts/beast';
import type { Colors } from './parts/Wearer';
import { pointsOf } from './points';
import { type BeastMeasures, beastBody, beastRig } from './rigs/beast';

export interface Beast {
  readonly body: BeastMeasures;
  readonly colors: Colors;
  readonly parts: readonly BeastPart[];
}

/** Anything on four legs. */
export function beast(kind: ModelKind, name: string, { body: measures, colors, parts }: Beast): void {
  const body = beastBody(measures);
  const { height, length, head } = body;
  const { idle, run, ...fight } = prowl(body, paceOf(name));
  const mouth = { at: [0, 0, head * 0.9], bone: 'skull' } as const;
  addModel({
    name,
    kind,
    rig: beastRig(body),
    solids: parts.map((part) => part(body, colors)),
    points: { ...pointsOf(height + head * 0.9, height * 0.7, length * 0.6), gun: mouth, arrow: mouth },
    clips: { ...(idle && { idle }), ...(run && { run }), ...(kind === 'monster' && fight) },
    shadow: length * 0.7,
  });
}
