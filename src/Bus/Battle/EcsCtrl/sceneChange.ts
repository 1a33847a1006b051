import type { BaseD3Scene, SceneClass } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import { LoadingUIViewV2 } from '#src/Bus/preloading/LoadingUIViewV2';
import { HUDSystem } from '../ECS/Systems/HUDSystem';

/** Shows a scene in place of the last one; nothing when its file is lost. */
export async function changeScene(
  type: SceneClass,
  url: string,
  preloads: readonly string[],
  isShowLoading = true,
): Promise<BaseD3Scene | null> {
  const loadingUI = isShowLoading && !m.YMain.isPreloading ? LoadingUIViewV2 : undefined;
  await m.yd3Mgr.loadScene(type, url, [...HUDSystem.files, ...preloads], loadingUI, true);
  const scene = m.yd3Mgr.getCurShowScene();
  return scene?.getD3Scene() ? scene : null;
}

/** The idle fight in the foreground ends where the player leaves it. */
export async function stopField(): Promise<void> {
  const { battle_m } = m;
  if (!battle_m.isInField) return;
  void battle_m.hide();
  await battle_m.stopAllFieldFight();
}
