import type { BufferGeometry } from 'three';

/** Turns the texture coordinates of a mesh made by three.js: our pictures begin at the top. */
export function topFirst<Mesh extends BufferGeometry>(mesh: Mesh): Mesh {
  const { uv } = mesh.attributes;
  for (let i = 0; uv && i < uv.count; i++) uv.setY(i, 1 - uv.getY(i));
  return mesh;
}
