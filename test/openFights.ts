import { vi } from 'vitest';
import { ECSCtrl } from '../src/Bus/Battle/EcsCtrl/ECSCtrl';
import { setFightHost } from '../src/Bus/Battle/rules/FightHost';
import { gameHost } from '../src/Bus/Battle/show/gameHost';
import common from '../src/Bus/Common/feature';
import { GameConfig } from '../src/GameConfig';
import { ECSWorld } from '../src/Torv/TorvCore/ECS/ECSWorld';
import { TorvApp } from '../src/Torv/TorvCore/TorvApp';
import { type MapFile, mapPath } from '../src/Torv/TorvEngine/Map/MapFile';
import { serve } from './files';
import { emptyScene, figure, load3D } from './files3D';
import { open3D } from './open3D';
import { type FewRows, smallStore } from './smallStore';

GameConfig.init([common]);

/** Size of the maps in cells. */
const size = 20;

/**
 * A world on empty ground, for fights: all figures look alike, and the server is silent. `maps` tells what stands on
 * each map. The answer ends it.
 */
export async function openFights(
  rows: FewRows,
  maps: Readonly<Record<number, MapFile['itemData']>>,
): Promise<() => void> {
  await open3D();
  for (const level of ['i', 'w', 'e'] as const) vi.spyOn(ELog, level).mockImplementation(() => {});
  const ids = Object.keys(maps).map(Number);
  const quiet = { showChangeWait() {}, hideChangeWait() {}, updateWaitViewContent() {} };
  Object.assign(m, {
    st: smallStore({
      cfg_map: Object.fromEntries(ids.map((id) => [id, { mapUrl: `${id}.ls` }])),
      cfg_hero: { 1: { model_id: 1, radius: 0.5, type: 1 } },
      cfg_mode: { 1: { url: 'man.lh' } },
      ...rows,
    }),
    netMgr: { request() {}, on() {} },
    audioMgr: { effect: { clearSameLoopChannel() {}, isLooping: () => true }, playSound() {} },
    YMain: { ...quiet, isPreloading: true },
    role_m: { onRoleUpGrade: { add() {} }, getRoleById() {}, getEquipingIdByPos() {} },
    maincity_m: { hide() {} },
    main_m: { buttonEdges: { left: 0, right: 750 } },
    story_m: { playing: false },
    ueMgr: { hide() {} },
    gene_m: { getRoleGeneUnlockID() {}, getRoleGeneUnlockIDByTalentLv() {} },
    epithet: { wear: {} },
    bossCommon_m: { barEnd: 0 },
    battle_m: {
      records: { initBattleStat() {}, getStatByEntityId() {}, specialEfConfig: {} },
      close_cameraAround() {},
    },
  });
  setFightHost(gameHost);
  const man = figure('man');
  const fall = { name: 'dead', lift: { hand: [1, 0] } };
  await load3D(m.yd3Mgr.getModelUrl('man'), { ...man, clips: [...(man.clips ?? []), fall] });
  for (const [id, itemData] of Object.entries(maps)) {
    serve(mapPath(Number(id)), { mapId: Number(id), mapWidth: size, mapHeight: size, itemData });
    await load3D(`${id}.ls`, emptyScene);
  }
  for (const signal of Object.values(ECSWorld)) signal.removeAll?.();
  const ecsCtrl = new ECSCtrl(new TorvApp());
  Object.assign(m, { ecsCtrl });
  await ecsCtrl.initECS();
  return () => ecsCtrl.world?.stop();
}
