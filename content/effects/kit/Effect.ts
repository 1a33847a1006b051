import type { AnimatorData, ClipExtras, EmitterSpec, MaterialExtras } from '#d3';
import type { Angles, Point, Solid } from '../../kit/solids';
import type { Surface } from '../../kit/surfaces';

/** A node of an effect. */
export interface Part {
  /** Needed only where a clip moves it. */
  readonly name?: string;
  readonly at?: Point;
  readonly turn?: Angles;
  readonly size?: number | Point;
  /** Never seen: it has its shader compiled with the file, for what code draws later. */
  readonly off?: true;
  readonly emitter?: EmitterSpec;
  /** Drawn with the material, or by the emitter for each of its particles. */
  readonly surface?: Surface;
  readonly material?: MaterialExtras;
  /** Something that is lit as models are. */
  readonly solids?: readonly Solid[];
  readonly parts?: readonly Part[];
}

/** Places of a part at moments of a clip, in seconds. */
export interface Move {
  readonly part: string;
  readonly what: 'at' | 'turn' | 'size';
  readonly keys: readonly (readonly [time: number, value: Point])[];
}

/** What an animator plays on an effect. */
export interface EffectClip extends ClipExtras {
  readonly moves: readonly Move[];
}

export interface Effect {
  readonly parts: readonly Part[];
  readonly clips?: Readonly<Record<string, EffectClip>>;
  readonly animator?: Omit<AnimatorData, 'type'>;
}

/** An effect and where it is used: in the world, or in the interface with stage units inside. */
export interface NamedEffect extends Effect {
  readonly place: 'd3Effects' | 'ue';
}

/** All effects by the paths of their files below "d3Res/", without ".lh". */
export const allEffects = new Map<string, NamedEffect>();

const add = (place: NamedEffect['place']) => (effects: Readonly<Record<string, Effect>>) => {
  for (const [name, effect] of Object.entries(effects)) {
    const path = `${place}/${name}`;
    if (allEffects.has(path)) throw new Error(`there are two effects called "${name}"`);
    allEffects.set(path, { ...effect, place });
  }
};

/** Effects in the world. Lengths are units, +z is the way that the fighter faces. */
export const effects = add('d3Effects');

/** Effects in the interface. Lengths are stage units, with y up and the middle at 0. */
export const interfaceEffects = add('ue');
