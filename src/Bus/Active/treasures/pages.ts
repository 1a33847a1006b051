import { addTab } from '../../CommonBg/addTab';
import { TreasuresHoleView } from './UI/TreasuresHoleView';

/** Key of the window with the pages of the hunt. */
export const huntWindow = 'Treasures';

const icon = (name: string): string => `uiRes/main-view/icon_sys_${name}.png`;

export function registerPages(): void {
  addTab(huntWindow, TreasuresHoleView, '猎荒战役', icon('baozangdongku'));
}
