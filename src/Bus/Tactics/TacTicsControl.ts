import type { vorlane_pt } from '#messages';
import { Language } from '#src/Const/Language';
import { Toast } from '#src/core/utils/Toast';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import type { IT_tactics } from '#tables';
import { Ladder, type Rung } from '../Common/growth/Ladder';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { canPay } from '../Common/prices/purse';
import { addTab } from '../CommonBg/addTab';
import { stepsByType, type TacticStep } from './tacticSteps';
import { TacticsMain } from './UI/TacticsMain';

export const TACTICS_VIEW_ID = 400401;
const mainButton = 317;

type Asked = Promise<Answer<unknown>>;

const levels = new Ladder('cfg_tactics', {
  gives: (row) => row.attribute_all,
  price: (_, next) => next.stuff,
  ends: (now, next) => now.type !== next.type,
});

/** Tactics: how the squad stands, and what each position gives. */
export class TacTicsControl implements AppModule {
  static readonly _name = 'tacTics';
  readonly info = new Held(10510001, {});
  private steps: ReadonlyMap<number, readonly TacticStep[]> | undefined;

  start(): void {}

  afterStart(): void {
    onceOpen(TACTICS_VIEW_ID, this.onFuncOpen, this);
  }

  showTacticsMain(): Promise<void> {
    return m.common_tab.showETabViewByType(TacticsMain._name, TacticsMain._name);
  }

  showTacticsDot(): boolean {
    return this.getAllTacTicsIds().some((id) => this.getTacticsRedState(id));
  }

  /** One row of each tactic: the level that it has, or the first. */
  getAllTacTicsIds(): number[] {
    return [...this.stepsOfAll].map(([type, [first]]) => this.getTacticsIdByType(type) ?? first?.row.id ?? 0);
  }

  /** Level of a tactic that the player has. */
  getTacticsIdByType(type: number): number | undefined {
    return this.owned.find(({ tactics_id }) => m.st.getTacticsItem(tactics_id)?.type === type)?.tactics_id;
  }

  /** The tactic in use; 0 is none. */
  getFightTacTicsId(): number {
    return this.info.value?.tactics_id ?? 0;
  }

  isOwned(id: number): boolean {
    return this.owned.some(({ tactics_id }) => tactics_id === id);
  }

  /** What a tactic gives, and its next step, which for a locked one unlocks it. */
  rungOf(id: number): Rung<IT_tactics> {
    return levels.at(m.st, this.isOwned(id) ? id : id - 1);
  }

  /** Whether the next step can be paid for. */
  getTacticsRedState(id: number): boolean {
    const { next, price } = this.rungOf(id);
    return next !== undefined && canPay(price);
  }

  /** The levels of a tactic that add something for everybody, or for a position. */
  stepsOf(id: number, adds: 'skill' | 'position'): TacticStep[] {
    const steps = this.stepsOfAll.get(m.st.getTacticsItem(id)?.type ?? 0) ?? [];
    return steps.filter(({ all_skill, attribute_add, skill_add }) =>
      adds === 'skill' ? all_skill.length > 0 : attribute_add.length + skill_add.length > 0,
    );
  }

  getPosName(position: number): string {
    return m.st.getLanguage(Language.TACTICS_POS_1 + position - 1);
  }

  getTacticsPosInfoById(id: number): readonly vorlane_pt.Pt_TacticsPosInfo[] {
    return this.owned.find(({ tactics_id }) => tactics_id === id)?.pos_info ?? [];
  }

  /** Who stands in a position of a tactic. */
  heroAt(id: number, position: number) {
    const place = this.getTacticsPosInfoById(id).find(({ pos_id }) => pos_id === position);
    return m.role_m.getRoleById(place?.hero_id);
  }

  /** Uses a tactic. */
  sendFightTacticsId(tactics_id: number): Asked {
    return this.change(ask(10510005, { tactics_id }), Language.TACTICS_POS_UP);
  }

  /** Takes the next step of a tactic; one that was locked is in use from then on. */
  async upgrade(id: number): Asked {
    const { next } = this.rungOf(id);
    const isOwned = this.isOwned(id);
    const request = { old_tactics_id: isOwned ? id : 0, new_tactics_id: next?.id ?? 0 };
    const text = isOwned ? Language.TACTICS_POS_UPGRADE : Language.TACTICS_POS_UNLOCK;
    const answer = await this.change(ask(10510006, request), text);
    return answer.ok && !isOwned ? this.sendFightTacticsId(request.new_tactics_id) : answer;
  }

  /** Exchanges who stands in two positions. */
  async sendChangePosHero(
    tactics_id: number,
    pos1: number,
    pos2: number,
  ): Promise<Answer<unknown> | undefined> {
    if (pos1 !== pos2) {
      return this.change(ask(10510004, { tactics_id, pos1, pos2 }), Language.TACTICS_POS_SWAP);
    }
    Toast.Show(m.st.getLanguage(Language.TACTICS_SKILL_SANME_POS));
    return undefined;
  }

  private get owned(): readonly vorlane_pt.Pt_Tactics[] {
    return this.info.value?.tactics ?? [];
  }

  private get stepsOfAll(): ReadonlyMap<number, readonly TacticStep[]> {
    this.steps ??= stepsByType(m.st.getAllTactics().values());
    return this.steps;
  }

  private async change(request: Asked, success: number): Asked {
    const answer = await request;
    if (answer.ok) {
      Toast.Show(m.st.getLanguage(success));
      await this.info.load();
    }
    return answer;
  }

  private onFuncOpen(): void {
    const name = m.st.getLanguage(Language.TACTICS);
    const isShowDot = () => this.showTacticsDot();
    addTab(TacticsMain._name, TacticsMain, name, 'uiRes/main-view/tactics.png', { isShowDot });
    watchDot(mainButton, this.info.changed, m.bag_m.item_num_change);
    // who joins takes a free position
    m.role_m.onRoleAdd.add(() => void this.info.load());
    void this.info.load();
  }
}

declare global {
  interface Registry {
    tacTics: TacTicsControl;
  }
}
