/*
 * Registers the geometries of a file as resources that can be counted and freed. Each joins
 * resources3D when made, and the file's holding counts it until its release.
 */
import { type BufferGeometry, Mesh, type Object3D } from 'three';
import type { FileSource } from '../../assets/kinds';
import type { Holding } from './Holding';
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

/** Holds the meshes at and below a node of a file. */
export function holdGeometries(top: Object3D, file: FileSource, holding: Holding): void {
  // Meshes may share a geometry; the set makes one resource of it, with one count.
  const found = new Set<BufferGeometry>();
  top.traverse((object) => {
    if (object instanceof Mesh) found.add(object.geometry);
  });
  const url = resourceUrl(file.path);
  for (const geometry of found) holding.take(new Geometry3D(url, geometry));
}
