import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { RoleInfo } from '../Comps/ShownInfo';

/** A figure was tapped: its id, and who it is. */
export type Clicked = readonly [number, RoleInfo];

export const onClickPlayer = new Signal<Clicked>('onClickPlayer');
export const onClickNPC = new Signal<Clicked>('onClickNPC');
