import { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { Module } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { askTwice } from '#src/Torv/TorvCore/Net/askTwice';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { refuse, tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_instanceBrushMonster } from '#tables';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { Entries } from '../Common/prices/Entries';
import { coverWhile } from '../Common/touch/coverWhile';
import { addTab } from '../CommonBg/addTab';
import { Night } from './Night';
import { DungeonsExpMain } from './view/DungeonsExpMain';
import { WallFight } from './WallFight';

/** Its page in `cfg_uiview`, and its button on the main screen. */
const [view, button] = [391804, 311];
const window = 'dungeons_exp';

/** Nights when everything comes to the wall: waves of monsters, a rating that rises, and experience for it. */
export class DungeonsExpModule extends Module {
  static readonly _name = 'dungeons_exp_m';
  /** Entries of the day, the last one, and the best run. */
  readonly info = new Held(10370001, { id: 0 });
  readonly entries = new Entries(ECopy.DungeonsExp, this.info, () => ask(10370005, { id: 0 }));
  /** The fight that goes on, or was the last. */
  night: Night | undefined;
  diamond_inspire = 0;
  gold_inspire = 0;
  private readonly fight = new WallFight();

  initModule(): void {
    const isShowDot = (): boolean => this.displayRedDot();
    const icon = 'uiRes/main-view/icon_sys_jingyanfuben.png';
    onceOpen(
      view,
      () => {
        addTab(window, DungeonsExpMain, m.st.getLanguage(Language.DUN_EXP_TITLE), icon, { isShowDot });
        watchDot(button, this.info.changed);
        this.info.changed.add(this.awaitOpening, this);
      },
      this,
    );
    m.bossCommon_m.serve(ECopy.DungeonsExp, {
      inspire: async (kind) => {
        explain(await this.send_Inspire(kind));
        const { diamond_inspire, gold_inspire, night } = this;
        m.bossCommon_m.updateInspire(diamond_inspire, ECopy.DungeonsExp, gold_inspire, night?.several);
      },
    });
  }

  showDungeonsExpUIView(): Promise<void> {
    return m.common_tab.showETabViewByType(window, DungeonsExpMain._name);
  }

  displayRedDot(): boolean {
    return (this.info.known()?.challenge_num ?? 0) > 0 && this.coolTime <= 0;
  }

  /** Seconds until the wall is open again; 0 or less when it is. */
  get coolTime(): number {
    const { enter_time = 0 } = this.info.value ?? {};
    const { challenge_cd = 0 } = m.st.getCopyOneData(ECopy.DungeonsExp) ?? {};
    return enter_time ? challenge_cd - Math.floor(DateUtil.serverTime / 1000 - enter_time) : 0;
  }

  /** Pages and dots hear of it when the wall is open again, as if the server had told. */
  private awaitOpening(): void {
    const { coolTime, info } = this;
    DateUtil.countdownClearAll(info);
    if (coolTime <= 0) return;
    const end = DateUtil.serverTime + coolTime * DateUtil.MS_PER_SECOND;
    DateUtil.countdownTo(info, end, (left) => {
      if (left === 0) info.changed.dispatch();
    });
  }

  /** Offers one more entry; true when it was bought. */
  popupBuyDialog(): Promise<boolean> {
    return this.entries.offer();
  }

  /** Leads to the wall. */
  async enter(layer: IT_instanceBrushMonster): Promise<Answer<unknown> | undefined> {
    if (this.coolTime > 0) {
      refuse(m.st.getLanguage(Language.DUN_EXP_COOLTIME));
      return undefined;
    }
    if (!(await this.fight.canBegin())) return undefined;
    const several = this.entries.begin();
    // with the bonus on kills as it is now: the server pays the night by it
    const [answer] = await coverWhile(
      Promise.all([askTwice(10370002, { id: layer.id, in_num: several }), m.equip_m.buffs.world.load()]),
    );
    void this.info.load();
    if (!answer.ok) return answer;
    this.diamond_inspire = answer.data.diamond_inspire;
    this.gold_inspire = answer.data.gold_inspire;
    this.night = new Night(layer, several);
    void this.fight.go();
    return answer;
  }

  /** Tells the server what has fallen; it tells what that is worth. */
  async settle(night: Night): Promise<void> {
    const answer = await ask(10370003, { id: night.layer.id, client_exp: night.total_exp });
    if (answer.ok) night.settle(answer.data.total_exp, answer.data.old_max_exp);
    else explain(answer);
    void ask(10370006, { id: 1 });
    void this.info.load();
  }

  /** `kind` 1 for diamonds, 2 for gold. */
  async send_Inspire(kind: number): Promise<Answer<unknown>> {
    const answer = await ask(10370004, { inspire_type: kind });
    if (answer.ok) {
      this.diamond_inspire = answer.data.diamond_inspire;
      this.gold_inspire = answer.data.gold_inspire;
      this.fight.encourage();
    }
    return answer;
  }

  /** Has the night's experience once more, for diamonds; true when it came. */
  async send_GetAgain(): Promise<boolean> {
    const [, price = 0] = m.st.getCopyOneData(ECopy.DungeonsExp)?.award_buy ?? [];
    const lack = (): void => refuse(m.st.getLanguage(Language.COM_LACKDIAMON));
    if (price > m.YMain.Diamond) {
      lack();
      return false;
    }
    const answer = await ask(10370007, { id: 1 });
    const { ok, code } = answer;
    if (ok) tell(m.st.getLanguage(Language.DUN_EXP_GETSUCCESS));
    else if (code === noDiamonds) lack();
    else if (useless.includes(code)) explain(answer);
    else refuse(m.st.getLanguage(Language.DUN_EXP_GETFAILURE));
    return ok;
  }

  /** Ends the night before its time; what has fallen until then counts. */
  leave(): void {
    void this.fight.finish();
  }

  /** Closes the result: back to the main scene. */
  goBack(): Promise<void> {
    return this.fight.end();
  }
}

/** Code of a refusal for want of diamonds. */
const noDiamonds = 8;
/** Codes of refusals because the experience would be lost. */
const useless: readonly (number | undefined)[] = [21001, 21002];

declare global {
  interface Registry {
    dungeons_exp_m: DungeonsExpModule;
  }
}
