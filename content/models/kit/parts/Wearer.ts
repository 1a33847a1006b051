import type { Paint } from '../../../kit/paint';
import type { Solid } from '../../../kit/solids';
import type { HumanBody } from '../rigs/human';

/** Paints of a figure: the main one covers most of it, the second a third, trim and glow the rest. */
export interface Colors {
  readonly main: Paint;
  readonly second: Paint;
  readonly trim: Paint;
  readonly glow: Paint;
  readonly skin: Paint;
  readonly hair: Paint;
}

/** Whoever a part is made for. */
export interface Wearer {
  readonly body: HumanBody;
  readonly colors: Colors;
  /** Thickness of a trained soldier's limb is 1. */
  readonly thick: number;
}

/** Something that people wear or are made of, cut to their measures. */
export type Part = (wearer: Wearer) => Solid;
