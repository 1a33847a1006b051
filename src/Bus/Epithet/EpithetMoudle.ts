import { realClock } from '#engine';
import type { vorlane_pt } from '#messages';
import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { dress } from '../Battle/ECS/Systems/dress';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { EpithetMain } from './view/EpithetMain';

type Asked = Promise<Answer<unknown>>;

/** Button of the main screen that leads to the heroes. */
const heroButton = 101;

/** A title that the player has won. */
interface OwnedTitle {
  isSeen: boolean;
  /** When it runs out, by the server's clock in ms; absent for one that stays. */
  readonly ends?: number;
}

/** The titles that the player has won: others read one of them over his leader, and one makes his heroes stronger. */
export class EpithetMoudle implements AppModule {
  static readonly _name = 'epithet';
  /** A title has come, gone, been looked at or been put on. */
  readonly changed = new Signal('epithet');
  /** By their rows in `cfg_title`. */
  readonly activatedList = new Map<number, OwnedTitle>();
  /** The title that shows, and the one whose attributes count; 0 for none. */
  private wearProp = { displayid: 0, arrtributeid: 0 };

  start(): void {}

  afterStart(): void {
    onceOpen(UIViewOpenID.UI_EPITHT, this.onFuncOpen, this);
    this.changed.add(this.showOverLeader, this);
  }

  receive_NewEpithet(): void {
    hear(10330004, ({ epithet_list, epithet_id }) => {
      this.add(epithet_list);
      if (epithet_id) this.wearProp.arrtributeid = epithet_id;
      this.changed.dispatch();
    });
  }

  get wear(): Readonly<typeof this.wearProp> {
    return this.wearProp;
  }

  get activatedNum(): number {
    return this.activatedList.size;
  }

  get activatedEpithetId(): number[] {
    return [...this.activatedList.keys()];
  }

  /** There are titles, and none of them makes the heroes stronger. */
  get couldWearRedDot(): boolean {
    return this.activatedNum > 0 && this.wearProp.arrtributeid <= 0;
  }

  displayRedDot(): boolean {
    return this.couldWearRedDot || [...this.activatedList.values()].some(({ isSeen }) => !isSeen);
  }

  oneEquipt(id: number): OwnedTitle | null {
    return this.activatedList.get(id) ?? null;
  }

  /** Seconds that a title has left; −1 for one that stays, 0 for one that the player hasn't got. */
  timeLeft(id: number): number {
    const title = this.oneEquipt(id);
    if (!title) return 0;
    return title.ends ? Math.max(1, Math.ceil((title.ends - DateUtil.serverTime) / 1000)) : -1;
  }

  showPanel(): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Equip, EpithetMain._name);
  }

  hidePanel(): void {
    m.uiMgr.hideUI(EpithetMain);
  }

  send_EpithetInfo(): Asked {
    return ask(10330001, { id: 0 }, ({ epithet_list, wear_show_id, wear_title_id }) => {
      this.activatedList.clear();
      this.add(epithet_list);
      this.wearProp = { displayid: wear_show_id, arrtributeid: wear_title_id };
      this.changed.dispatch();
    });
  }

  async send_Wear_Attribute(epithet_id: number): Asked {
    return this.put({ arrtributeid: epithet_id }, await ask(10330002, { epithet_id }));
  }

  async send_Wear_Display(epithet_id: number): Asked {
    return this.put({ displayid: epithet_id }, await ask(10330003, { epithet_id }));
  }

  async send_Remove_Display(epithet_id: number): Asked {
    return this.put({ displayid: 0 }, await ask(10330005, { epithet_id }));
  }

  async send_Remove_Att(epithet_id: number): Asked {
    return this.put({ arrtributeid: 0 }, await ask(10330006, { epithet_id }));
  }

  /** The player has looked at a title. */
  async send_viewDetails(epithet_id: number): Asked {
    const answer = await ask(10330007, { epithet_id });
    const title = this.oneEquipt(epithet_id);
    if (answer.ok && title) title.isSeen = true;
    this.changed.dispatch();
    return answer;
  }

  private put(worn: Partial<typeof this.wearProp>, answer: Answer<unknown>): Answer<unknown> {
    if (answer.ok) Object.assign(this.wearProp, worn);
    this.changed.dispatch();
    return answer;
  }

  private add(titles: readonly vorlane_pt.Pt_epithet_msg[]): void {
    for (const { epithet_id, view_flag, surplus_time: left } of titles) {
      const ends = left < 0 ? {} : { ends: DateUtil.serverTime + left * 1000 };
      this.activatedList.set(epithet_id, { isSeen: view_flag, ...ends });
    }
    this.awaitEnd();
  }

  /** Waits for the title that runs out first. */
  private awaitEnd(): void {
    const ends = [...this.activatedList.values()].flatMap(({ ends }) => ends ?? []);
    realClock.clear(this, this.dropEnded);
    if (ends.length === 0) return;
    realClock.once(Math.max(0, Math.min(...ends) - DateUtil.serverTime), this, this.dropEnded);
  }

  /** What has run out is gone at once, whether the server answers or not. */
  private dropEnded(): void {
    for (const [id, { ends }] of this.activatedList) {
      if (!ends || ends > DateUtil.serverTime) continue;
      this.activatedList.delete(id);
      if (this.wearProp.displayid === id) this.wearProp.displayid = 0;
      if (this.wearProp.arrtributeid === id) this.wearProp.arrtributeid = 0;
    }
    this.awaitEnd();
    this.changed.dispatch();
    void this.send_EpithetInfo();
  }

  private showOverLeader(): void {
    const title = m.st.getTitlePath(this.wearProp.displayid) ?? '';
    for (const leader of [m.ecsCtrl.getLeader(), m.ecsCtrl.getFightLeader()])
      if (leader) dress(leader, { title });
  }

  private onFuncOpen(): void {
    const name = m.st.getLanguage(Language.EPITHET_TITLE);
    const icon = 'uiRes/main-view/icon_sys_chenghao.png';
    const coinTypes = [TopCoinType.gold_coin, TopCoinType.diamond];
    const isShowDot = () => this.displayRedDot();
    addTab(TabViewType.Equip, EpithetMain, name, icon, { isShowDot, coinTypes });
    watchDot(heroButton, this.changed);
    void this.send_EpithetInfo();
  }
}

declare global {
  interface Registry {
    epithet: EpithetMoudle;
  }
}
