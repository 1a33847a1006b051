import { frame } from './frame';
import { threeInfo } from './three';

/** What 3D takes: objects in graphics memory, and the work of the last frame. */
export const stats3D = {
  get textures(): number {
    return threeInfo()?.memory.textures ?? 0;
  },
  get geometries(): number {
    return threeInfo()?.memory.geometries ?? 0;
  },
  get programs(): number {
    return threeInfo()?.programs?.length ?? 0;
  },
  get calls(): number {
    return threeInfo()?.render.calls ?? 0;
  },
  get triangles(): number {
    return threeInfo()?.render.triangles ?? 0;
  },
  /** Passes in the 2D order; neighbours share one. */
  get passes(): number {
    return frame.passes;
  },
};
