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

/** Live geometries, materials, textures and light maps. */
export const resources3D = new Set<Resource3D>();
