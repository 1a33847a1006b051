/** A picture as SVG, before it has a path. */
export interface Drawing {
  readonly width: number;
  readonly height: number;
  /** Elements inside the `svg` tag; gradients of the palette by name. */
  readonly svg: string;
  /** Nine-slice borders, "top,right,bottom,left"; "" when the picture isn't stretched. */
  readonly grid: string;
  /** Pictures of a button, one below the other: normal, pressed, selected. */
  readonly states: 1 | 2 | 3;
}

/** A drawing under the path by which views name it. */
export interface Picture extends Drawing {
  readonly skin: string;
}

/**
 * Pictures of one folder, which make up the atlas of the same name. Names stand without ".png"; another
 * extension is written out.
 */
export function pictures<K extends string>(folder: string, drawings: Record<K, Drawing>): Record<K, Picture> {
  const named: Partial<Record<K, Picture>> = {};
  for (const name in drawings) {
    const file = /\.\w+$/.test(name) ? name : `${name}.png`;
    named[name] = { ...drawings[name], skin: `${folder}/${file}` };
  }
  return named as Record<K, Picture>;
}
