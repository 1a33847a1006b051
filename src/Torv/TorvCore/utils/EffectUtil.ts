import { type Cell, circularInOut, type List, type Node, quarticOut, tween } from '#engine';
import { UE } from '#src/Const/UE';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';
import { addMask, removeMask } from './stageMask';

type Missing = null | undefined;

/** `type` of a fight that was won; every other one is a defeat. */
const victory = 1;

/** How result windows come in, and how the rows of a list come and go. */
export class EffectUtil {
  static readonly addMask = addMask;
  static readonly removeMask = removeMask;

  /** Plays victory or defeat on a node; the last picture stays until `remoreEff`. */
  static playEff(winBoxParent: Node | Missing, type = victory, completeCb?: () => void): void {
    if (!winBoxParent) return;
    if (type !== victory) {
      m.ueMgr.show(UE.UE_ANI_DEF_POPUP, winBoxParent, { x: 368, y: 188 }, completeCb, false);
      return;
    }
    const flash = (): void => {
      m.ueMgr.hide(UE.UE_ANI_VIC_POPUP, winBoxParent);
      m.ueMgr.show(UE.UE_ANI_VIC_FLASH, winBoxParent, { x: 350, y: 185 }, completeCb, false);
    };
    m.ueMgr.show(UE.UE_ANI_VIC_POPUP, winBoxParent, { x: 200, y: 53 }, flash, false);
  }

  /** The whole entrance: effect and sound, then the background, then the window. */
  static tweenScale(winBox: Node | Missing, AlphaBg: Node | Missing, type = victory): void {
    if (!winBox || !AlphaBg) return;
    winBox.alpha = AlphaBg.alpha = 0;
    EffectUtil.playEff(winBox.parent, type);
    AudioManager.ins.playEffect(type === victory ? AudioEffectType.BATTLE_VIC : AudioEffectType.BATTLE_FAIL);
    tween.to(AlphaBg, { alpha: 1 }, 1200, { delay: 250 });
    tween.to(winBox, { alpha: 1 }, 550, { delay: 650 });
  }

  /** Takes the effect of `playEff` off the window's parent. */
  static remoreEff(winBox: Node, type = victory): void {
    const ids = type === victory ? [UE.UE_ANI_VIC_POPUP, UE.UE_ANI_VIC_FLASH] : [UE.UE_ANI_DEF_POPUP];
    for (const id of ids) m.ueMgr.hide(id, winBox.parent);
  }

  /** Scrolls to the top and lets the first rows slide in, one after the other. */
  static tweenListAppear(list: List | Missing): void {
    if (!list) return;
    list.scrollBar.value = 0;
    list.refresh();
    for (let i = 0; i < Math.min(5, list.length); i++)
      EffectUtil.tweenListItemAppear(list.getCell(i), 50 * i);
  }

  static tweenListItemAppear(item: Cell | Missing, delay: number): void {
    if (!item) return;
    item.alpha = 0;
    item.offsetX = 0.4 * item.width;
    const end = (): void => tween.stop(item);
    tween.to(item, { offsetX: 0, alpha: 1 }, 400, { ease: circularInOut, onEnd: end, delay });
  }

  /**
   * Lets a row slide out and those below move up; the last row of the list stays. `callBack` then gives the list
   * its new data.
   */
  static tweenListDisappear(list: List | Missing, item: Cell | Missing, callBack?: () => void): void {
    if (!list || !item) return;
    const index = list.array?.indexOf(item.data) ?? -1;
    if (index < 0) return;
    EffectUtil.tweenListItemDisappear(item, true, callBack);
    const { cells, length } = list;
    const rising = cells.filter((cell) => cell.index > index && cell.index < length - 1);
    const reset = (): void => cells.forEach(EffectUtil.resetItemGroup);
    for (const row of rising) {
      EffectUtil.tweenListItemUp(row, false, row === rising.at(-1) ? reset : undefined);
    }
  }

  static tweenListItemDisappear(item: Cell, isReset: boolean, callback?: () => void): void {
    tween.stop(item);
    const end = (): void => {
      if (!isReset) return;
      item.offsetX = 0;
      item.alpha = 1;
      callback?.();
    };
    tween.to(item, { offsetX: -item.width / 2, alpha: 0 }, 300, { ease: quarticOut, onEnd: end });
  }

  static tweenListItemUp(item: Cell, isReset: boolean, completion?: () => void): void {
    tween.stop(item);
    const end = (): void => {
      if (isReset) item.offsetY = 0;
      completion?.();
    };
    tween.to(item, { offsetY: -item.height }, 300, { ease: quarticOut, onEnd: end });
  }

  /** Puts a row back to its place. */
  static resetItemGroup(item: Cell): void {
    tween.stop(item);
    item.offsetX = item.offsetY = 0;
    item.alpha = 1;
  }
}
