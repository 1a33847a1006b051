import { DataTexture, FloatType, Matrix4, RGBAFormat, Skeleton, type SkinnedMesh } from 'three';

/** Most bones of a model, and models on one texture. */
const bones = 48;
const rows = 32;
/** A bone is three pixels: the upper lines of its matrix. */
const rowLength = bones * 12;

/** Bones of several models. */
class Page {
  readonly data = new Float32Array(rows * rowLength);
  readonly texture = new DataTexture(this.data, bones * 3, rows, RGBAFormat, FloatType);
}

const pages: Page[] = [];
let taken = 0;
const bent = new Matrix4();

/** Before each drawing: whatever is drawn now takes its row anew. */
export function freeBoneRows(): void {
  taken = 0;
}

/**
 * The bones of one model. All models that are drawn share a texture, which is sent once; with one of their own, as
 * three.js has it, most of a frame's time would go into sending them.
 */
export class SharedSkeleton extends Skeleton {
  constructor(private readonly mesh: SkinnedMesh) {
    super(mesh.skeleton.bones, mesh.skeleton.boneInverses);
  }

  /** three.js calls it once for each drawing in which the mesh is seen. */
  override update(): void {
    const page = Math.floor(taken / rows);
    const row = taken++ % rows;
    pages[page] ??= new Page();
    const { data, texture } = pages[page];
    let place = row * rowLength;
    for (let i = 0; i < this.bones.length; i++) {
      this.bend(i);
      for (let line = 0; line < 3; line++) {
        for (let column = 0; column < 16; column += 4) data[place++] = bent.elements[column + line] ?? 0;
      }
    }
    texture.needsUpdate = true;
    this.boneTexture = texture;
    // the last line of this matrix is always the same, so that there is room for what the shader must know
    this.mesh.bindMatrix.elements[3] = row;
  }

  /** Finds where a bone takes what hangs on it, as seen from the mesh. */
  private bend(index: number): void {
    const bone = this.bones[index];
    const inverse = this.boneInverses[index];
    if (!bone || !inverse) return;
    bent.multiplyMatrices(bone.matrixWorld, inverse).premultiply(this.mesh.bindMatrixInverse);
  }
}
