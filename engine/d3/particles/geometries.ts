import { type BufferGeometry, InstancedBufferAttribute, InstancedBufferGeometry, PlaneGeometry } from 'three';
import { maxParticles } from '../formats';
import { topFirst } from '../materials/topFirst';

/** Gives every copy of a mesh its number. */
export function numbered(mesh: BufferGeometry): InstancedBufferGeometry {
  const geometry = new InstancedBufferGeometry();
  geometry.index = mesh.index;
  Object.assign(geometry.attributes, mesh.attributes);
  const numbers = Float32Array.from({ length: maxParticles }, (_, i) => i);
  geometry.setAttribute('number', new InstancedBufferAttribute(numbers, 1));
  return geometry;
}

/** One picture for each particle; all emitters share it, and it is never freed. */
export const pictures = numbered(topFirst(new PlaneGeometry()));

/** A band of 31 parts; x is the side, y the share from its head to its end. */
export const band = new PlaneGeometry(1, 1, 1, 31).translate(0, 0.5, 0);
