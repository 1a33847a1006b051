import { Box, realClock, set, stage } from '#engine';
import { LayerType } from '#src/Const/LayerType';

/** How far from the first tap a second one can lie. */
const reach = 50;

/**
 * Keeps the second half of a double tap from what has just come to lie under the finger; the rest of the screen works
 * at once. `time` is in ms.
 */
export function outlastTap(time = 400): void {
  const { x, y } = stage.pointer;
  const place = { x: x - reach, y: y - reach, width: 2 * reach, height: 2 * reach };
  const shield = set(new Box(), { hit: 'area', ...place });
  m.gLayerMgr.addNodeToLayer(shield, LayerType.EffectLayer);
  realClock.once(time, shield, shield.destroy);
}
