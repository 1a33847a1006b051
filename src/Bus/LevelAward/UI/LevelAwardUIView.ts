import type { Node } from '#engine';
import { LevelAwardUIViewLayout } from '#layouts/Scenes/LevelAward/LevelAwardUIView';
import { ResConfig } from '#src/Config/ResConfig';
import { ColorGroup } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { EffectUtil } from '#src/Torv/TorvCore/utils/EffectUtil';
import { format } from '#src/Torv/TorvCore/utils/format';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { isBagFull } from '../../Common/goods/isBagFull';
import { tellOnTap } from '../../Common/goods/tellOnTap';
import { itemThing } from '../../Common/goods/things';
import { showCampaignTime } from '../../Common/opening/showCampaignTime';
import { LiveView } from '../../Common/pages/LiveView';
import { RowExit } from '../../Common/pages/RowExit';
import { LevelAwardType } from '../LevelAwardConst';
import type { LevelAwardTier } from '../LevelAwardModel';

const { common2, goods } = ResConfig.engineUIRes.atlas;

/** The levels to reach, and what each of them brings. */
export class LevelAwardUIView extends LiveView<LevelAwardUIViewLayout> {
  static readonly _name = 'LevelAwardUIView';
  static readonly layout = LevelAwardUIViewLayout;
  static readonly ress = [common2, goods];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.levelAward_m.model.states.changed];
  private tiers: readonly LevelAwardTier[] = [];
  private hasAppeared = false;
  private readonly exit = new RowExit();

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { achieveList } = this.ui;
    achieveList.renderHandler = (cell, index) => {
      const { awards = [], money = [] } = this.tiers[index]?.cfg ?? {};
      const things = [...awards, ...money].flatMap(itemThing);
      const list = cell.getChildByName('list_item');
      list.fill(things.map(({ frame, skin: icon, num }) => ({ frame, icon, num })));
      tellOnTap(list, things);
    };
    achieveList.pointerHandler = ({ kind, target, node }, index) => {
      const tier = this.tiers[index];
      if (kind !== 'click' || !tier) return;
      if (target.name === 'btn_get' && !isRefused(tier)) void this.claim(node, tier);
      if (target.name === 'btn_lock' && !isRefused(tier)) {
        refuse(m.st.getLanguage(Language.LEVEL_AWARD_CAN_NOT_GET));
      }
    };
  }

  override afterShow(): void {
    super.afterShow();
    this.hasAppeared = false;
    this.exit.forget();
  }

  override afterHide(): void {
    DateUtil.countdownClearAll(this);
    super.afterHide();
  }

  override onClickMask(): void {
    m.common_tab.hideETabView();
  }

  protected override load() {
    return m.levelAward_m.getLevelAward();
  }

  protected override draw(): void {
    this.ui.helpTxt.text = m.st.getLanguage(Language.LEVEL_AWARD_DESC_1);
    if (this.exit.isRunning || !m.levelAward_m.closeDate) return;
    this.tiers = m.levelAward_m.getLevelAwardData().sort(byUse);
    this.ui.achieveList.fill(this.tiers.map(recordOf));
    if (!this.hasAppeared) EffectUtil.tweenListAppear(this.ui.achieveList);
    this.hasAppeared = true;
    DateUtil.countdownClearAll(this);
    DateUtil.countdown(this, secondsLeft(), () => this.showTime());
  }

  /** Reads the clock each time, for nothing counts while the game is out of sight. */
  private showTime(): void {
    showCampaignTime(this.ui.countDownDate, secondsLeft());
  }

  private claim(row: Node, { cfg }: LevelAwardTier): Promise<void> {
    const { achieveList } = this.ui;
    const task = async () => {
      const answer = await m.levelAward_m.getLevelAwardAward(cfg.id);
      if (answer.ok) {
        void m.common_popUp_m.showGainGoods({ items: cfg.awards });
        if (this.isShow()) this.exit.begin(achieveList, row, () => this.redraw());
      }
      return answer;
    };
    return this.press(achieveList, task);
  }
}

const secondsLeft = (): number => Math.round(m.levelAward_m.getEndTime() / 1000);

/** What can be claimed lies on top, what has been claimed at the end. */
const byUse = (a: LevelAwardTier, b: LevelAwardTier): number =>
  b.info.reward_state - a.info.reward_state || a.cfg.id - b.cfg.id;

/** Tells why nobody can have a tier now, whatever he has reached. */
function isRefused({ info }: LevelAwardTier): boolean {
  const isOver = m.levelAward_m.getEndTime() <= 0;
  if (!isOver && info.role_num !== 0) return isBagFull(Language.LEVEL_AWARD_BAG_LACK);
  refuse(m.st.getLanguage(isOver ? Language.LEVEL_AWARD_ACTIVITY_LACK : Language.LEVEL_AWARD_NUM_LACK));
  return true;
}

function recordOf({ cfg: { level }, info: { role_num, reward_state } }: LevelAwardTier) {
  const isLocked = reward_state === LevelAwardType.CAN_NOT_GET;
  const { LEVEL_AWARD_LEVEL_STATE, LEVEL_AWARD_REST_TIME, LEVEL_AWARD_INFINITE } = Language;
  const { LEVEL_AWARD_GET_OVER, LEVEL_AWARD_CAN_NOT_GET } = Language;
  const { COLOR_GREEN, COLOR_RED } = ColorGroup;
  const text = (id: number): string => m.st.getLanguage(id);
  return {
    title: format(text(LEVEL_AWARD_LEVEL_STATE), ...level),
    state: {
      text: role_num < 0 ? text(LEVEL_AWARD_INFINITE) : format(text(LEVEL_AWARD_REST_TIME), role_num),
      color: role_num < 0 ? COLOR_GREEN : COLOR_RED,
      visible: isLocked && role_num !== 0,
    },
    btn_get: reward_state >= LevelAwardType.CAN_GET,
    btn_lock: {
      visible: isLocked,
      label_lock: text(role_num === 0 ? LEVEL_AWARD_GET_OVER : LEVEL_AWARD_CAN_NOT_GET),
    },
    stamp: reward_state < LevelAwardType.CAN_NOT_GET,
  };
}
