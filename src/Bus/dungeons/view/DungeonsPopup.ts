import { DungeonsPopupLayout } from '#layouts/Scenes/Dungeons/DungeonsPopup';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { rayGrade } from '#src/Const/rayGrade';
import { format } from '#src/Torv/TorvCore/utils/format';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { showDigits } from '../../Common/fights/showDigits';
import { showRewards } from '../../Common/goods/showRewards';
import { pressItself } from '../../Common/touch/pressItself';
import { VictoryPopWinComp } from '../../Common/VictoryPopWinComp';
import { turnHand } from '../turnHand';

/** What the popup tells: the result, where a climb begins, or what the flare does. */
export const popupKind = { victory: 1, jump: 2, victoryRay: 3 } as const;
type PopupKind = (typeof popupKind)[keyof typeof popupKind];

/** Seconds after which a climb begins by itself. */
const patience = 4;
/** Height of the result with goods in it, and without. */
const [tall, low] = [620, 500];

/** Around a climb: where it begins, the flare that covers the first who falls, and how high one has come. */
export class DungeonsPopup extends UIPanel<DungeonsPopupLayout> {
  static readonly _name = 'DungeonsPopup';
  static readonly layout = DungeonsPopupLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.PopUpUILayer;
  private onClose = (): void => {};
  private stopCounting = (): void => {};

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { jump_confirm, btn_close, btn_activate } = this.ui;
    for (const button of [jump_confirm, btn_close, btn_activate]) button.on('click', this.onHide, this);
    const window = this.result;
    if (window) window.submitCb = () => void m.dungons.goBack();
  }

  override onLanguage(): void {
    const { ui } = this;
    const write = (text: number): string => m.st.getLanguage(text);
    ui.btn_confirm.label = ui.jump_confirm.label = write(Language.COM_CONFIRM);
    ui._notice.text = write(Language.DUN_EXPDES);
    ui._title.text = write(Language.DUN_VR);
    ui._notice_ray.text = write(Language.DUN_VRDES);
    ui.btn_activate.data = { text: write(Language.DUN_ACTIVEVIP) };
  }

  override onUpdateUI(kind: PopupKind, onClose: () => void = () => {}): void {
    const { ui } = this;
    this.onClose = onClose;
    ui.panel_victory.visible = kind === popupKind.victory;
    ui.panel_jump.visible = kind === popupKind.jump;
    ui.panel_victoryRay.visible = kind === popupKind.victoryRay;
    this.stopCounting();
    if (kind === popupKind.victory) this.showResult();
    else if (kind === popupKind.jump) this.showJump();
    else this.showRay();
  }

  override afterShow(): void {
    super.afterShow();
    m.dungons.run.changed.add(this.showSpoils, this);
  }

  override afterHide(): void {
    super.afterHide();
    m.dungons.run.changed.remove(this.showSpoils, this);
    this.stopCounting();
    this.result?.remoreEff();
    this.onClose();
  }

  private get result(): VictoryPopWinComp | null {
    return this.ui.victoryPopWin.getScript(VictoryPopWinComp);
  }

  private showResult(): void {
    const { _passnum, pass_hand, _pass, _exp } = this.ui;
    const { passNum, exp } = m.dungons.run;
    showDigits(_passnum, passNum);
    turnHand(pass_hand, passNum);
    _pass.markup = RichTxt.convertColor(format(m.st.getLanguage(Language.DUN_BATTLENUM), passNum));
    _exp.markup = RichTxt.convertColor(format(m.st.getLanguage(Language.DUN_BATTLEEXP), exp));
    this.showSpoils();
    this.result?.updateBg('uiRes/battleWin/ty_flat_win.png');
    this.result?.tweenScale();
  }

  /** Whoever leaves before the top learns a moment later what he gets. */
  private showSpoils(): void {
    const { list_goods, victoryPopWin_box } = this.ui;
    const items = m.dungons.run.spoils.map(({ base_id, num }) => [base_id, num] as const);
    list_goods.visible = items.length > 0;
    showRewards(list_goods, { items });
    victoryPopWin_box.height = items.length > 0 ? tall : low;
  }

  private showJump(): void {
    const { _maxRecord, jump_floor, jump_hand, _describe, jump_confirm } = this.ui;
    const { topFloor, battle } = m.dungons.run;
    const [record = ''] = m.st.getLanguage(Language.DUN_TOPRECORD).split('\\n');
    _maxRecord.text = format(record, topFloor);
    showDigits(jump_floor, battle.jump);
    turnHand(jump_hand, battle.jump);
    const text = format(m.st.getLanguage(Language.DUN_JUMP), battle.jump, battle.jump - 1);
    _describe.text = text.replace('\\n', '\n');
    this.stopCounting = pressItself(jump_confirm, patience, () => this.onHide());
  }

  private showRay(): void {
    const { _surplus, btn_activate } = this.ui;
    const hasRay = m.vip.vipGrade >= rayGrade;
    _surplus.text = format(m.st.getLanguage(Language.DUN_SURPLUSVR), m.dungons.run.battle.sur_winray);
    _surplus.visible = hasRay;
    btn_activate.visible = !hasRay;
  }
}
