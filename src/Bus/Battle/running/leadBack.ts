import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { noReason } from '../../NetModule';

/** A fight can't be had: leads the player back from its map, unless he has gone elsewhere himself. */
export function leadBack(mapId: number): void {
  if (m.ecsCtrl.curMapId !== mapId) return;
  refuse(noReason);
  void m.main_m.showMainScene();
}
