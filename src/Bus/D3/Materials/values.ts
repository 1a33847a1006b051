import type { Material3D, Texture3D } from '#d3';

/** Four numbers: a colour with its opacity, or two factors and two offsets. */
export type Vector = readonly number[];

type Context<Value> = ClassAccessorDecoratorContext<Material3D, Value>;
type Decorator<Value> = (
  target: ClassAccessorDecoratorTarget<Material3D, Value>,
  context: Context<Value>,
) => ClassAccessorDecoratorResult<Material3D, Value>;

interface Access<Value> {
  read(material: Material3D, uniform: string): Value;
  write(material: Material3D, uniform: string, value: Value): void;
}

/**
 * Makes `_Name` of a material its uniform `u_Name`. Setting it switches the defines on, which stay on. A value that
 * the class gives is the uniform's first one and switches nothing.
 */
const value =
  <Value>({ read, write }: Access<Value>) =>
  (...defines: readonly string[]): Decorator<Value> =>
  (_target, { name }) => {
    const uniform = `u${String(name)}`;
    return {
      get() {
        return read(this, uniform);
      },
      set(given) {
        write(this, uniform, given);
        if (given === null) return;
        for (const define of defines) this.define(define, true);
      },
      init(first) {
        if (first !== undefined) write(this, uniform, first);
        return first;
      },
    };
  };

export const picture = value<Texture3D | null>({
  read: (material, uniform) => material.getTexture(uniform),
  write: (material, uniform, texture) => material.setTexture(uniform, texture),
});

export const vector = value<Vector>({
  read: (material, uniform) => material.getVector(uniform),
  write: (material, uniform, numbers) => material.setVector(uniform, numbers),
});

/** What is no number is left out. */
export const number = value<number>({
  read: (material, uniform) => material.getNumber(uniform),
  write: (material, uniform, number) => {
    if (Number.isFinite(number)) material.setNumber(uniform, number);
  },
});

/** One of the numbers of a vector, for clips that move it. */
export const part =
  (uniform: string, index: number): Decorator<number> =>
  () => ({
    get() {
      return this.getVector(uniform)[index] ?? 0;
    },
    set(given) {
      const numbers = this.getVector(uniform);
      this.setVector(uniform, numbers.with(index, given));
    },
  });

/** Switches a define on; false leaves it as it is. */
export const flag =
  (define: string): Decorator<boolean> =>
  () => ({
    set(given) {
      if (given) this.define(define, true);
    },
  });
