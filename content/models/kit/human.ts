import type { Solid } from '../../kit/solids';
import { addModel, type HelpPoint, type ModelKind } from './Model';
import type { Clip } from './moves/Clip';
import type { Colors, Part, Wearer } from './parts/Wearer';
import { type HumanMeasures, humanBody, humanRig } from './rigs/human';

export interface Human {
  readonly body: HumanMeasures;
  readonly colors: Colors;
  readonly wear: readonly Part[];
  readonly clips: Readonly<Record<string, Clip>>;
}

/** Anybody who walks upright. */
export function human(kind: ModelKind, name: string, { body: measures, colors, wear, clips }: Human): void {
  const body = humanBody(measures);
  const wearer: Wearer = { body, colors, thick: body.build * (body.height / 1.72) };
  const solids: readonly Solid[] = wear.map((part) => part(wearer));
  const points: Record<string, HelpPoint> = {};
  addModel({ name, kind, rig: humanRig(body), solids, points, clips, shadow: 0.4 });
}
