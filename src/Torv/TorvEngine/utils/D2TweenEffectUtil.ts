/*
 * Gathers effect functions from several modules under one class, so that callers need a single
 * import. The class has no logic or state of its own: a call through a field runs the module's
 * function directly. Parameters and behaviour are therefore changed in the modules, and the field
 * types follow by inference.
 */
import * as boxes from './tweenEffects/boxes';
import { showImgDownToUp } from './tweenEffects/imgTips';
import * as motions from './tweenEffects/motions';
import * as presses from './tweenEffects/presses';
import * as shakes from './tweenEffects/shakes';
import * as tips from './tweenEffects/tips';

/** Floating tips, and small animations of nodes. */
export class D2TweenEffectUtil {
  /**
   * Fields are filled while the class is evaluated, so the effect modules must be evaluated first;
   * an import cycle back to this class could break that.
   */
  static readonly showTipsDownToUp = tips.showTipsDownToUp;
  static readonly showTipsFromCenter = tips.showTipsFromCenter;
  static readonly showTipsBigToSmall = tips.showTipsBigToSmall;
  static readonly showColorTipsLeftOrRight = tips.showColorTipsLeftOrRight;
  static readonly showTipsBoxDownToUp = tips.showTipsBoxDownToUp;
  static readonly showTipsLeftOrRight = tips.showTipsLeftOrRight;
  static readonly showImgDownToUp = showImgDownToUp;

  /**
   * Each field holds its own reference: replacing one, as a spy does, leaves calls made inside the
   * modules unaffected.
   */
  static readonly FlyObjEffect = motions.FlyObjEffect;
  static readonly spinTween = motions.spinTween;
  static readonly showBoxTweemScale = motions.showBoxTweemScale;
  static readonly shakeHead = motions.shakeHead;

  static readonly BtnScaleTween = presses.BtnScaleTween;
  static readonly AllBtnControl = presses.AllBtnControl;
  static readonly BtnMouseDownAni = presses.BtnMouseDownAni;
  static readonly BtnMouseUpAni = presses.BtnMouseUpAni;
  static readonly TopBtnControl = presses.TopBtnControl;
  static readonly TopCurBtn = presses.TopCurBtn;

  static readonly ShakeObjEffect = shakes.ShakeObjEffect;
  static readonly ShakeEffect = shakes.ShakeEffect;
  static readonly ShakeEffectFront = shakes.ShakeEffectFront;
  static readonly RockObj = shakes.RockObj;
  static readonly RotationEffect = shakes.RotationEffect;
  static readonly RemoveRotationEffect = shakes.RemoveRotationEffect;

  static readonly PlayEffect = boxes.PlayEffect;
  static readonly PlayScaleEffect = boxes.PlayScaleEffect;
  static readonly TyperEffect = boxes.TyperEffect;
  static readonly showBoxFontImg = boxes.showBoxFontImg;
  static readonly showBoxBigToSmall = boxes.showBoxBigToSmall;
  static readonly showBoxBottomToTop = boxes.showBoxBottomToTop;
}
