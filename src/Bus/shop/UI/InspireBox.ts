import type { VipFuntionTipLayout } from '#layouts/Scenes/shop/VipFuntionTip';
import { Colors } from '#src/Const/Colors';
import type { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { EVipFunction, type InspireSetting, type OnVipSetting } from '#src/Const/vip';
import { Toast } from '#src/core/utils/Toast';
import type { IT_inspire } from '#tables';
import { EComboxComp } from '../../Common/EComboxComp';
import { TriggleBoxComp } from '../../Common/TriggleBoxComp';
import { inspireCost } from '../inspireCost';
import { warnGrade } from './warnGrade';

/** The fewest steps on offer; a row with a single price stands for all ten. */
const [fewest, all] = [5, 10];

/** Encourages the squad before each fight. */
export class InspireBox {
  private copyId: ECopy | undefined;
  private row: IT_inspire | undefined;
  private setting: InspireSetting | undefined;
  private choices: readonly number[] = [];
  /** Diamonds pay what the gold doesn't; it stays from one instance to the next. */
  private isAutoCost = false;

  constructor(
    private readonly ui: VipFuntionTipLayout,
    private readonly tell: OnVipSetting,
    /** Entries that a fight uses: each one costs. */
    private readonly entries: () => number,
  ) {
    if (this.switch) this.switch.checkCb = (isOn) => this.turn(isOn);
    this.combo?.init(() => this.updateInspireCost());
    ui.isAutoCostBox.on('click', this.turnAutoCost, this);
  }

  show(copyId: ECopy): void {
    const { ui } = this;
    const { vip, st } = m;
    this.copyId = copyId;
    this.row = st.getInspireData(vip.copyIdToInspireIdMap.get(copyId));
    const { inspire1 = [], inspire2 = [], property = [] } = this.row ?? {};
    const isAutoAction = this.isOpen && (vip.getAutoInspireStatus(copyId) ?? false);
    this.setting = { type: EVipFunction.AUTON_INSPIRE, isAutoAction, ...inspireCost({}, 0, 1) };
    this.switch?.setTriggleShow(isAutoAction);
    ui.autoTrigger.visible = this.isAutoCost;
    ui.isAutoCostBox.visible = inspire2.length > 0;
    const names = property.map(([id]) => st.getRoleSumAttr(id)?.display_name.slice(0, 2));
    ui.txt_prop.text = `${names.join(st.getLanguage(Language.SHOP_INSPIRE_TITLE))}+`;
    this.choices = inspire1.length === 1 ? [all] : stepsTo(inspire1.length);
    const { combo } = this;
    if (!combo) return;
    combo.datas = this.choices.map((steps) => ({ label: `${10 * steps}%` }));
    combo.selectIndex = 0;
  }

  hideList(): void {
    this.combo?.hideList();
  }

  /** Prices the chosen steps; what the player can't pay goes off. */
  updateInspireCost(): void {
    const { row, setting, ui } = this;
    const steps = this.choices[this.combo?.selectIndex ?? 0];
    if (!row || !setting || steps === undefined) return;
    const gold = this.isAutoCost ? m.YMain.goldCoin : undefined;
    Object.assign(setting, inspireCost(row, steps, this.entries(), gold));
    ui.inspireCost.text = String(setting.costDiamonds);
    this.enoughInspire(setting);
  }

  private get switch(): TriggleBoxComp | null {
    return this.ui.inspire_switch.getScript(TriggleBoxComp);
  }

  private get combo(): EComboxComp | null {
    return this.ui.ECombox.getScript(EComboxComp);
  }

  private get isOpen(): boolean {
    return m.vip.vipGrade >= this.openingGrade;
  }

  private get openingGrade(): number {
    const grade = this.copyId === undefined ? undefined : m.vip.privileges.inspireGrade(this.copyId);
    return grade ?? Number.POSITIVE_INFINITY;
  }

  private turn(isOn: boolean): void {
    const { copyId, setting } = this;
    if (copyId === undefined || !setting) return;
    setting.isAutoAction = isOn;
    if (isOn && !this.isOpen) {
      this.turnOff(setting);
      warnGrade(this.openingGrade);
    }
    const isRefused = isOn && !(setting.isAutoAction && this.enoughInspire(setting));
    m.vip.setAutoInspireStatus(copyId, setting.isAutoAction);
    if (isRefused) return;
    this.tell(copyId, setting);
    Toast.Show(m.st.getLanguage(Language.SHOP_SETTING_SUCCESS));
  }

  private turnAutoCost(): void {
    this.isAutoCost = !this.isAutoCost;
    this.ui.autoTrigger.visible = this.isAutoCost;
    if (this.setting) this.setting.isAutoCost = this.isAutoCost;
    this.updateInspireCost();
  }

  /** Whether the player can pay for a fight. If not, it goes off, and he reads what is missing if it was on. */
  private enoughInspire(setting: InspireSetting): boolean {
    const { Diamond, goldCoin } = m.YMain;
    const hasDiamonds = Diamond >= setting.costDiamonds;
    const hasGold = this.isAutoCost || goldCoin >= setting.costGold;
    this.ui.inspireCost.color = hasDiamonds ? Colors.GREEN : Colors.RED;
    if (hasDiamonds && hasGold) return true;
    const missing = hasDiamonds ? Language.SHOP_NOT_ENOUGH_MONEY_2 : Language.SHOP_NOT_ENOUGH_MONEY_1;
    if (setting.isAutoAction) Toast.showWarn(m.st.getLanguage(missing));
    this.turnOff(setting);
    return false;
  }

  private turnOff(setting: InspireSetting): void {
    setting.isAutoAction = false;
    this.switch?.setTriggleShow(false);
  }
}

/** From the fewest steps on offer to so many. */
const stepsTo = (most: number): number[] => {
  const first = Math.min(fewest, most);
  return Array.from({ length: most - first + 1 }, (_, i) => first + i);
};
