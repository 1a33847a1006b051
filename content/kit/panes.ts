import type { MaterialExtras } from '#d3';
import { palettePath } from './paint';
import { nettingPath, noisePath, radarFrames, radarPath, warningPath } from './patterns';
import type { Angles, Point, Solid } from './solids';
import type { Surface } from './surfaces';

/** A surface that paint alone can't show: glass, water, netting, a lit board. */
export interface Pane {
  readonly shape: readonly Solid[] | Surface;
  readonly material: MaterialExtras;
  readonly at?: Point;
  readonly turn?: Angles;
}

type Color = readonly [red: number, green: number, blue: number];

export const painted = { _MainTex: palettePath } as const;

/** A material by its name, with its values. */
export const coat = (type: string, values: MaterialExtras['values']): MaterialExtras => ({
  type: `d3.${type}`,
  values,
});

/** How heroes show through what hides them. */
export const shownThrough = { _XRayColor: [0.2, 0.56, 0.74, 0.6] } as const;

/** Thick glass with a highlight; the lower `opacity`, the clearer. */
export const glass = (color: Color = [0.7, 0.95, 1], opacity = 0.28): MaterialExtras =>
  coat('Metal_Transparent', {
    ...painted,
    _Color: [...color, opacity],
    _HLightColor: [0.9, 0.85, 0.7, 1],
    _Gloss: 10,
  });

/** Water in the paint of its solid, whose deeper shades lie further from the shore. `size` is that of its waves. */
export const water = (size = 6, glint: Color = [1, 0.8, 0.55]): MaterialExtras =>
  coat('EngineWater', { ...painted, _WaveTex: noisePath, _WaveSize: size, _GlintColor: [...glint, 1] });

/** Metal that runs; it takes the paint of its solid and glows. */
export const molten: MaterialExtras = coat('EngineWater', {
  ...painted,
  _Color: [2, 1.5, 1.1, 1],
  _WaveTex: noisePath,
  _WaveSize: 2.2,
  _FlowDir: [0.16, 0.05, -0.1, 0.08],
  _GlintColor: [1, 0.8, 0.35, 1],
});

/** Wire netting with so many meshes across and down. */
export const netting = (across: number, down: number): MaterialExtras =>
  coat('Unlit_CutOut', { _MainTex: nettingPath, _MainTex_ST: [across / 2, down / 2, 0, 0] });

/** A board that warns, over which a gleam runs now and then. */
export const warning: MaterialExtras = coat('EngineT3M_FakeSpecMask', {
  _MainTex: warningPath,
  _MaskTex: warningPath,
});

/** A radar screen at work. */
export const radar: MaterialExtras = coat('ImageSequenceAnimation', {
  _MainTex: radarPath,
  _Frames: [radarFrames.columns, radarFrames.rows, 8, 0],
});
