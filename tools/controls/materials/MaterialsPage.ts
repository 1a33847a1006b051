import { Animator, Camera3D, instantiate, RenderTexture, Scene3D, type Sprite3D, Vector3 } from '#d3';
import { gameClock, loader } from '#engine';
import { MaterialsLayout } from '#layouts/Dev/Materials';
import { Material_MotionBlur } from '#src/Bus/D3/Materials/Material_MotionBlur';
import { setUpMaterials, shaderFiles } from '#src/Bus/D3/Materials/setUpMaterials';
import { changes } from './changes';
import { materials } from './materials';
import { addViewer, Stand } from './Stand';

const exhibitsPath = 'Dev/materials.lh';
const modelPath = (name: string): string => `d3Res/d3Models/${name}.lh`;
const runner = 'cike';
const columns = 3;

/** Every material of the game on something small, alive where it lives by time. */
export class MaterialsPage extends MaterialsLayout {
  /** Where the exhibits stand; it is never on the stage itself. */
  private readonly hall = new Scene3D();
  /** What the blurred picture shows. */
  private readonly film = new Scene3D();
  private readonly exhibits = new Map<string, Sprite3D>();
  private opened = false;

  constructor() {
    super();
    this.txt_count.text = `${materials.length} 种`;
    this.list_material.fill(
      materials.map(({ type, title }) => ({
        title,
        // two lines for those that are too long for one
        type: type.length > 20 ? type.replace(/^(.{9,}?[a-z_])(?=[A-Z])/, '$1\n') : type,
      })),
    );
  }

  protected override enteredStage(): void {
    super.enteredStage();
    gameClock.everyFrame(this, this.run);
    if (!this.opened) void this.fill();
    this.opened = true;
  }

  protected override leftStage(): void {
    gameClock.clear(this, this.run);
    super.leftStage();
  }

  private run(ms: number): void {
    this.hall.update(ms / 1000);
    for (const { type, ...shown } of materials) {
      const exhibit = this.exhibits.get(type);
      if (!exhibit) continue;
      if (!('still' in shown)) exhibit.localRotation = new Vector3(0, this.hall.time * 24, 0);
      changes[type]?.(exhibit, this.hall.time);
    }
  }

  private async fill(): Promise<void> {
    await loader.load([...shaderFiles]);
    setUpMaterials();
    const models = materials.flatMap((shown) => ('model' in shown ? [modelPath(shown.model)] : []));
    await loader.load([exhibitsPath, modelPath(runner), ...models]);
    const original = loader.get<Sprite3D>(exhibitsPath);
    if (!original) return;
    for (const { light } of [this.hall, this.film]) {
      light.ambient.set(0.5, 0.5, 0.58);
      light.color.set(0.95, 0.74, 0.52);
      light.direction.set(0.55, -0.62, -0.56);
    }
    addViewer(this.hall);
    const all = instantiate(original);
    for (const [i, shown] of materials.entries()) {
      const exhibit = all.getChildByName(shown.type);
      if (!exhibit) continue;
      if ('model' in shown) dress(exhibit, shown.model);
      this.exhibits.set(shown.type, exhibit);
      const stand = this.stands.addChild(new Stand(this.hall, exhibit));
      stand.x = (i % columns) * 224 + 106;
      stand.y = Math.floor(i / columns) * 310 + 184;
    }
    this.startFilm(instantiate(original));
  }

  /** Lets a camera draw a hero among some exhibits, for the material that blurs what a camera saw. */
  private startFilm(props: Sprite3D): void {
    const material = this.exhibits.get('MotionBlur')?.children[0]?.renderer?.material;
    if (!(material instanceof Material_MotionBlur)) return;
    const picture = new RenderTexture(512, 512, false);
    const camera = this.film.world.addChild(new Camera3D());
    camera.fieldOfView = 30;
    camera.aspect = 1;
    camera.clearColor.set(0.42, 0.31, 0.22);
    camera.localPosition = new Vector3(1.2, 1.3, 4.4);
    camera.lookAt(new Vector3(0, 0.95, 0));
    camera.target = picture;
    for (const [i, name] of ['Metal_NoMask', 'EngineT3M_FakeSpecMask', 'Metal'].entries()) {
      const prop = props.getChildByName(name);
      if (prop) this.film.world.addChild(prop).localPosition = new Vector3(i * 1.7 - 2, 0, -1.5 - (i % 2));
    }
    addModel(this.film.world, runner)?.getScript(Animator)?.play('run');
    this.addChild(this.film);
    material._MainTex = picture;
  }
}

/** The moving part of a new copy of a model. */
function addModel(parent: Sprite3D, name: string): Sprite3D | null {
  const original = loader.get<Sprite3D>(modelPath(name));
  return original && instantiate(original, parent).find('d3Model');
}

/** Has a model stand among the pieces of an exhibit and wear the material of the first. */
function dress(exhibit: Sprite3D, model: string): void {
  const [sample] = exhibit.children;
  const body = addModel(exhibit, model);
  if (!sample?.renderer || !body) return;
  body.getScript(Animator)?.play('idle');
  for (const renderer of body.renderers()) {
    if (renderer.skinned) renderer.sharedMaterial = sample.renderer.sharedMaterial;
  }
  sample.active = false;
}
