/*
 * Draws the particles or the trail of one node with a single mesh whose vertex program works out
 * every place from the time. `setUp` must come first: it builds the mesh and its material from a
 * plan that all copies share, adding the uniforms that belong to this emitter alone. `begin` then
 * joins the scene and starts time, seed and path anew, `step` moves the time on and records the
 * place, and `end` leaves the scene. The path's numbers are rewritten in place, in the array that
 * the material was given.
 */
import { InstancedBufferGeometry, type IUniform, Mesh, Sphere, Vector3 } from 'three';
import { makePass } from '../materials/makePass';
import { sceneUniforms } from '../materials/sceneValues';
import type { Scene3D } from '../scene/Scene3D';
import { LiveScript3D } from '../tree/Script3D';
import { worldMatrix } from '../tree/Transform3D';
import { band, pictures } from './geometries';
import { Path } from './Path';
import type { EmitterPlan } from './plan';
import { effectFragment, particleVertex, trailVertex } from './shaders';

/**
 * Shared by all emitters and overwritten by each call of `place()`; `Path` copies the numbers out
 * at once, so nothing may keep a reference to it.
 */
const place = new Vector3();
/** The path of emitters whose particles go with them: none. */
const still = new Path();

/** Sends out particles or draws a trail, from its beginning each time that it becomes active. */
export class ParticleEmitter extends LiveScript3D {
  private plan: EmitterPlan | null = null;
  private mesh: Mesh | null = null;
  private scene: Scene3D | null = null;
  /** Scene time at which it began. */
  private began = 0;
  private readonly now: IUniform<number> = { value: 0 };
  private readonly seed: IUniform<number> = { value: 0 };
  /** Only for what stays behind when the emitter moves. */
  private path: Path | null = null;

  /** `own` is the mesh of the node, which is drawn for its particles alone. */
  setUp(plan: EmitterPlan, own: Mesh | null): void {
    const { spec, uniforms, count, reach } = plan;
    const isTrail = spec.face === 'trail';
    const staysBehind = isTrail || spec.space === 'world';
    if (staysBehind) this.path = new Path();
    const material = makePass(
      isTrail ? 'Trail' : 'Particles',
      {
        vertex: isTrail ? trailVertex : particleVertex,
        fragment: effectFragment,
        blend: ['srcAlpha', spec.blend === 'add' ? 'one' : 'oneMinusSrcAlpha'],
        cull: 'none',
        depthWrite: false,
      },
      {
        ...sceneUniforms,
        ...uniforms,
        u_Now: this.now,
        u_Seed: this.seed,
        u_Path: { value: (this.path ?? still).values },
      },
    );
    const mesh = new Mesh(isTrail ? band : (own?.geometry ?? pictures), material);
    // With an empty list of materials three.js draws nothing for the node's own mesh; only its
    // geometry is used, by the new mesh.
    if (own) own.material = [];
    mesh.matrixAutoUpdate = false;
    // The same object as the node's, not a copy, so a change of layer reaches both.
    mesh.layers = this.owner.object.layers;
    // Particles left behind can be in view while the node is not, so the sphere around the node
    // must not decide for them.
    mesh.frustumCulled = !staysBehind;
    // The sphere belongs to the mesh because the geometry may be shared by emitters with another
    // reach.
    Object.assign(mesh, { boundingSphere: new Sphere(new Vector3(), reach) });
    // Emitters share the geometry, so the number of copies has to be set right before each draw.
    // The band of a trail isn't instanced and passes by.
    mesh.onBeforeRender = (_three, _scene, _camera, geometry) => {
      if (geometry instanceof InstancedBufferGeometry) geometry.instanceCount = count;
    };
    this.owner.object.add(mesh);
    this.mesh = mesh;
    this.plan = plan;
  }

  override begin(): void {
    const { scene } = this.owner;
    if (!scene) return;
    this.scene = scene;
    this.began = scene.time;
    // Another seed gives the particles other courses at each start. It is a whole number because
    // the shader reads a uint.
    this.seed.value = Math.floor(Math.random() * 2 ** 31);
    this.now.value = 0;
    // Without this a trail would reach back to places from before the new start.
    this.path?.clear(this.place(), 0);
    scene.emitters.add(this);
    // `step` hides the mesh once the effect has run out, so a new start has to show it again.
    if (this.mesh) this.mesh.visible = true;
  }

  override end(): void {
    // Leaves the scene joined in `begin`, whichever one the owner is in by now.
    this.scene?.emitters.remove(this);
    this.scene = null;
  }

  /** One frame of the scene. */
  step(): boolean {
    const { scene, mesh, plan } = this;
    if (!scene || !mesh || !plan) return false;
    // Comes before the path is added to, as the shaders look up places by this same clock. A
    // single burst with duration 1 and life 1 is hidden from 2 s on; a looping plan has an endless
    // length.
    this.now.value = scene.time - this.began;
    this.path?.add(this.place(), this.now.value);
    mesh.visible = this.now.value < plan.length;
    return true;
  }

  override onDestroy(): void {
    // Frees the material alone, which is this emitter's own; the geometry is shared or belongs to
    // the node.
    const material = this.mesh?.material;
    if (material && !Array.isArray(material)) material.dispose();
  }

  private place(): Vector3 {
    return place.setFromMatrixPosition(worldMatrix(this.owner.object));
  }
}
