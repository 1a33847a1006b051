import { beforeEach, expect, it } from 'vitest';
import { Label } from '#engine';
import common from '#src/Bus/Common/feature';
import { ComposeType } from '#src/Const/craftTabs';
import { FUNC_OPEN_EVENT_KEY } from '#src/Const/playerEvents';
import { GameConfig } from '#src/GameConfig';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { smallStore } from '../../../test/smallStore';
import { frames } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { CommonTabModule } from '../CommonBg/CommonTabModule';
import { ETabUIView } from '../CommonBg/ETabUIView';
import { ComposeModule } from './ComposeModule_torv';
import { ComposeUIView } from './view/ComposeUIView';

const [helmet, key] = [1, 2];
/** Requests for the list that wait for an answer. */
let waiting: (() => void)[] = [];

beforeEach(async () => {
  await openViews();
  GameConfig.init([common]);
  waiting = [];
  const st = smallStore({
    cfg_language: {},
    cfg_item: { [helmet]: { name: '头盔', rare: 1 }, [key]: { name: '钥匙', rare: 1 } },
    cfg_compoundAll: {
      1: { name: '装备', open_id: ComposeType.EQUIP, sort: 1, group_id: [helmet] },
      2: { name: '座驾', open_id: ComposeType.ITEM, sort: 1, group_id: [key] },
    },
    cfg_compound: { [helmet]: { item_id: helmet }, [key]: { item_id: key } },
  });
  const compound_list = [helmet, key].map((small_card_id) => ({ small_card_id, compound_times: 0 }));
  const request = (_: number, __: object, reply: (head: object) => void): void => {
    waiting.push(() => reply({ data: { res: { result: 1 }, compound_list } }));
  };
  Object.assign(m, {
    st: Object.assign(st, { getLanguage: String }),
    netMgr: { request, on: () => () => {} },
    main_m: { updateBtns() {} },
    bag_m: { item_num_change: new Signal(), getBagNumByItemId: () => 0 },
    equip_m: { equip_change: new Signal() },
    role_m: { roleDataChange: new Signal(), getRolesArr: () => [] },
    YMain: { coinItemChange: new Signal(), getCurrencyItemByTypes: () => [], get_is_open: () => true },
    common_tab: new CommonTabModule(new TorvApp()),
  });
  Object.assign(m, { compose_m: new ComposeModule() });
  m.compose_m.afterStart();
  for (const view_id of [ComposeType.EQUIP, ComposeType.ITEM]) {
    m.gEventMgr.event(FUNC_OPEN_EVENT_KEY, { view_id });
  }
});

const answer = (): void => {
  for (const reply of waiting.splice(0)) reply();
};
/** What the open page lists. */
function shownCategory(): string | undefined {
  const title = m.uiMgr.getUI(ComposeUIView)?.ui.parentList.getCell(0)?.getChildByName('titleBox');
  const label = title?.getChildByName('title');
  return m.uiMgr.isShowing(ComposeUIView) && label instanceof Label ? label.text : undefined;
}

it('of two tabs tapped while the list is on its way the second shows the page that both share', async () => {
  void m.compose_m.showComposeUIView();
  await expect.poll(() => frames(2) ?? m.uiMgr.getUI(ETabUIView)?.btnSelectIndex).toBe(0);
  void m.uiMgr.getUI(ETabUIView)?.onTabBtnSelect(1);
  answer();
  await expect.poll(() => frames(2) ?? shownCategory()).toBe('座驾');
  frames(10, 50);
  expect(shownCategory()).toBe('座驾');
});

it('no page opens for a window that was closed while the list was on its way', async () => {
  void m.compose_m.showComposeUIView();
  await expect.poll(() => frames(2) ?? m.uiMgr.getUI(ETabUIView)?.btnSelectIndex).toBe(0);
  m.common_tab.hideETabView();
  answer();
  await new Promise((settle) => setTimeout(settle, 50));
  frames(10, 50);
  expect(m.uiMgr.isShowing(ComposeUIView)).toBe(false);
});
