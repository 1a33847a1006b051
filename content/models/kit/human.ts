import type { Point, Solid } from '../../kit/solids';
import { addModel, type HelpPoint, type ModelKind } from './Model';
import { answering } from './moves/answering';
import { seated } from './moves/seated';
import type { Moves } from './moves/upright';
import { paceOf } from './paceOf';
import type { Colors, Part, Wearer } from './parts/Wearer';
import { pointsOf } from './points';
import type { Extra } from './rigs/hanging';
import { type Grip, type HumanMeasures, humanBody, humanRig } from './rigs/human';

export interface Human {
  readonly body: HumanMeasures;
  readonly colors: Colors;
  readonly wear: readonly Part[];
  readonly moves: Moves;
  /** Where shots leave the weapon, seen from the right hand; its fist when absent. */
  readonly muzzle?: Point;
  readonly grip?: Grip;
  /** Talks without lifting a hand: both carry something large. */
  readonly laden?: true;
  /** What hangs on it or flies beside it. */
  readonly extras?: readonly Extra[];
}

/** Anybody who walks upright. */
export function human(kind: ModelKind, name: string, look: Human): void {
  const { body: measures, colors, wear, moves, muzzle = [0, -0.12, 0.02], grip, laden, extras = [] } = look;
  const body = humanBody(measures);
  const wearer: Wearer = { body, colors, thick: body.build * (body.height / 1.72) };
  const solids: readonly Solid[] = wear.map((part) => part(wearer));
  const rig = humanRig(body, grip);
  const clips = moves(body, paceOf(name));
  addModel({
    name,
    kind,
    rig: { ...rig, bones: [...rig.bones, ...extras.flatMap((extra) => extra(body))] },
    solids,
    points: {
      ...pointsOf(body.height, body.hips + body.belly, 0.2 * body.build),
      gun: gunAt(muzzle),
      arrow: gunAt(muzzle),
    },
    clips: {
      ...clips,
      ...(kind === 'hero' && clips.freeidle && answering(clips.freeidle, laden)),
      ...(kind === 'hero' && clips.rideidle && seated(clips.rideidle)),
    },
    shadow: Math.max(0.4, body.shoulders * 0.85),
  });
}

const gunAt = (at: Point): HelpPoint => ({ at, bone: 'hand_R' });
