import { ServerTime } from '#src/Sys/ServerTime';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { onCampaign } from '../../Common/opening/onCampaign';
import { addTab } from '../../CommonBg/addTab';
import { Standing } from './Standing';
import { CorpsView } from './UI/CorpsView';

const campaign = 7;
const button = 315;
/** Key of its window. */
const tabs = 'Corps';

/** Who has come how far, counted three times in a week. */
export class Corps {
  readonly standing = new Standing();
  /** The campaign has begun, and the player has not looked yet. */
  initCorpRedDot = false;

  listen(): void {
    onCampaign(campaign, {
      open: () => {
        m.main_m.unLockBtnById(button);
        this.initCorpRedDot = !m.uiMgr.isShowing(CorpsView);
        m.main_m.updateBtnById(button);
        this.refresh();
      },
      close: () => {
        m.main_m.lockBtnById(button);
        this.standing.end();
      },
    });
    ServerTime.newDay.add(this.refresh, this);
  }

  afterStart(): void {
    addTab(tabs, CorpsView, '普通副本', 'uiRes/main-view/icon_sys_lingdi_putong.png', {
      onSelect: () => this.reqCorps(),
    });
  }

  show(): Promise<void> {
    return m.common_tab.showETabViewByType(tabs, CorpsView._name);
  }

  hasDot(): boolean {
    return this.initCorpRedDot;
  }

  /** Asks how the player stands, and shows the page when the server has said it. */
  async reqCorps(): Promise<boolean> {
    const answer = await this.standing.load();
    if (!answer.ok) {
      explain(answer);
      return false;
    }
    await m.uiMgr.showUI(CorpsView);
    this.initCorpRedDot = false;
    m.main_m.updateBtnById(button);
    return true;
  }

  /** Asks for the standing that the chapter map shows; `action` runs once it is there. */
  async reqRank(action?: () => void): Promise<boolean> {
    const answer = await ask(10470003, {});
    if (answer.ok) {
      m.map.rank = answer.data.rank ?? 0;
      action?.();
    } else explain(answer);
    return answer.ok;
  }

  /** The open page shows another run or count. */
  private refresh(): void {
    if (m.uiMgr.isShowing(CorpsView)) void this.standing.load();
  }
}
