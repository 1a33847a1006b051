import { type BufferGeometry, Mesh, type Object3D } from 'three';
import type { FileSource } from '../../assets/kinds';
import { type Resource3D, resources3D, resourceUrl } from './resources3D';

/** A mesh of a file. */
export class Geometry3D implements Resource3D {
  refs = 0;
  lock = false;

  constructor(
    readonly url: string,
    private readonly geometry: BufferGeometry,
  ) {
    resources3D.add(this);
  }

  destroy(): void {
    resources3D.delete(this);
    this.geometry.dispose();
  }
}

/** The meshes at and below a node of a file. */
export function geometriesOf(top: Object3D, file: FileSource): Geometry3D[] {
  const found = new Set<BufferGeometry>();
  top.traverse((object) => {
    if (object instanceof Mesh) found.add(object.geometry);
  });
  const url = resourceUrl(file.path);
  return [...found].map((geometry) => new Geometry3D(url, geometry));
}
