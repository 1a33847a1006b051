/*
 * Builds one glTF file in memory: a root node, under it a node for each entry of pieces, and under
 * that a mesh node for each piece, moved or turned only where the piece says so.
 */
import { GltfFile } from '../../models/file/GltfFile';
import { quaternionOf } from '../../models/mesh/facesOf';
import { paneMesh } from '../../models/mesh/paneMesh';
import { pieces } from './exhibits';

/** One file with a node for each exhibit, named after its material. */
export function exhibitsFile(): Promise<Uint8Array> {
  const file = new GltfFile();
  const root = file.node('materials', null);
  for (const [type, shown] of Object.entries(pieces)) {
    const exhibit = file.node(type, root);
    for (const [i, piece] of shown.entries()) {
      // Numbering starts again at piece0 in each exhibit, so a piece is told apart by its parent.
      const node = file.node(`piece${i}`, exhibit);
      node.setMesh(file.mesh(paneMesh(piece), file.material(piece.material), false));
      if (piece.at) node.setTranslation([...piece.at]);
      if (piece.turn) node.setRotation(quaternionOf(piece.turn).toArray());
    }
  }
  return file.bytes();
}
