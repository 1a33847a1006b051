import { UE_Atlas } from './UE_Atlas';
import { UE_Particle } from './UE_Particle';
import { UE_Rotate } from './UE_Rotate';

/** Lets the small effects play; a row's `type` counts their kinds in this order. */
export function addKinds(): void {
  for (const kind of [new UE_Rotate(), new UE_Atlas(), new UE_Particle()]) m.ueMgr.addKind(kind);
}
