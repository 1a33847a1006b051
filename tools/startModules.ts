import { loader, type Node, set } from '#engine';
import { BossCommonModule } from '#src/Bus/BossCommon/BossCommonModule';
import common from '#src/Bus/Common/feature';
import { CommonTabModule } from '#src/Bus/CommonBg/CommonTabModule';
import { CommonTipsModule } from '#src/Bus/CommonTips/CommonTipsModule';
import { shaderFiles } from '#src/Bus/D3/Materials/setUpMaterials';
import { YD3Mgr } from '#src/Bus/D3/YD3Mgr';
import { SettingModule } from '#src/Bus/Setting/SettingModule_torv';
import { Store } from '#src/Bus/Store/Store';
import { addKinds } from '#src/Bus/UE/addKinds';
import { ResConfig } from '#src/Config/ResConfig';
import { GameConfig } from '#src/GameConfig';
import { GEventMgr } from '#src/Sys/GEventMgr';
import { RuntimeMgr } from '#src/Sys/RuntimeMgr';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { LOG_LEVEL, Log } from '#src/Torv/TorvCore/utils/ELog';
import { AudioMgr } from '#src/Torv/TorvEngine/AudioMgr/AudioMgr';
import { LUEMgr } from '#src/Torv/TorvEngine/EngineUI/LUEMgr';
import { LUIMgr } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import { LPoolMgr } from '#src/Torv/TorvEngine/ObjPool/LPoolMgr';
import { LResMgr } from '#src/Torv/TorvEngine/ResMgr/LResMgr';

let started: Promise<void> | null = null;

/** Starts those modules of the client that the pages need, once for all of them. Maps and views show on the given node. */
export function startModules(ground?: Node): Promise<void> {
  started ??= start();
  if (ground) {
    const add = (node: Node, layer: number): Node => ground.addChild(set(node, { zOrder: layer }));
    Object.assign(m, { gLayerMgr: { addToLayerByType: add, addNodeToLayer: add } });
  }
  return started;
}

async function start(): Promise<void> {
  const app = new TorvApp();
  if (!('ELog' in globalThis)) Object.assign(globalThis, { ELog: new Log() });
  ELog.logLv = LOG_LEVEL.WARN;
  Object.assign(globalThis, { m: app.m });
  app.loadModule(AudioMgr);
  app.loadModule(RuntimeMgr);
  app.loadModule(GEventMgr);
  app.loadModule(LPoolMgr);
  app.loadModule(LResMgr);
  app.loadModule(LUIMgr);
  app.loadModule(LUEMgr);
  app.loadModule(YD3Mgr);
  app.loadModule(Store);
  app.loadModule(CommonTipsModule);
  GameConfig.init([common]);
  // there is no player whose money its windows would follow
  Object.assign(m, { common_tab: new CommonTabModule(app) });
  await app.startUp();
  // without their pages, which would need the whole game
  Object.assign(m, { setting_m: new SettingModule(app), bossCommon_m: new BossCommonModule(app) });
  await loader.load([ResConfig.table.item_json, ...shaderFiles]);
  m.yd3Mgr.customInit();
  m.st.parse();
  addKinds();
  m.ueMgr.init();
}
