import { Mesh, type Object3D } from 'three';
import { PassMaterial } from '../materials/PassMaterial';

/**
 * One material for each program. three.js gives up a program with the last material that uses it; these never end,
 * so that the next map finds what it needs.
 */
const keepers = new Map<string, PassMaterial>();

/** Has all meshes at and below an object use keepers, until the answer is called. */
export function useKeepers(top: Object3D): () => void {
  const materials = new Map<Mesh, Mesh['material']>();
  top.traverse((mesh) => {
    if (!(mesh instanceof Mesh)) return;
    materials.set(mesh, mesh.material);
    mesh.material = [mesh.material].flat().map(keeperOf);
  });
  return () => {
    for (const [mesh, material] of materials) mesh.material = material;
  };
}

function keeperOf({ vertexShader, fragmentShader, defines, side, blending }: PassMaterial): PassMaterial {
  const program = JSON.stringify([vertexShader, fragmentShader, defines, side]);
  let keeper = keepers.get(program);
  if (!keeper) {
    keeper = new PassMaterial({ vertexShader, fragmentShader, defines: { ...defines }, side, blending });
    keepers.set(program, keeper);
  }
  return keeper;
}
