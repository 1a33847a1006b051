import { Color, type IUniform } from 'three';
import { type EmitterSpec, maxParticles } from '../formats';
import type { LoadedSheet } from './effectSheet';

const keys = 8;
const shapes = ['point', 'ring', 'disc', 'ball', 'box', 'cone'];
const faces = ['camera', 'ground', 'motion', 'mesh', 'trail'];
const paint = new Color();

/** An emitter as its shaders need it; all copies share it. */
export interface EmitterPlan {
  readonly spec: EmitterSpec;
  readonly uniforms: Readonly<Record<string, IUniform>>;
  /** Particles at a time. */
  readonly count: number;
  /** Seconds until the last particle is gone; endless when it loops. */
  readonly length: number;
  /** How far particles get from the node, in its units. */
  readonly reach: number;
}

export function planEmitter(spec: EmitterSpec, { texture, tiles }: LoadedSheet): EmitterPlan {
  const { life, rate = 0, burst = 0, delay = 0, loop, speed, gravity = 0, drag = 0, frames = 1 } = spec;
  const duration = Math.max(spec.duration, 0.001);
  const streaming = Math.min(maxParticles - burst, Math.ceil(rate * life[1]));
  // a burst may still be flying when the next one comes
  const bursts = Math.ceil(life[1] / duration) + 1;
  const count = Math.min(maxParticles, streaming + burst * (loop ? bursts : 1));
  const [x, y, width, height] = tiles[spec.tile] ?? [0, 0, texture.width, texture.height];
  const biggest = Math.max(...spec.size.map(([, size]) => size));
  const values = {
    u_MainTex: texture.texture,
    u_Life: life,
    u_Births: [streaming, rate || 1, burst || 1, bursts],
    u_Run: [duration, loop ? 1 : 0, delay],
    u_Shape: shapes.indexOf(spec.shape),
    u_Extent: spec.extent,
    u_Speed: speed,
    u_Forces: [gravity, drag],
    u_Turn: spec.turn ?? [0, 0],
    u_Face: faces.indexOf(spec.face),
    u_World: spec.space === 'world',
    u_Frames: [frames, width / frames / height],
    u_Size: padded(spec.size).flat(),
    u_Tint: padded(spec.tint).flatMap(([, color, alpha]) => [...paint.set(color).toArray(), alpha]),
    u_TintAt: padded(spec.tint).map(([share]) => share),
    // half a pixel in, or the neighbours would shine through at the edges
    u_Tile: [
      (x + 0.5) / texture.width,
      (y + 0.5) / texture.height,
      (width - 1) / texture.width,
      (height - 1) / texture.height,
    ],
  };
  return {
    spec,
    uniforms: Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value }])),
    count,
    length: loop ? Number.POSITIVE_INFINITY : delay + duration + life[1],
    reach: Math.hypot(...spec.extent) + speed[1] * life[1] + (Math.abs(gravity) * life[1] ** 2) / 2 + biggest,
  };
}

/** As many keys as the shaders read; the last one is repeated. */
function padded<Key extends readonly unknown[]>(list: readonly Key[]): Key[] {
  return Array.from({ length: keys }, (_, i) => list[Math.min(i, list.length - 1)]).filter(
    (key) => key !== undefined,
  );
}
