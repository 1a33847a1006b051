import type { Material3D } from '#d3';
import { realClock } from '#engine';
import type { LECSNode } from '../ECS/LECSNode';

/** Just above the darkness. */
const litQueue = 3001;
const brightness = 5;

/** Keeps one figure bright above the darkness. */
export class Highlight {
  private lit: readonly { readonly material: Material3D; readonly queue: number }[] = [];

  play(duration: number, { sp }: LECSNode): void {
    this.end();
    const materials = sp.renderers().flatMap((mesh) => (mesh.skinned ? mesh.material : []));
    this.lit = materials.map((material) => ({ material, queue: material.renderQueue }));
    for (const material of materials) light(material, litQueue, brightness);
    realClock.once(duration, this, this.end);
  }

  private end(): void {
    for (const { material, queue } of this.lit) light(material, queue, 0);
    this.lit = [];
  }
}

function light(material: Material3D, queue: number, flash: number): void {
  material.renderQueue = queue;
  material.setNumber('u_HitFlash', flash);
}
