/*
 * Puts the modules that hero pages need on the global `m` and then gives the player five heroes.
 * `loadSquad` has to run first, because `initSquad` works through `m.YMain`, which it puts there.
 * The caller's `netMgr` goes onto `m` unchanged, so its functions decide what the modules hear.
 */
import { vorlane_pt } from '#messages';
import { BagModule } from '#src/Bus/Bag/BagModule';
import { BattleModule } from '#src/Bus/Battle/BattleModule';
import { CommonTabModule } from '#src/Bus/CommonBg/CommonTabModule';
import { EquipModule } from '#src/Bus/Equip/EquipModule';
import { MainModule } from '#src/Bus/Main/MainModule_torv';
import { YMainModule } from '#src/Bus/Main/YMainModule';
import { RoleModule } from '#src/Bus/Role/RoleModule';
import { VipControl } from '#src/Bus/shop/VipControl';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';

/** Takes in the modules that pages of heroes ask. `netMgr` plays the server. */
export function loadSquad(netMgr: object): void {
  const app = new TorvApp();
  // Assigned separately, because the constructors below run before their own `Object.assign`
  // writes anything: only this way are `netMgr` and `role_m` on `m` by then.
  Object.assign(m, { netMgr, role_m: new RoleModule() });
  Object.assign(m, {
    battle_m: new BattleModule(app),
    vip: new VipControl(app),
    YMain: new YMainModule(),
    bag_m: new BagModule(),
    equip_m: new EquipModule(),
    common_tab: new CommonTabModule(app),
    main_m: new MainModule(app),
    ecsCtrl: { figuresOf: () => [] },
  });
  m.main_m.initModule();
  m.common_tab.afterStart();
}

/** One hero of each class, all of one level, with money for anything. */
export function initSquad(grade: number): void {
  const hero_list = [1, 2, 3, 4, 5].map((id) =>
    vorlane_pt.Pt_HeroMsg.create({ id, hero_id: id, index_id: id, grade, hero_name: '' }),
  );
  const asset = [{ asset_type: 2, asset_num: 1_000_000_000 }];
  m.YMain.initPlayer(vorlane_pt.Pt_RoleInfo.create({ role_id: 1, nickname: '统帅', hero_list, asset }));
}
