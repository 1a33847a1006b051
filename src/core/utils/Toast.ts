import { type Box, backOut, realClock, tween } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { createMessage, showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { PropertyList } from './toast/PropertyList';
import { PublicBoard } from './toast/PublicBoard';

/** Short messages that go by themselves. */
export class Toast {
  /** How long a toast stays once it has risen, in ms. */
  static readonly SHORT_TIME = 1000;
  static readonly LONG_TIME = 2500;
  private static labTip: Box | null = null;
  private static mPropertyList: PropertyList | null = null;
  private static readonly board = new PublicBoard();

  /** A success or a small refusal; it takes the place of the one before. */
  static Show(msg: string, time?: number): void {
    Toast.labTip?.destroy();
    const tip = createMessage(msg, { fontSize: 26 });
    Toast.labTip = tip;
    m.gLayerMgr.addToLayerByType(tip, LayerType.GuideUILayer);
    const riseTime = 1000;
    tween.to(tip, { y: tip.y - 120, alpha: 1 }, riseTime, { ease: backOut, clock: realClock });
    realClock.once(riseTime + (time || Toast.SHORT_TIME), tip, tip.destroy);
  }

  static showWarn(msg: string): void {
    showTipsDownToUp(msg, 24, true);
  }

  /** Attributes that have grown, as "攻击 +12"; the last three of them. */
  static addProperty(arrStr: readonly string[]): void {
    Toast.mPropertyList?.destroy();
    Toast.mPropertyList = null;
    if (arrStr.length === 0) return;
    const list = new PropertyList(arrStr.slice(-3));
    Toast.mPropertyList = list;
    m.gLayerMgr.addToLayerByType(list, LayerType.GuideUILayer);
    list.play();
  }

  /** Lets an announcement run along the top of the screen, after those that came before. Takes markup. */
  static showPublicBoard(str: string, _isSlide?: boolean): void {
    Toast.board.show(str);
  }
}
