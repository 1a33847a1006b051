import { Box, type PointerInfo, realClock, set, stage } from '#engine';
import { LayerType } from '#src/Const/LayerType';

/** Time in ms after which a player has noticed what came up without him. */
const surprise = 400;

/**
 * Keeps the second half of a double tap from what has just come to lie under the finger; the rest of the screen works
 * at once. `time` is in ms, `reach` how far from the first tap a second one can lie.
 */
export function outlastTap(time = surprise, reach = 50): void {
  const { x, y } = stage.pointer;
  const place = { x: x - reach, y: y - reach, width: 2 * reach, height: 2 * reach };
  const shield = set(new Box(), { hit: 'area', ...place });
  // what counts for nobody ends no countdown either
  shield.on('down', (press: PointerInfo) => press.stop(), shield);
  m.gLayerMgr.addNodeToLayer(shield, LayerType.UnknowLayer);
  realClock.once(time, shield, shield.destroy);
}

/** For what comes up by itself and goes by a tap: none counts until it has been seen. It begins to show after `delay` ms. */
export const beSeen = (delay = 0): void => outlastTap(delay + surprise, 2000);
