import { Box, realClock, set } from '#engine';
import { LayerType } from '#src/Const/LayerType';

/** In ms; a double tap is quicker. */
const time = 400;

/** Keeps the second half of a double tap from what has just come to lie under the finger. */
export function outlastTap(): void {
  const shield = set(new Box(), { hit: 'area' });
  m.gLayerMgr.addNodeToLayer(shield, LayerType.EffectLayer);
  set(shield, { left: 0, right: 0, top: 0, bottom: 0 });
  realClock.once(time, shield, shield.destroy);
}
