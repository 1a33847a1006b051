import type { AppModule } from '#src/Torv/TorvCore/Module';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { onceOpen } from '../Common/opening/onceOpen';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { YueKaDlg } from './UI/YueKaDlg';

const view = 400602;
const icon = 'uiRes/yueka/icon_sys_yueka.png';

/** Supply cards: for a week or a month a parcel comes each morning. */
export class YueKaModule implements AppModule {
  static readonly _name = 'yueka_m';
  /** The player's cards; a push also tells what one has just brought. */
  readonly cards = new Held(10540001, { id: 1 });
  private isInited = false;

  start(): void {}

  initModule(): void {
    if (this.isInited) return;
    this.isInited = true;
    if (m.YMain.get_is_open(view)) this.open();
    else onceOpen(view, this.open, this);
  }

  showYueKaDlg(): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Welfare, YueKaDlg._name);
  }

  /** Parcels come by mail, which has a dot of its own. */
  showYueKaDot(): boolean {
    return false;
  }

  private open(): void {
    addTab(TabViewType.Welfare, YueKaDlg, '军备补给', icon, { isShowDot: () => this.showYueKaDot() });
    hear(10540001, (push) => {
      this.cards.set(push);
      const brought = push.card_info.find(({ goods }) => goods.length > 0);
      if (brought) void openWith('PrayGetAwardTip', brought.goods);
    });
  }
}

declare global {
  interface Registry {
    yueka_m: YueKaModule;
  }
}
