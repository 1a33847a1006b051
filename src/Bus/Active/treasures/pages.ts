import { addTab } from '../../CommonBg/addTab';
import { TreasureShopView } from './UI/TreasureShopView';
import { TreasuresHoleView } from './UI/TreasuresHoleView';
import { TreasuresView } from './UI/TreasuresView';

/** Key of the window with the pages of the hunt. */
export const huntWindow = 'Treasures';

const icon = (name: string): string => `uiRes/main-view/icon_sys_${name}.png`;

export function registerPages(): void {
  addTab(huntWindow, TreasuresHoleView, '猎荒战役', icon('baozangdongku'));
  addTab(huntWindow, TreasuresView, '探索物资', icon('shenmibaozang'), {
    isShowDot: () => m.active_m.treasuresDot(),
  });
  addTab(huntWindow, TreasureShopView, '流浪商人', icon('baozangshangren'));
}
