import type { vorlane_pt } from '#messages';
import { dealtChests } from '#src/Const/dealtChests';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { askTwice } from '#src/Torv/TorvCore/Net/askTwice';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import type { IT_identifyTreasures } from '#tables';
import { goodsIn } from '../../Common/goods/goodsIn';
import { onCampaign } from '../../Common/opening/onCampaign';
import { watchDot } from '../../Common/opening/watchDot';
import { addTab } from '../../CommonBg/addTab';
import { Chances } from './Chances';
import { AppraiseView } from './UI/AppraiseView';

const campaign = 8;
const button = 316;
/** Key of its window. */
const tabs = 'AppraiseView';

/** Lays out the chests of a deal. */
export type DealAction = (chests: readonly IT_identifyTreasures[]) => void;

/** Chests of which one may be opened, for whoever has spent enough gold. */
export class Appraisal {
  readonly chances = new Chances();
  /** Chests lie before the player, and none of them is open. */
  isLottery = false;
  /** The opening of a chest that is not answered yet: there is one for each deal. */
  private claim: Promise<boolean> | undefined;

  get isClaiming(): boolean {
    return this.claim !== undefined;
  }

  listen(): void {
    onCampaign(campaign, {
      open: () => {
        m.main_m.unLockBtnById(button);
        if (m.uiMgr.isShowing(AppraiseView)) {
          void this.chances.load().then(() => this.isLottery || resetPage());
        }
      },
      close: () => {
        m.main_m.lockBtnById(button);
        this.chances.end();
        if (!this.isLottery) resetPage();
      },
    });
    hear(10480003, (award) => this.onGetAward(award));
    hear(10480001, (push) => this.chances.set(push));
    watchDot(button, this.chances.changed);
  }

  afterStart(): void {
    addTab(tabs, AppraiseView, '鉴宝', 'uiRes/main-view/icon_sys_jianbao.png', {
      isShowDot: () => this.hasDot(),
      onSelect: () => this.reqLottery(),
    });
  }

  show(): Promise<void> {
    return m.common_tab.showETabViewByType(tabs, AppraiseView._name);
  }

  hasDot(): boolean {
    return this.chances.times !== 0;
  }

  /** Asks for the chances, and shows the page when the server has told them. */
  async reqLottery(action?: () => void): Promise<boolean> {
    const answer = await this.chances.load();
    if (!answer.ok) {
      explain(answer);
      return false;
    }
    await m.uiMgr.showUI(AppraiseView);
    action?.();
    return true;
  }

  /** Has chests laid out. The server keeps them until one is open: a deal that nobody sees comes again the next time. */
  async reqDeal(action: DealAction): Promise<Answer<unknown>> {
    // a claim that has to be repeated must not meet the next chests
    await this.claim;
    const answer = await ask(10480002, {});
    if (!answer.ok || !m.uiMgr.isShowing(AppraiseView)) return answer;
    const { info_list } = answer.data;
    const chests = info_list.flatMap((id) => m.st.table.cfg_identifyTreasures.rows.get(String(id)) ?? []);
    if (chests.length !== dealtChests) {
      ELog.e(`A deal of ${info_list.length} chests, ${chests.length} of them known`);
      return answer;
    }
    this.isLottery = true;
    this.chances.use();
    action(chests);
    return answer;
  }

  /**
   * Opens a chest, and tells what was in it once the player has seen it open; whoever asks for another one meanwhile gets
   * the same answer.
   */
  reqGetAward(stall_id: number, action?: () => void, shown?: Promise<void>): Promise<boolean> {
    this.claim ??= this.open(stall_id, action, shown).finally(() => {
      this.claim = undefined;
    });
    return this.claim;
  }

  private async open(stall_id: number, action?: () => void, shown?: Promise<void>): Promise<boolean> {
    const endDraw = m.bag_m.beginDraw();
    const [answer] = await Promise.all([askTwice(10480003, { stall_id }), shown]);
    endDraw();
    if (answer.ok) {
      this.isLottery = false;
      void m.common_popUp_m.showGainGoods(goodsIn(answer.data));
      action?.();
    } else explain(answer);
    return answer.ok;
  }

  /** The server has opened one by itself. */
  private onGetAward(award: vorlane_pt.Sc_10480003): void {
    this.isLottery = false;
    this.chances.set();
    void m.common_popUp_m.showGainGoods(goodsIn(award));
    resetPage();
  }
}

/** A page that is hidden begins anew by itself. */
function resetPage(): void {
  if (m.uiMgr.isShowing(AppraiseView)) m.uiMgr.getUI(AppraiseView)?.reset();
}
