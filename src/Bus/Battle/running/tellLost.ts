import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { noReason } from '../../NetModule';

/** A fight can't be had: tells the player, unless he has gone elsewhere himself. True when he is still there. */
export function tellLost(mapId: number): boolean {
  const isThere = m.ecsCtrl.curMapId === mapId;
  if (isThere) refuse(noReason);
  return isThere;
}
