import { boxSprite, Camera3D, instantiate, Scene3D, type Sprite3D, sphereSprite, Vector3 } from '#d3';
import { set } from '#engine';
import { Module } from '#src/Torv/TorvCore/Module';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import type { ViewClass } from '../EngineUI/LUIMgr';
import type { IPoolObj } from '../ObjPool/LPoolMgr';

/** Moves and shows the one sprite that it is made for. */
export type SpriteClass<T extends IPoolObj = IPoolObj> = new (sprite: Sprite3D) => T;

/** Loads 3D files, and makes copies of them, alone or for the object pools. The sign of a pool is the file's path. */
export class D3Mgr extends Module {
  getEffectUrl(name: string): string {
    return `d3Res/d3Effects/${name}.lh`;
  }
  getModelUrl(name: string): string {
    return `d3Res/d3Models/${name}.lh`;
  }
  getSceneUrl(name: string): string {
    return `d3Res/d3Scenes/${name}.ls`;
  }

  /** With a loading view, completes when that view's bar has reached its end. */
  loadD3(
    urls: string | readonly string[] | null | undefined,
    completeCb: () => void,
    loadingUI?: ViewClass,
    errorCb?: (url: string) => void,
  ): void {
    if (urls?.length) void m.resMgr.loadWithShow(urls, completeCb, loadingUI, errorCb);
    else completeCb();
  }

  /** A copy of a loaded file; nothing when it is not loaded. */
  inst3DSprite<T extends IPoolObj>(
    url: string,
    type: SpriteClass<T>,
    parent?: Sprite3D | null,
    keepWorld?: boolean,
    position?: Vector3,
  ): T | undefined {
    const original = m.resMgr.getRes<Sprite3D>(url);
    if (!original) return undefined;
    const copy = instantiate(original, parent, keepWorld, position);
    const isModel = copy.name !== '' && url.includes(copy.name);
    return new type(isModel ? copy : (copy.children[0] ?? copy));
  }

  /** The same, loading the file first. */
  async inst3DSpriteAsync<T extends IPoolObj>(
    url: string,
    type: SpriteClass<T>,
    parent?: Sprite3D | null,
    keepWorld?: boolean,
    position?: Vector3,
    loadingUI?: ViewClass,
  ): Promise<T | undefined> {
    await gPromise((done) => this.loadD3(url, done, loadingUI));
    return this.inst3DSprite(url, type, parent, keepWorld, position);
  }

  /** The loaded file itself, taken from wherever it stands. */
  create3DSprite<T extends IPoolObj>(url: string, type: SpriteClass<T>): T | undefined {
    const original = m.resMgr.getRes<Sprite3D>(url);
    original?.remove();
    return original && new type(original);
  }

  createSp3DPool(url: string, type: SpriteClass, sign = url): void {
    m.gPoolMgr.createByFunc(sign, () => this.inst3DSprite(url, type));
  }

  /** Makes copies ahead of their use, in addition to those that wait, unless more than `count` do. */
  preCreateD3Sprite(urls: readonly string[], count = 2, type: SpriteClass): void {
    for (const url of urls) {
      if (!m.resMgr.getRes(url)) {
        ELog.e(`资源未加载${url}`);
        continue;
      }
      if ((m.gPoolMgr.getPoolBySign(url)?.length ?? 0) > count) continue;
      this.createSp3DPool(url, type);
      m.gPoolMgr.preCreate(url, count);
    }
  }

  /** Goes on once a file has its pool, or could not be loaded; at once when there is nothing to wait for. */
  readyPool(url: string, type: SpriteClass, onReady: () => void): void {
    if (m.gPoolMgr.getPoolBySign(url)) {
      onReady();
      return;
    }
    this.loadD3(url, () => {
      if (!m.gPoolMgr.getPoolBySign(url)) this.preCreateD3Sprite([url], 1, type);
      onReady();
    });
  }

  /** A scene with a camera 5 units before its middle. */
  createEmptyScene(): Scene3D {
    const scene = new Scene3D();
    const camera = new Camera3D();
    set(camera, { near: 0.1, far: 100, clear: 'depth' });
    camera.localPosition = new Vector3(0, 0, 5);
    scene.world.addChild(camera);
    return scene;
  }

  createBox(x: number, y: number, z: number): Sprite3D {
    return boxSprite(x, y, z);
  }

  createSphere(radius: number): Sprite3D {
    return sphereSprite(radius);
  }
}
