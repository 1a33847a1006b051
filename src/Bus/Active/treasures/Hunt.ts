import { hear } from '#src/Torv/TorvCore/Net/hear';
import { Told } from '#src/Torv/TorvCore/Net/Told';
import { onCampaign } from '../../Common/opening/onCampaign';
import { watchDot } from '../../Common/opening/watchDot';
import { Board, ticket } from './Board';
import { Caves } from './Caves';
import { huntWindow, registerPages } from './pages';
import { Trader } from './Trader';
import { TreasuresHoleView } from './UI/TreasuresHoleView';

const campaign = 10;
const button = 318;

/** The hunt: caves full of miners, a board to dig, and a shop for what it yields. */
export class Hunt {
  /** How the player stands; without a value there has been no hunt yet. */
  readonly treasuresData = new Told<10500001>();
  readonly board = new Board(this.treasuresData);
  readonly trader = new Trader(this.treasuresData);
  readonly caves = new Caves(this.treasuresData);
  /** By the device's clock, in ms since 1970: the server tells of it before it has told the time. */
  private endsAt = 0;

  listen(): void {
    const { treasuresData } = this;
    onCampaign(campaign, {
      open: () => {
        m.main_m.unLockBtnById(button);
        m.dailyTask_m.setBonus([[ticket, 1]]);
      },
      close: () => {
        m.dailyTask_m.setBonus([]);
        this.endsAt = 0;
        treasuresData.changed.dispatch();
        m.main_m.updateBtnById(button);
        m.main_m.lockBtnById(button);
      },
    });
    hear(10500001, (state) => {
      this.endsAt = Date.now() + state.end_time * 1000;
      treasuresData.set(state);
    });
    watchDot(button, treasuresData.changed, m.bag_m.item_num_change);
  }

  afterStart(): void {
    registerPages();
  }

  /** Whole seconds until the end; 0 when it is over. */
  get left(): number {
    return Math.max(0, Math.ceil((this.endsAt - Date.now()) / 1000));
  }

  show(): Promise<void> {
    return m.common_tab.showETabViewByType(huntWindow, TreasuresHoleView._name);
  }

  hasDot(): boolean {
    return this.left > 0 && this.board.hasDot;
  }
}
