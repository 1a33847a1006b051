import type { List } from '#engine';
import { SignInViewLayout } from '#layouts/Scenes/SignIn/SignInView';
import { ResConfig } from '#src/Config/ResConfig';
import { ColorGroup } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { Toast } from '#src/core/utils/Toast';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import type { IT_signIn } from '#tables';
import { openItemsTip } from '../../Common/goods/detailTips';
import { LiveView } from '../../Common/pages/LiveView';
import { canPay } from '../../Common/prices/purse';
import { Afterglow } from '../../Common/touch/Afterglow';
import { paidTap } from '../../Common/touch/busy';
import { SignStatus } from '../SignInModel';

const makeUpType = 1;
const stamps: { readonly [Status in SignStatus]?: string } = {
  [SignStatus.OWNER]: 'uiRes/common2/ty_lab_completed_green.png',
  [SignStatus.DELAY]: 'uiRes/common2/ty_lab_completed_bule.png',
};

/** The days of the sign-in and the totals that they lead to. */
export class SignInUIView extends LiveView<SignInViewLayout> {
  static readonly _name = 'SignInUIView';
  static readonly layout = SignInViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.dailytask, ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.signin_m.model.state.changed];
  /** Whether the page shows how the days stand, with the next one in sight. */
  private isPlaced = false;
  /** Of what has just been taken: there, a tap tells from now on what it has brought. */
  private readonly taken = new Afterglow(paidTap);

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_signIn, list_progress } = this.ui;
    list_signIn.pointerHandler = ({ kind }, index) => {
      const day = m.st.getSignInData()[index];
      if (kind === 'click' && day) this.tapDay(day);
    };
    list_progress.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') this.tapTotal(index + 1);
    };
  }

  override afterShow(): void {
    this.isPlaced = false;
    super.afterShow();
  }

  protected override load() {
    return m.signin_m.model.state.load();
  }

  protected override draw(): void {
    const { ui } = this;
    const { st, signin_m } = m;
    const { value } = signin_m.model.state;
    // while the server says whether a day was signed, the page stays as it is
    if (!value && this.isPlaced) return;
    const { sign_num = 0, repair_num = 0 } = value ?? {};
    const days = st.getSignInData();
    ui.curSignNum.text = String(sign_num);
    ui.delaySignNum.text = String(repair_num);
    ui.pro_sign.value = sign_num / days.length;
    ui.list_signIn.fill(days.map(dayRecord));
    ui.list_progress.fill(st.getCumulative().map(totalRecord));
    if (value && !this.isPlaced) ui.list_signIn.reveal(sign_num);
    this.isPlaced = value !== undefined;
  }

  private tapDay({ id, award }: IT_signIn): void {
    const { model } = m.signin_m;
    const status = model.statusOf(id);
    if (!model.state.value) void this.press(this.ui.list_signIn, () => model.state.load());
    else if (status === SignStatus.CANGET) this.sign();
    else if (status === SignStatus.DELAY) this.recoverSignClick();
    else if (!this.taken.swallows()) void openItemsTip(award[0]);
  }

  private sign(): void {
    void this.take(this.ui.list_signIn, () => m.signin_m.model.sendSignInAction());
  }

  private take(list: List, task: () => Promise<Answer<unknown>>): Promise<void> {
    return this.press(list, async () => {
      const answer = await task();
      if (answer.ok) this.taken.begin();
      return answer;
    });
  }

  /** Asks before a missed day is paid for. */
  private recoverSignClick(): void {
    const cost = m.st.getActivityData(makeUpType)?.cost;
    if (!cost) return;
    const [currency, amount] = cost;
    const text = (id: number): string => m.st.getLanguage(id);
    const price = `[${m.st.GetItemName(currency)}][color='${ColorGroup.COLOR_GREEN}']${amount}[-]`;
    const canBuy = canPay([cost]);
    void m.common_tips.showTipsDialog({
      title: text(Language.SIGN_TIPS_HEAD_1),
      content: `${text(Language.SIGN_COST_HEAD)}${price}${text(Language.SIGN_REPAIRE)}`,
      sureBtn: {
        btnName: '确定',
        cb: () => {
          if (canBuy) this.sign();
          else Toast.Show(text(Language.SIGN_NOT_ENOUGH_MONEY_TIPS_1));
        },
      },
      cancelBtn: { btnName: '取消' },
    });
  }

  private tapTotal(slot: number): void {
    const { model } = m.signin_m;
    const total = m.st.getCumulative()[slot - 1];
    if (model.canTakeTotal(slot)) void this.take(this.ui.list_progress, () => model.sendSignInReward(slot));
    else if (total && !this.taken.swallows()) void m.signin_m.showRewardPopUI(total.id);
  }
}

function dayRecord({ id, award, vip_award, state }: IT_signIn) {
  const item = m.st.GetItemData(award[0]);
  const status = m.signin_m.model.statusOf(id);
  const isOpen = status === SignStatus.CANGET;
  const stamp = stamps[status];
  const [grade = 0, times = 0] = vip_award ?? [];
  const multiple =
    m.st.getLanguage(Language.COM_BASE_NUM_0 + times) + m.st.getLanguage(Language.SIGN_MULTIPUL);
  return {
    icon: item?.src ?? '',
    iconBg: rareFrameSrc[item?.rare ?? 1] ?? '',
    iconNum: `x${award[1]}`,
    bg1: !isOpen,
    bg2: isOpen,
    roto: stamp !== undefined,
    has: { visible: stamp !== undefined, skin: stamp ?? '' },
    cumulativeDay: {
      text: isOpen ? m.st.getLanguage(Language.SIGN_IN_CAN_GET) : state,
      color: isOpen ? ColorGroup.FRONT_GREEN : ColorGroup.COLOR_WHITE,
    },
    vip: vip_award !== undefined,
    vipB: vip_award ? `V${grade}${multiple}` : '',
  };
}

function totalRecord({ add_award, state }: IT_signIn, index: number) {
  const { model } = m.signin_m;
  const isTaken = model.state.value?.reward_num.includes(index + 1) ?? false;
  const isOpen = model.canTakeTotal(index + 1);
  const folder = 'uiRes/dailytask/';
  return {
    bg: `${folder}${isOpen ? 'qd_lab_icon_light' : 'qd_lab_icon_black(1)'}.png`,
    icon: `${folder}icon_active_Rewards${isOpen ? '2' : ''}.png`,
    iconNum: `x${add_award?.[1] ?? 0}`,
    owner: isTaken,
    roto: isTaken,
    cumulativeDay: {
      text: isOpen ? m.st.getLanguage(Language.SIGN_CAN_GET_HEAD) : state,
      color: isOpen ? ColorGroup.FRONT_GREEN : ColorGroup.COLOR_WHITE,
    },
  };
}
