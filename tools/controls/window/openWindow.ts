import { stage } from '#engine';
import { CommonTabModule } from '#src/Bus/CommonBg/CommonTabModule';
import { ETabBtn } from '#src/Bus/CommonBg/ETabBtn';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { startModules } from '../startModules';
import { purse } from '../workshop/Purse';
import { InputsView } from './InputsView';
import { ListsView } from './ListsView';
import { SquadView } from './SquadView';

const type = 'Controls';

/** Three heroes of the first classes. */
const role_m = {
  getRolesArr: () => [1, 2, 3].map((id) => ({ h_id: id, role_id: id, grade: id * 14 })),
  set_Er_CurRoleId: () => {},
  createNextRole: () => {},
};

const common_tab = new CommonTabModule(new TorvApp());

/** Opens a window with a tab for each page, as features do. */
export async function openWindow(): Promise<void> {
  await startModules(stage);
  if (m.common_tab !== common_tab) registerTabs();
  await common_tab.showETabViewByType(type);
}

function registerTabs(): void {
  Object.assign(m, { YMain: purse, role_m, common_tab });
  common_tab.afterStart();
  const icon = (name: string) => `uiRes/main-view/icon_sys_${name}.png`;
  common_tab.registETabBtn(ETabBtn.create(type, ListsView, '列表', icon('daoju')));
  common_tab.registETabBtn(ETabBtn.create(type, InputsView, '输入', icon('yaoji')));
  common_tab.registETabBtn(ETabBtn.create(type, SquadView, '小队', icon('zhanbei')));
}
