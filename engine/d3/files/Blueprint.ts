/*
 * Turns the nodes read from a file into sprites, with their cameras, renderers, emitters and
 * scripts. The constructor first files each clip under the node whose animator is to play it.
 * After that, copying or dressing walks a tree of three.js objects side by side with the file's
 * own nodes, because records, emitter plans and clips are all looked up by the file's node and not
 * by its copy.
 */
import { Mesh, type Object3D, PerspectiveCamera } from 'three';
import { clone } from 'three/addons/utils/SkeletonUtils.js';
import { Animator } from '../animation/Animator';
import type { Clip } from '../animation/AnimState';
import type { ComponentData } from '../formats';
import type { Material3D } from '../materials/Material3D';
import { Renderer3D } from '../materials/Renderer3D';
import { plainMaterial } from '../materials/UnlitMaterial';
import { ParticleEmitter } from '../particles/ParticleEmitter';
import type { EmitterPlan } from '../particles/plan';
import { Camera3D } from '../scene/Camera3D';
import { Script3D, type ScriptClass } from '../tree/Script3D';
import { Sprite3D } from '../tree/Sprite3D';
import { type TypeClass, types3D } from '../tree/types3D';
import type { FileContent, NodeRecord } from './gltf';

/** Makes sprites from the nodes of a file. */
export class Blueprint {
  /** Clips by the node whose animator plays them. */
  private readonly clips = new Map<Object3D, Clip[]>();

  constructor(
    private readonly content: FileContent,
    private readonly materials: readonly Material3D[],
    private readonly emitters: ReadonlyMap<Object3D, EmitterPlan>,
  ) {
    for (const clip of content.clips) {
      const player = this.playerOf(clip);
      // The clips of a player stay in the order of the file. A clip without a player is left out.
      if (player) this.clips.set(player, [...(this.clips.get(player) ?? []), clip]);
    }
  }

  /** A new sprite for a node and all below it. Geometry, clips and materials are shared. */
  copy(node: Object3D): Sprite3D {
    return this.dress(clone(node), node);
  }

  /** The sprite for a copied node, or for the node itself. */
  dress(object: Object3D, node: Object3D): Sprite3D {
    const sprite = object instanceof PerspectiveCamera ? new Camera3D(object) : new Sprite3D(object);
    // Both lists are copied before the loop, so pairing by index holds even if addChild moves
    // objects about.
    const parts = [...object.children];
    for (const [i, child] of [...node.children].entries()) {
      const part = parts[i];
      if (part) sprite.addChild(this.dress(part, child));
    }
    // The children are finished by now, so a script added here already has its whole subtree below
    // it.
    const record = this.content.nodes.get(node);
    if (record) this.furnish(sprite, node, record);
    return sprite;
  }

  private furnish(sprite: Sprite3D, node: Object3D, { name, extras, material }: NodeRecord): void {
    sprite.name = name;
    if (extras.layer !== undefined) sprite.layer = extras.layer;
    if (extras.off) sprite.active = false;
    const { object } = sprite;
    const mesh = object instanceof Mesh ? object : null;
    const plan = this.emitters.get(node);
    // An emitter takes the mesh for itself, and the node gets no Renderer3D. For a plain mesh
    // without a material number, the index -1 finds nothing and plainMaterial steps in.
    if (plan) sprite.addScript(ParticleEmitter).setUp(plan, mesh);
    else if (mesh)
      sprite.renderer = new Renderer3D(sprite, mesh, this.materials[material ?? -1] ?? plainMaterial);
    for (const data of extras.components ?? []) this.addComponent(sprite, node, data);
  }

  private addComponent(sprite: Sprite3D, node: Object3D, data: ComponentData): void {
    const type = types3D.get(data.type);
    // A registered class that is no script, such as a material, is turned down here as well.
    if (!type || !isScript(type)) {
      console.error(`${sprite.name}: no component is called "${data.type}"`);
      return;
    }
    const script = sprite.addScript(type, data);
    if (script instanceof Animator) script.bind(this.clips.get(node) ?? []);
  }

  /** The nearest node at or above those that a clip moves which has an animator. */
  private playerOf({ moves, values }: Clip): Object3D | null {
    for (const [node, { name }] of this.content.nodes) {
      // Tracks carry the names of three.js, values the authored ones, so each is compared with its
      // own kind of name.
      if (!moves.has(node.name) && name !== values[0]?.node) continue;
      for (let above: Object3D | null = node; above; above = above.parent) {
        const { components = [] } = this.content.nodes.get(above)?.extras ?? {};
        // For a clip that moves a bone below "d3Model", the walk climbs from the bone to "d3Model"
        // and stops at its Animator.
        if (components.some(({ type }) => type === 'Animator')) return above;
      }
    }
    return null;
  }
}

const isScript = (type: TypeClass): type is ScriptClass => type.prototype instanceof Script3D;
