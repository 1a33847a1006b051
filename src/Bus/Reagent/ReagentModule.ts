import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import type { IT_reagent } from '#tables';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { ReagentMain } from './ReagentMain';

const mainButton = 404;
/** Leads to the heroes, whose window has a tab for reagents. */
const heroButton = 101;

/** Reagents, which raise attributes of all heroes for good; the military rank says how many they bear. */
export class ReagentModule implements AppModule {
  static readonly _name = 'reagent';
  readonly used = new Held(10280001, { id: 0 });
  /** The reagent that the page opens with; 0 leaves it to the page. */
  defaultId = 0;

  start(): void {}

  afterStart(): void {
    onceOpen(UIViewOpenID.UI_REAGENT, this.onFuncOpen, this);
  }

  /** Opens the page, with a reagent of the bag if one leads there. */
  showPanel(item = 0): Promise<void> {
    this.defaultId = item;
    return m.common_tab.showETabViewByType(TabViewType.Equip, ReagentMain._name);
  }

  get rows(): IT_reagent[] {
    return [...m.st.table.cfg_reagent.rows.values()];
  }

  displayRedDot(): boolean {
    return this.rows.some(({ id }) => this.oneRedDot(id));
  }

  /** Whether there is one to take, and the heroes still bear it. */
  oneRedDot(id: number): boolean {
    return m.bag_m.getBagNumByItemId(id) > 0 && this.oneReagentUsedNum(id) < this.limitOf(id).most;
  }

  oneReagentUsedNum(id: number): number {
    const taken = this.used.value?.reagent_msg.find(({ reagent_id }) => reagent_id === id);
    return taken?.reagent_used_num ?? 0;
  }

  /** How many the heroes bear, and from which rank on they bear more. */
  limitOf(id: number): { most: number; next: readonly [rank: number, most: number] | undefined } {
    const rank = m.st.GetRoleRankMilitRank(m.role_m.tallestLevel) ?? 1;
    const steps = m.st.table.cfg_reagent.rows.get(String(id))?.up_limit ?? [];
    return {
      most: steps.findLast(([from]) => from <= rank)?.[1] ?? 0,
      next: steps.find(([from]) => from > rank),
    };
  }

  /** Takes one. */
  async useReagent(reagent_id: number): Promise<Answer<unknown>> {
    const answer = await ask(10280002, { reagent_id });
    if (answer.ok) await this.used.load();
    return answer;
  }

  /** The same from the bag. */
  async send_UseReagent(reagent_id: number): Promise<void> {
    explain(await this.useReagent(reagent_id));
  }

  private onFuncOpen(): void {
    const isShowDot = () => this.displayRedDot();
    addTab(TabViewType.Equip, ReagentMain, '试剂', 'uiRes/main-view/reagents.png', { isShowDot });
    for (const button of [mainButton, heroButton])
      watchDot(button, this.used.changed, m.bag_m.item_num_change, m.role_m.onMilitaryChange);
    void this.used.load();
  }
}

declare global {
  interface Registry {
    reagent: ReagentModule;
  }
}
