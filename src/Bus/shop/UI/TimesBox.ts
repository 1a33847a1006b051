import type { VipFuntionTipLayout } from '#layouts/Scenes/shop/VipFuntionTip';
import type { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { EVipFunction, type OnVipSetting, type TimesSetting } from '#src/Const/vip';
import { Toast } from '#src/core/utils/Toast';
import { format } from '#src/Torv/TorvCore/utils/format';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { TriggleBoxComp } from '../../Common/TriggleBoxComp';
import { warnGrade } from './warnGrade';

/** Has one fight use several entries. */
export class TimesBox {
  private copyId: ECopy | undefined;
  private setting: TimesSetting | undefined;

  constructor(
    private readonly ui: VipFuntionTipLayout,
    private readonly tell: OnVipSetting,
    /** The price of everything else depends on it. */
    private readonly onChange: () => void,
  ) {
    if (this.switch) this.switch.checkCb = (isOn) => this.turn(isOn);
  }

  /** Entries that the next fight uses. */
  get entries(): number {
    if (!this.setting?.isAutoAction || this.copyId === undefined) return 1;
    return Math.max(1, Math.min(this.setting.percent, m.YMain.getCopyChallengeNum(this.copyId)));
  }

  show(copyId: ECopy): void {
    const { vip, st } = m;
    const { title2, html1, html2 } = this.ui;
    const opening = vip.getTimesChallengeVipLv(copyId);
    const isOpen = vip.vipGrade >= opening;
    const percent = vip.getCurTimesChallenge(copyId, isOpen ? vip.vipGrade : opening);
    const isAutoAction = isOpen && vip.getTimesChallengeStatus(copyId) > 0;
    this.copyId = copyId;
    this.setting = { type: EVipFunction.TIMES_CHANGE, isAutoAction, percent };
    this.switch?.setTriggleShow(isAutoAction);
    title2.visible = !isOpen;
    title2.text = `${st.getLanguage(Language.SHOP_INSPIRE_VIP_HEAD_1)}${opening}${st.getLanguage(Language.SHOP_INSPIRE_VIP_HEAD_2)}`;
    const write = (text: number, value: number): string =>
      RichTxt.convertColor(format(st.getLanguage(text), value, value, value, value));
    html1.markup = write(Language.VIP_TIMES_CHANGE_ONE, percent);
    html2.markup = write(Language.VIP_TIMES_CHANGE_TWO, vip.getMaxTimesChallenge(copyId));
  }

  /** There is nothing to set here. */
  clear(): void {
    this.setting = undefined;
  }

  private get switch(): TriggleBoxComp | null {
    return this.ui.times_switch.getScript(TriggleBoxComp);
  }

  private turn(isOn: boolean): void {
    const { copyId, setting } = this;
    if (copyId === undefined || !setting) return;
    const opening = m.vip.getTimesChallengeVipLv(copyId);
    const left = m.YMain.getCopyChallengeNum(copyId);
    const isLocked = m.vip.vipGrade < opening;
    const isRefused = isLocked || (isOn && left < 1);
    setting.isAutoAction = isOn && !isRefused;
    m.vip.setTimesChallengeStatus(copyId, setting.isAutoAction ? Math.min(setting.percent, left) : 0);
    if (isRefused) {
      this.switch?.setTriggleShow(false);
      if (isLocked) warnGrade(opening);
      else Toast.showWarn(m.st.getLanguage(Language.COM_LACKCHALLENGE));
      return;
    }
    this.tell(copyId, setting);
    this.onChange();
    Toast.Show(m.st.getLanguage(Language.SHOP_SETTING_SUCCESS));
  }
}
