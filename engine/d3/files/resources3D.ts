import { loader } from '../../assets/Loader';

/** Something that takes graphics memory. */
export interface Resource3D {
  /** Full address of its file; "" when made by code. */
  readonly url: string;
  /** Loaded files and others that need it. */
  refs: number;
  /** Never to be freed. */
  lock: boolean;
  /** Frees its graphics memory. What still draws it gets it back. */
  destroy(): void;
}

/** Live geometries, materials, textures and light maps of files. */
export const resources3D = new Set<Resource3D>();

/** Address of a file without its version, so that a sweep finds "/d3Res" in it. */
export const resourceUrl = (path: string): string => new URL(loader.basePath + path, document.baseURI).href;
