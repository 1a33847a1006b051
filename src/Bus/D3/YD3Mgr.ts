import { resources3D, type Scene3D, shaders3D, types3D } from '#d3';
import { loader } from '#engine';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { D3Mgr } from '#src/Torv/TorvEngine/D3/D3Mgr';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import { BaseD3Scene, type SceneClass } from './D3Scenes/BaseD3Scene';
import { setUpMaterials } from './Materials/setUpMaterials';
import { Projection } from './Projection';
import { raycastUtil } from './RaycastUtil';

/** Layers by which cameras and lights tell sprites apart. */
export const FOCUS_MODEL_LAYER = 1;
export const EFFECT_LAYER = 2;
export const UN_FOCUS_MODEL_LAYER = 3;

/** Owns the 3D scenes: one shows, others may wait loaded. */
export class YD3Mgr extends D3Mgr {
  static readonly _name = 'yd3Mgr';
  readonly raycastUtil = raycastUtil;
  /** Scenes that are loaded, by name. */
  private readonly sceneCache = new Map<string, BaseD3Scene>();
  private curGameScene: BaseD3Scene | null = null;
  /** Settles when the last change of scenes that was asked for has ended. */
  private change: Promise<unknown> = Promise.resolve();

  /**
   * Shows a scene in place of the present one, which stays loaded unless `destroyLast` is set. Changes wait for each
   * other. Files that are missing don't keep the scene from showing.
   */
  loadScene(
    type: SceneClass,
    url: string,
    preloads: readonly string[] = [],
    loadingUI?: ViewClass,
    destroyLast = false,
  ): Promise<void> {
    const change = this.change.then(() => this.changeScene(type, url, preloads, loadingUI, destroyLast));
    this.change = change.catch(reportError);
    return change;
  }

  initScene(scene: BaseD3Scene): void {
    const { resUrl } = scene;
    if (scene.getD3Scene()) scene.onDestroyScene();
    const d3Scene = resUrl ? m.resMgr.getRes<Scene3D>(resUrl) : this.createEmptyScene();
    if (!d3Scene) ELog.e(`[场景初始化]场景资源不存在:${resUrl}`);
    scene.setD3Scene(d3Scene);
    scene.onInit();
    m.gLayerMgr.addToLayerByType(scene.node, scene.layerType);
  }

  showScene(scene: BaseD3Scene): void {
    this.curGameScene = scene;
    scene.show();
  }

  /** Done when the call returns. A locked scene stays loaded in any case. */
  async closeCurShowScene(destroy = false): Promise<void> {
    const scene = this.curGameScene;
    scene?.hide();
    if (scene && destroy && !scene.lock) this.destroyScene(scene.getSceneName());
    this.curGameScene = null;
  }

  /** Also destroys a locked scene; `force` unlocks it before. */
  destroyScene(name: string, force = false): void {
    const scene = this.sceneCache.get(name);
    if (!scene) return;
    if (force) scene.lock = false;
    scene.onDestroyScene();
    this.sceneCache.delete(name);
  }

  getCurShowScene(): BaseD3Scene | null {
    return this.curGameScene;
  }

  getSceneByName(name: string): BaseD3Scene | undefined {
    return this.sceneCache.get(name);
  }

  getD3SceneName(type: SceneClass, url?: string): string {
    return BaseD3Scene.getSceneName(type, url);
  }

  /** Sets up what 3D files need, before the first of them is loaded. */
  customInit(): void {
    setUpMaterials();
    types3D.set('d3.Projection', Projection);
  }

  /** Compiles the shader variants of the list ahead of their first drawing. */
  precompileShader(): void {
    for (const [name, variants] of Object.entries(m.st.shaderDefine ?? {})) {
      for (const { passIndex, compileDefine } of variants) {
        if (shaders3D.has(name, passIndex)) shaders3D.compile(name, passIndex, compileDefine);
      }
    }
  }

  /** Frees what no loaded file needs any more. */
  destroyUnUseD3Res(): void {
    for (const resource of resources3D) {
      if (!resource.lock && resource.refs <= 0 && resource.url.includes('/d3Res')) resource.destroy();
    }
  }

  /** What darkens fights. */
  async preloadStartRes(): Promise<void> {
    await loader.load([this.getEffectUrl('black_ground')]);
  }

  private async changeScene(
    type: SceneClass,
    url: string,
    preloads: readonly string[],
    loadingUI: ViewClass | undefined,
    destroyLast: boolean,
  ): Promise<void> {
    void this.closeCurShowScene(destroyLast);
    const name = this.getD3SceneName(type, url);
    const loaded = this.sceneCache.get(name);
    if (loaded && !loaded.isDestroyed()) {
      this.showScene(loaded);
      return;
    }
    this.destroyScene(name);
    if (!url) ELog.w('场景资源为空,创建空场景');
    const scene = new type();
    scene.resUrl = url;
    scene.node.name = name;
    const urls = m.resMgr.filterResUrls(url ? [...preloads, url] : preloads);
    if (urls.length > 0) await gPromise((done) => this.loadD3(urls, done, loadingUI));
    this.initScene(scene);
    this.sceneCache.set(name, scene);
    this.showScene(scene);
  }
}

declare global {
  interface Registry {
    yd3Mgr: YD3Mgr;
  }
}
