import { loader, type Node } from '#engine';
import { shaderFiles } from '#src/Bus/D3/Materials/setUpMaterials';
import { YD3Mgr } from '#src/Bus/D3/YD3Mgr';
import { SettingModule } from '#src/Bus/Setting/SettingModule_torv';
import { Store } from '#src/Bus/Store/Store';
import { ResConfig } from '#src/Config/ResConfig';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { LOG_LEVEL, Log } from '#src/Torv/TorvCore/utils/ELog';
import { LPoolMgr } from '#src/Torv/TorvEngine/ObjPool/LPoolMgr';
import { LResMgr } from '#src/Torv/TorvEngine/ResMgr/LResMgr';

/** Starts those modules of the client that a map needs. Its scenes show on the given node. */
export async function startModules(ground: Node): Promise<void> {
  const app = new TorvApp();
  if (!('ELog' in globalThis)) Object.assign(globalThis, { ELog: new Log() });
  ELog.logLv = LOG_LEVEL.WARN;
  Object.assign(globalThis, { m: app.m });
  Object.assign(m, { gLayerMgr: { addToLayerByType: (node: Node) => ground.addChild(node) } });
  app.loadModule(LPoolMgr);
  app.loadModule(LResMgr);
  app.loadModule(YD3Mgr);
  app.loadModule(Store);
  app.loadModule(SettingModule);
  await loader.load([ResConfig.table.item_json, ...shaderFiles]);
  m.yd3Mgr.customInit();
  m.st.parse();
}
