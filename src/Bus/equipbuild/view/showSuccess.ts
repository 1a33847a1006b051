import { backOut, Image, realClock, set, stage, tween } from '#engine';
import { LayerType } from '#src/Const/LayerType';

/** In ms: how long the picture rises, and how long it then stays. */
const [rises, stays] = [1000, 800];
/** Where it comes to rest: above the fight power that rises with it. */
const top = 430;

/** Rises over the page when a piece has got its next level. */
export function showSuccess(): void {
  const picture = set(new Image(), {
    skin: 'uiRes/equipbuild/fclip_suit_a.png',
    centerX: 0,
    y: stage.height / 2 + 40,
    alpha: 0,
    touchable: false,
  });
  m.gLayerMgr.addToLayerByType(picture, LayerType.MaskUILayer);
  tween.to(picture, { y: top, alpha: 1 }, rises, { ease: backOut, clock: realClock });
  realClock.once(rises + stays, picture, picture.destroy);
}
