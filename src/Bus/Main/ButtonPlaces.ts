import { BtnLocalType } from '#src/Const/mainButtons';
import type { BtnGroup, BtnItem } from './BtnItem';
import type { MainButtons } from './MainButtons';
import type { TopFrameUIView } from './UI/MainUIView';

/** Buttons that stand alone at their places. */
const vipBtnId = 800;
const stongerBtnId = 902;
const friendsBtnId = 1200;
const mailBtnId = 1300;

type Draw = (view: TopFrameUIView, group: BtnGroup, refresh: boolean) => void;

/** How each place of the main screen shows its buttons. */
export class ButtonPlaces {
  private readonly places: { readonly [local in BtnLocalType]?: Draw } = {
    [BtnLocalType.bottomFixedFunc]: (view, { fixed_main = [] }) =>
      // a place whose button is still closed shows the next one that opens
      view.updateBottomBtns([...fixed_main, ...this.buttons.lockedOf(BtnLocalType.bottomFixedFunc)]),
    [BtnLocalType.rightActivityFunc]: (view, group, refresh) =>
      view.updateRightOrLeftBtnList(group, true, refresh),
    [BtnLocalType.leftBaseFunc]: (view, group, refresh) =>
      view.updateRightOrLeftBtnList(group, false, refresh),
    [BtnLocalType.bottomCultivateFunc]: (view, { fixed_main = [] }, refresh) =>
      view.updateCultivateBtnList(fixed_main, refresh),
    [BtnLocalType.midFloatBtn]: (view, group, refresh) => view.updateFloatBtnList(group, refresh),
    [BtnLocalType.vipBtn]: (view) => this.drawOne(vipBtnId, (item) => view.updateVipBtn(item)),
    [BtnLocalType.firendBtn]: (view) => this.drawOne(friendsBtnId, (item) => view.updateFirendBtn(item)),
    [BtnLocalType.mailBtn]: (view) => this.drawOne(mailBtnId, (item) => view.updateMailBtn(item)),
    [BtnLocalType.stongerBtn]: (view) => this.drawOne(stongerBtnId, (item) => view.updateStongerBtn(item)),
  };

  constructor(private readonly buttons: MainButtons) {}

  /** With `refresh` the buttons of the place may have changed, without it only what they show. */
  draw(view: TopFrameUIView, local: BtnLocalType, refresh: boolean): void {
    this.places[local]?.(view, this.buttons.groupOf(local) ?? {}, refresh);
  }

  /** Has new buttons take their places. */
  drawAll(view: TopFrameUIView): void {
    for (const local of Object.keys(this.places)) this.draw(view, Number(local), true);
  }

  private drawOne(id: number, show: (item: BtnItem) => void): void {
    const item = this.buttons.get(id);
    if (item) show(item);
  }
}
