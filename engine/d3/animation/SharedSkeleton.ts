import { DataTexture, FloatType, RGBAFormat, Skeleton, type SkinnedMesh } from 'three';

/** Most bones of a model, and models on one texture. */
const bones = 48;
const rows = 32;
/** A bone is a matrix: four pixels of four numbers. */
const rowLength = bones * 16;

const textures: DataTexture[] = [];
let taken = 0;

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
    textures[page] ??= new DataTexture(
      new Float32Array(rows * rowLength),
      bones * 4,
      rows,
      RGBAFormat,
      FloatType,
    );
    const texture = textures[page];
    this.boneTexture = texture;
    this.boneMatrices = (texture.image.data as Float32Array).subarray(row * rowLength, (row + 1) * rowLength);
    // the last line of this matrix is always the same, so that there is room for what the shader must know
    this.mesh.bindMatrix.elements[3] = row;
    super.update();
  }
}
