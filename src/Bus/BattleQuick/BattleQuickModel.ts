import { Colors } from '#src/Const/Colors';
import { Toast } from '#src/core/utils/Toast';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { onceOpen } from '../Common/opening/onceOpen';
import { renewDaily } from '../Common/opening/renewDaily';
import { watchDot } from '../Common/opening/watchDot';
import { usesADay } from './terms';
import { BattleAcountDialog } from './view/BattleAcountDialog';
import { BattleQuickDialog } from './view/BattleQuickDialog';

const [viewId, functionId, mainButton] = [391401, 380904, 306];

/** `err_type` of a settlement. */
const [done, poolIsFull, bagIsFull] = [0, 1, 2];

/** Quick battle: hours of the idle fight at once, a few times a day. */
export class BattleQuickModel implements AppModule {
  static readonly _name = 'battle_q';
  /** How often the player has done it. */
  readonly info = new Held(10320001, { id: 0 });
  /** While a battle is asked for. */
  private settling: Promise<Answer<unknown>> | undefined;

  start(): void {}

  afterStart(): void {
    onceOpen(viewId, this.initModel, this);
  }

  initModel(): void {
    watchDot(mainButton, this.info.changed);
    renewDaily(this.info);
    void this.requestBattleQuickInfo();
  }

  openBattQuickDialog(): void {
    if (m.YMain.isOpen(functionId)) void m.uiMgr.showUI(BattleQuickDialog);
    else Toast.showWarn('功能未开启');
  }

  showRedDot(): boolean {
    return this.left > 0;
  }

  requestBattleQuickInfo(): Promise<Answer<unknown>> {
    return this.info.load();
  }

  /** How often it can still be done today. */
  get left(): number {
    const row = m.st.getQuickBattleData();
    const { innum } = this.info.known() ?? {};
    if (!row || innum === undefined) return 0;
    return Math.max(0, usesADay(row, m.vip.vipGrade) - innum);
  }

  /** Fights and shows what it has brought. Whoever asks meanwhile gets the same answer. */
  requestAccountInfo(): Promise<Answer<unknown>> {
    this.settling ??= this.settle().finally(() => {
      this.settling = undefined;
    });
    return this.settling;
  }

  private async settle(): Promise<Answer<unknown>> {
    const answer = await ask(10320002, { id: 0 });
    if (!answer.ok) return answer;
    const { err_type, innum } = answer.data;
    if (err_type === done) {
      const { value } = this.info;
      if (value) Object.assign(value, { innum, total: value.total + 1 });
      this.info.set();
      await openWith(BattleAcountDialog, answer.data);
      m.uiMgr.hideUI(BattleQuickDialog);
    } else {
      m.uiMgr.hideUI(BattleAcountDialog);
      if (err_type === poolIsFull) this.openExpPoolFullTip();
      if (err_type === bagIsFull) this.openBagFullTip();
    }
    return answer;
  }

  private openBagFullTip(): void {
    const go = (): void => void m.bag_m.showBag();
    leadTo('背包已满', ', 无法进行快速战斗，请分配好背包后再继续', '前往背包', go);
  }

  private openExpPoolFullTip(): void {
    const go = (): void => void m.YMain.showExpPool();
    leadTo('经验池已满', ', 无法进行快速战斗，请分配好经验后再继续', '分配经验', go);
  }
}

/** Says what is full, and offers the way there. */
function leadTo(full: string, text: string, btnName: string, go: () => void): void {
  const cb = (): void => {
    m.uiMgr.hideUI(BattleQuickDialog);
    go();
  };
  const content = `[color='${Colors.RED}']${full}[-]${text}`;
  void m.common_tips.showTipsDialog({ title: '提示', content, sureBtn: { btnName, cb }, cancelBtn: {} });
}

declare global {
  interface Registry {
    battle_q: BattleQuickModel;
  }
}
