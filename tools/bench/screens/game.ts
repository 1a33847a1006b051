import { loader, stage } from '#engine';
import { vorlane_pt } from '#messages';
import { BagModule } from '#src/Bus/Bag/BagModule';
import { BattleModule } from '#src/Bus/Battle/BattleModule';
import { OutpostGround } from '#src/Bus/Battle/MainBattle/UI/OutpostGround';
import { CommonTabModule } from '#src/Bus/CommonBg/CommonTabModule';
import { MainModule } from '#src/Bus/Main/MainModule_torv';
import { YMainModule } from '#src/Bus/Main/YMainModule';
import { MapModule } from '#src/Bus/Map/MapModule';
import { RoleModule } from '#src/Bus/Role/RoleModule';
import { VipControl } from '#src/Bus/shop/VipControl';
import { TaskModule } from '#src/Bus/Task/TaskModule';
import { MainViewState } from '#src/Const/MainViewState';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';
import { type Drawn, drawnIn } from './drawn';

declare global {
  interface Window {
    /** What the main screen shows. */
    drawn: readonly Drawn[];
  }
}

/** The main screen of a player to whom everything is open. */
await openStage();
await startModules(stage);

AudioManager.ins.updateBGM = () => {};
const request = (): void => {};
const heroes = [1, 2, 3, 4, 5].map((id) =>
  vorlane_pt.Pt_HeroMsg.create({ id, hero_id: id, index_id: id, grade: 120, hero_name: '' }),
);
Object.assign(m, {
  netMgr: { request },
  bag_m: new BagModule(),
  battle_m: new BattleModule(new TorvApp()),
  map: new MapModule(new TorvApp()),
  role_m: new RoleModule(),
  task_m: new TaskModule(),
  vip: new VipControl(new TorvApp()),
  YMain: new YMainModule(),
  common_tab: new CommonTabModule(new TorvApp()),
  main_m: new MainModule(new TorvApp()),
});
m.main_m.initModule();
const asset = [1, 2].map((asset_type) => ({ asset_type, asset_num: 480_000 }));
m.YMain.initPlayer(
  vorlane_pt.Pt_RoleInfo.create({
    role_id: 1,
    nickname: '统帅',
    fighting: 173_757,
    hero_list: heroes,
    asset,
  }),
);
for (const { id } of m.st.table.cfg_uiview.rows.values()) m.YMain.set_is_open(id, true);
// effects move all the time; they are measured elsewhere
m.ueMgr.show = () => undefined;
await m.uiMgr.showUI(OutpostGround);
await m.main_m.showMainView(MainViewState.FIELD);

frame();
await loader.load(drawnIn(stage).flatMap((drawn) => ('skin' in drawn ? drawn.skin : [])));
repeat(3, frame);
window.drawn = drawnIn(stage);
window.measurements = { still: () => repeat(30, frame) };
