import type { Material3D } from '../materials/Material3D';
import type { Script3D } from './Script3D';

/** A class that files name by text: a component or a material. */
export type TypeClass = new () => Script3D | Material3D;

const classes = new Map<string, TypeClass>();
const names = new Map<TypeClass, string>();

/** Classes by the names that stand in files; the last one under a name replaces those before it. */
export const types3D = {
  set(name: string, type: TypeClass): void {
    classes.set(name, type);
    names.set(type, name);
  },

  get(name: string): TypeClass | undefined {
    return classes.get(name);
  },

  /** The class that stands for this one now. */
  latest(type: TypeClass): TypeClass {
    return classes.get(names.get(type) ?? '') ?? type;
  },
};
