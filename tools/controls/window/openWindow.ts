/*
 * Opens a tabbed window through one tab module that is created when this code loads and used for
 * every call. The modules are started first, then the tabs are registered if needed, and only then
 * is the window shown by its type.
 */
import { stage } from '#engine';
import { CommonTabModule } from '#src/Bus/CommonBg/CommonTabModule';
import { ETabBtn } from '#src/Bus/CommonBg/ETabBtn';
import { Currencies } from '#src/Bus/Main/Currencies';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { startModules } from '../../startModules';
import { InputsView } from './InputsView';
import { ListsView } from './ListsView';

const type = 'Controls';

const common_tab = new CommonTabModule(new TorvApp());

/** Opens a window with a tab for each page, as features do. */
export async function openWindow(): Promise<void> {
  await startModules(stage);
  // Once this module stands in m, later calls skip the registration, so the tabs are not added a
  // second time.
  if (m.common_tab !== common_tab) registerTabs();
  await common_tab.showETabViewByType(type);
}

function registerTabs(): void {
  Object.assign(m, { YMain: new Currencies(), common_tab });
  common_tab.afterStart();
  const icon = (name: string) => `uiRes/main-view/icon_sys_${name}.png`;
  common_tab.registETabBtn(ETabBtn.create(type, ListsView, '列表', icon('beibao')));
  common_tab.registETabBtn(ETabBtn.create(type, InputsView, '输入', icon('qianghua')));
}
