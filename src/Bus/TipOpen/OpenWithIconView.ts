import { designHeight, type Point, set, stage, tween } from '#engine';
import { OpenWithIconViewLayout } from '#layouts/Scenes/TipOpen/OpenWithIconView';
import { BtnLocalType } from '#src/Const/mainButtons';
import { UE } from '#src/Const/UE';
import type { IT_functionopen, IT_mainuibutton, IT_uiview } from '#tables';
import { OpenNotice } from './OpenNotice';

/** Where the icon rests on the card. */
const rest = { x: 370, y: 515, scaleX: 1, scaleY: 1, visible: true };
/** ms after the show at which the card begins to fade, and the icon to fly. */
const fadeStart = 1000;
const flightStart = 1100;
const leaveTime = 600;

/** The places of the main screen, where its buttons stand. */
const places: { readonly [local in BtnLocalType]?: Point } = {
  [BtnLocalType.bottomFixedFunc]: { x: 170, y: 1230 },
  [BtnLocalType.rightActivityFunc]: { x: 655, y: 343 },
  [BtnLocalType.leftBaseFunc]: { x: 5, y: 320 },
  [BtnLocalType.bottomCultivateFunc]: { x: 500, y: 1230 },
  [BtnLocalType.fightBtn]: { x: 640, y: 945 },
  [BtnLocalType.midFloatBtn]: { x: 330, y: 1030 },
  [BtnLocalType.leftMainBtn]: { x: 30, y: 1230 },
  [BtnLocalType.rightMainBtn]: { x: 640, y: 1230 },
  [BtnLocalType.firendBtn]: { x: 570, y: 1130 },
  [BtnLocalType.mailBtn]: { x: 655, y: 1130 },
};
/** These hang from the upper edge, all others from the lower one. */
const upper: readonly number[] = [BtnLocalType.rightActivityFunc, BtnLocalType.leftBaseFunc];
/** The lines of the chat, which lead to whatever has no button yet. */
const chat: Point = { x: 240, y: 1090 };
/** From one button of the bottom row to the next. */
const bottomStep = 110;

/** A card that names the function; then its icon flies to where its button stands. */
export class OpenWithIconView extends OpenNotice<OpenWithIconViewLayout> {
  static readonly _name = 'OpenWithIconView';
  static readonly layout = OpenWithIconViewLayout;
  private _btnCfg: IT_mainuibutton | undefined;

  override afterShow(): void {
    super.afterShow();
    const { popView, showImg, item } = this.ui;
    m.ueMgr.show(UE.UE_ANI_FORGE, item);
    set(popView, { visible: true, alpha: 1 });
    set(showImg, rest);
    const hideCard = (): void => void set(popView, { visible: false, alpha: 1 });
    tween.to(popView, { alpha: 0 }, leaveTime, { delay: fadeStart, onEnd: hideCard });
    const target = { ...this.target(), scaleX: 0, scaleY: 0 };
    tween.to(showImg, target, leaveTime, { delay: flightStart, onEnd: () => this.close() });
  }

  override afterHide(): void {
    tween.stop(this.ui.popView);
    tween.stop(this.ui.showImg);
    super.afterHide();
  }

  protected override fill(row: IT_functionopen, { btnId }: IT_uiview): void {
    this._btnCfg = m.st.table.cfg_mainuibutton.rows.get(String(btnId));
    const { open_name, open_state, open_des1, open_des2, showImg, item } = this.ui;
    open_name.text = row.name;
    open_state.text = row.open_state ?? '';
    open_des1.text = `玩法解锁【${row.name}】`;
    open_des2.text = row.open_des ?? '';
    showImg.skin = row.open_icon ?? '';
    item.data = { skin: row.open_icon ?? '' };
  }

  /** The middle of the button's place; without a button the icon leaves at the corner. */
  private target(): Point {
    const { local = BtnLocalType.none, sort = 0, onCall } = this._btnCfg ?? {};
    const { width, height } = this.ui.showImg;
    const half = { x: Math.floor(width / 2), y: Math.floor(height / 2) };
    const place = onCall ? chat : sort && places[local as BtnLocalType];
    if (!place) return half;
    const step = local === BtnLocalType.bottomFixedFunc ? (sort - 1) * bottomStep : 0;
    const longer = !onCall && upper.includes(local) ? 0 : stage.height - designHeight;
    return { x: place.x + step + half.x, y: place.y + longer + half.y };
  }
}
