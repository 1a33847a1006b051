import { type Camera3D, type Scene3D, type Sprite3D, Vector3 } from '#d3';
import { Box, type Point, stage } from '#engine';
import { LayerType } from '#src/Const/LayerType';

/** Class of a scene controller; its type and the scene's file name the controller. */
export interface SceneClass<T extends BaseD3Scene = BaseD3Scene> {
  new (): T;
  readonly sceneType: string;
}

/** Owns one 3D scene and the 2D node under which it shows. */
export class BaseD3Scene {
  private static readonly screenPoint = new Vector3();

  camera: Camera3D | null = null;
  /** Stays loaded when another scene takes its place. */
  lock = false;
  layerType = LayerType.D3SceneLayer;
  d3Scene: Scene3D | null = null;
  readonly node = new Box();
  private url: string | undefined;

  static getSceneName({ sceneType }: SceneClass, url = ''): string {
    return `${sceneType}_${url}`;
  }

  getSceneName(): string {
    return this.node.name;
  }

  /** File of the scene; an empty text changes nothing. */
  get resUrl(): string | undefined {
    return this.url;
  }
  set resUrl(url: string | undefined) {
    if (url?.trim()) this.url = url;
  }

  /** Runs once the scene is there, before it shows. */
  onInit(): void {}

  /** Also true before there is a scene. */
  isDestroyed(): boolean {
    return this.d3Scene?.destroyed ?? true;
  }

  /** Keeps the light maps from being swept away. */
  addLightMapRef(): void {
    for (const map of this.d3Scene?.lightMaps ?? []) map.refs++;
  }

  removetLightMapRef(): void {
    for (const map of this.d3Scene?.lightMaps ?? []) map.refs--;
  }

  /** What others have hung into the scene is taken out alive. */
  onDestroyScene(): void {
    const { camera, d3Scene } = this;
    this.node.remove();
    this.removetLightMapRef();
    d3Scene?.destroy();
    camera?.removeChildren();
    camera?.destroy();
    this.camera = null;
    this.d3Scene = null;
    m.yd3Mgr.destroyUnUseD3Res();
  }

  /** Where a point of the scene is on the stage. */
  covertD3PointToD2Point(point: Vector3): Point {
    const camera = this.getCamera();
    if (!camera) return { x: stage.width / 2, y: stage.height / 2 };
    const { x, y } = camera.toStage(point, BaseD3Scene.screenPoint);
    return { x, y };
  }

  /** The other way round, for a camera without perspective. */
  covertD2PointToD3Point({ x, y }: Point): Vector3 | undefined {
    return this.getCamera()?.toWorld(x, y, new Vector3());
  }

  getD3Scene(): Scene3D | null {
    return this.d3Scene;
  }

  addToScene(sprite: Sprite3D | null | undefined): void {
    if (sprite) this.d3Scene?.world.addChild(sprite);
  }

  getCamera(): Camera3D | null {
    const cameras = this.d3Scene?.cameras ?? [];
    this.camera ??= cameras.find(({ name }) => name === 'MainCamera') ?? cameras[0] ?? null;
    return this.camera;
  }

  setCamera(camera: Camera3D | null): void {
    this.camera = camera;
  }

  setD3Scene(scene: Scene3D | null | undefined): void {
    if (!scene) {
      ELog.i('d3Scene is null');
      return;
    }
    this.d3Scene = scene;
    this.addLightMapRef();
  }

  show(): void {
    this.node.visible = true;
    if (!this.d3Scene) {
      ELog.w('d3 scene is null');
      return;
    }
    this.d3Scene.visible = true;
    this.node.addChild(this.d3Scene);
  }

  /** Takes news for this kind of scene. */
  updateScene(_data: unknown): void {}

  hide(): void {
    this.node.visible = false;
    if (!this.d3Scene) ELog.w('d3 scene is null');
  }
}
