import type { vorlane_pt } from '#messages';
import { Module } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { IT_instanceBossPerson } from '#tables';
import { bossCopyType } from '../BossCommon/BossCommonModule';
import { onceInGame } from '../Common/opening/onceInGame';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { canPay } from '../Common/prices/purse';
import { coverWhile } from '../Common/touch/coverWhile';
import { addTab } from '../CommonBg/addTab';
import { PersonalBossFight, showGains } from './PersonalBossFight';
import { PersonalBossUIView } from './UI/PersonalBossUIView';

/** Its page in `cfg_uiview`, and its button on the main screen. */
const [view, button] = [391102, 301];

/** A ladder of bosses for each class, which the squad fights alone. */
export class PersonalCopyModule extends Module {
  static readonly _name = 'percopy_m';
  readonly changed = new Signal('changed');
  private readonly fight = new PersonalBossFight();
  /** Whether the bosses of a class are to be fought, by class and place. */
  private readonly PBInfo = new Map<number, readonly vorlane_pt.Pt_boss_msg[]>();

  override afterStart(): void {
    const isShowDot = (): boolean => this.dotFunc();
    onceOpen(
      view,
      () => {
        const icon = 'uiRes/common-tabs-icon/icon_sys_gerenboss.png';
        addTab(bossCopyType, PersonalBossUIView, '个人Boss', icon, { isShowDot });
        watchDot(button, m.bag_m.item_num_change, m.role_m.onRoleAdd);
      },
      this,
    );
  }

  btnClickFunc(): Promise<unknown> {
    return m.common_tab.showETabViewByType(bossCopyType, PersonalBossUIView._name);
  }

  /** Somebody waits whom the player can pay for. */
  dotFunc(): boolean {
    return [...m.st.GetAllHeroData().values()].some(({ id }) => this.getIfDot(id));
  }

  getIfDot(classId: number): boolean {
    const [first] = this.ladderOf(classId);
    return (
      first !== undefined &&
      m.role_m.ifHadRoleId(classId) === true &&
      this.isOpen(first) &&
      first.expend.length > 0 &&
      canPay(first.expend)
    );
  }

  ladderOf(classId: number): IT_instanceBossPerson[] {
    return [...m.st.table.cfg_instanceBossPerson.rows.values()].filter(
      ({ classify }) => classify === classId,
    );
  }

  /** Whether the squad is grown enough for a boss. */
  isOpen({ lv: [heroes = 0, level = 0] }: IT_instanceBossPerson): boolean {
    return m.YMain.isLimit(level, heroes) === true;
  }

  /** What the player can do with a boss, see `EnterType`; nothing before the server has told. */
  enterTypeOf(row: IT_instanceBossPerson): number | undefined {
    const place = this.ladderOf(row.classify).findIndex(({ id }) => id === row.id);
    return this.PBInfo.get(row.classify)?.[place]?.enter_type;
  }

  async personalBossInfo(classId: number): Promise<Answer<unknown>> {
    const answer = await ask(10110001, { type_id: classId });
    if (answer.ok) this.PBInfo.set(classId, answer.data.boss_msg);
    this.changed.dispatch();
    return answer;
  }

  async challengeBoss(copy: number): Promise<Answer<unknown>> {
    const answer = await coverWhile(ask(10110002, { boss_id: copy }));
    if (!answer.ok) return answer;
    // what was known is from before the fight
    this.PBInfo.clear();
    void this.fight.go(copy, answer.data);
    return answer;
  }

  async quickRewards(copy: number): Promise<Answer<unknown>> {
    const answer = await ask(10110004, { boss_id: copy });
    const row = m.st.table.cfg_instanceBossPerson.rows.get(String(copy));
    if (answer.ok) await showGains(answer.data, row?.monster_id[0]);
    return answer;
  }

  leaveFight(): Promise<void> {
    return this.fight.leave();
  }

  /** Leads back into a fight that a lost connection has broken off. */
  pBossRefight(): void {
    hear(10110005, (push) => onceInGame(() => this.fight.go(push.boss_id, push), this));
  }
}

declare global {
  interface Registry {
    percopy_m: PersonalCopyModule;
  }
}
