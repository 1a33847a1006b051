import { stage } from '#engine';
import { vorlane_pt } from '#messages';
import { BagModule } from '#src/Bus/Bag/BagModule';
import { Location } from '#src/Bus/Bag/Inventory';
import { BattleModule } from '#src/Bus/Battle/BattleModule';
import { CommonTabModule } from '#src/Bus/CommonBg/CommonTabModule';
import { ComposeModule } from '#src/Bus/Compose/ComposeModule_torv';
import { ComposeForgeModule } from '#src/Bus/ComposeForge/ComposeForgeModule_torv';
import { EquipModule } from '#src/Bus/Equip/EquipModule';
import { ForgeModule } from '#src/Bus/Forge/ForgeModule';
import { ForgeModule as ForgePages } from '#src/Bus/Forge/ForgeModule_torv';
import { MainModule } from '#src/Bus/Main/MainModule_torv';
import { YMainModule } from '#src/Bus/Main/YMainModule';
import { RoleModule } from '#src/Bus/Role/RoleModule';
import { VipControl } from '#src/Bus/shop/VipControl';
import { FUNC_OPEN_EVENT_KEY } from '#src/Const/playerEvents';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { alloy, gold } from '../../../content/tables/kit/goods';
import { gearItem, tiers } from '../../../content/tables/kit/growth';
import { startModules } from '../../controls/startModules';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';

const level = 120;

await openStage();
await startModules(stage);

const on = (): void => {};
/** Every recipe there is. */
const compound_list = [...m.st.table.cfg_compound.rows.keys()].map((id) => ({
  small_card_id: Number(id),
  compound_times: 0,
}));
const answers: { readonly [id: number]: object } = { 10060009: { res: { result: 1 }, compound_list } };
const request = (id: number, _: object, answer: (reply: { data: object }) => void): void => {
  if (answers[id]) answer({ data: answers[id] });
};
Object.assign(m, { netMgr: { on, tagLogOn: on, request }, role_m: new RoleModule() });
Object.assign(m, {
  battle_m: new BattleModule(new TorvApp()),
  vip: new VipControl(new TorvApp()),
  YMain: new YMainModule(),
  bag_m: new BagModule(),
  equip_m: new EquipModule(),
  common_tab: new CommonTabModule(new TorvApp()),
  main_m: new MainModule(new TorvApp()),
  compose_m: new ComposeModule(),
  ecsCtrl: { figuresOf: () => [] },
});
Object.assign(m, {
  composeForge_m: new ComposeForgeModule(),
  forge: new ForgeModule(),
  forge_m: new ForgePages(),
});
m.main_m.initModule();
// the buttons of the main screen, which ask for their dots
const { compose_m, forge_m } = m;
const updateBtnById = (button: number): unknown =>
  button === 401 ? compose_m.hasItemCompose() : forge_m.getActiveNum();
Object.assign(m.main_m, { updateBtnById });
m.common_tab.afterStart();
// "?alone" is the game without crafting
const isAlone = location.search === '?alone';
if (!isAlone) {
  m.compose_m.afterStart();
  m.composeForge_m.afterStart();
}

/** A full squad, two hundred pieces of which no three are alike, and money for anything. */
const hero_list = [1, 2, 3, 4, 5].map((id) =>
  vorlane_pt.Pt_HeroMsg.create({ id, hero_id: id, index_id: id, grade: level, hero_name: '' }),
);
const asset = [{ asset_type: gold, asset_num: 1_000_000_000 }];
m.YMain.initPlayer(vorlane_pt.Pt_RoleInfo.create({ role_id: 1, nickname: '统帅', hero_list, asset }));
const positions = [2, 3, 4, 5, 8, 9, 10, 11];
const pieces = Array.from({ length: 200 }, (_, i) =>
  vorlane_pt.Pt_GoodsMsg.create({
    id: i + 2,
    base_id: gearItem(1 + (i % tiers), 3, positions[Math.floor(i / tiers) % positions.length] ?? 2),
    num: 1,
  }),
);
m.bag_m.initBagNumMap(pieces);
for (const view_id of isAlone ? [] : [391201, 391202, 391203, 391204, 391205]) {
  m.gEventMgr.event(FUNC_OPEN_EVENT_KEY, { view_id });
}
repeat(60, frame);

let left = 100;
window.measurements = {
  /** A little alloy comes and goes. */
  change: () =>
    repeat(30, () => {
      left = 150 - left;
      m.bag_m.gainAllItems(
        [vorlane_pt.Pt_GoodsMsg.create({ id: 1, base_id: alloy, num: left })],
        Location.bag,
      );
      frame();
    }),
  /** From another tab to the gear, with all its categories open. */
  visits: async () => {
    for (let i = 0; i < 10; i++) {
      await m.compose_m.showComposeUIView(0, 0, 391203);
      frame();
      await m.compose_m.showComposeUIView();
      frame();
    }
    return 10;
  },
};
