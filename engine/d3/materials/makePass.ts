/*
 * Turns the description of one pass into a three.js material with its render state. `Material3D`
 * calls it for each pass with the same `uniforms` object, so a value written once reaches all
 * passes.
 */
import {
  BackSide,
  CustomBlending,
  DoubleSide,
  FrontSide,
  GreaterDepth,
  type IUniform,
  LessEqualDepth,
  NoBlending,
  OneFactor,
  OneMinusSrcAlphaFactor,
  SrcAlphaFactor,
  ZeroFactor,
} from 'three';
import { PassMaterial, seeThroughQueue, solidQueue } from './PassMaterial';
import type { PassSpec } from './shaders3D';

/**
 * Keys name the side that is left out, values the side that is drawn, hence the opposite words.
 */
const sides = { back: FrontSide, front: BackSide, none: DoubleSide };
const factors = {
  one: OneFactor,
  srcAlpha: SrcAlphaFactor,
  oneMinusSrcAlpha: OneMinusSrcAlphaFactor,
};

/** Has three.js draw as a pass says. */
export function makePass(name: string, pass: PassSpec, uniforms: Record<string, IUniform>): PassMaterial {
  const made = new PassMaterial({
    name,
    vertexShader: pass.vertex,
    fragmentShader: pass.fragment,
    uniforms,
    side: sides[pass.cull ?? 'back'],
    depthWrite: pass.depthWrite ?? true,
    depthTest: pass.depthTest !== 'off',
    depthFunc: pass.depthTest === 'greater' ? GreaterDepth : LessEqualDepth,
    blending: NoBlending,
  });
  if (pass.blend) {
    const [above, below] = pass.blend;
    made.blending = CustomBlending;
    made.blendSrc = factors[above];
    made.blendDst = factors[below];
    // glow adds no opacity, or it would leave a dark veil in a picture with a see-through ground
    made.blendSrcAlpha = below === 'one' ? ZeroFactor : OneFactor;
    // For ordinary see-through blending, opacity 0.5 over 0.5 gives 0.5 + 0.5 × 0.5 = 0.75.
    made.blendDstAlpha = factors[below];
  }
  // The setter also marks the pass as transparent from 2500 on.
  made.queue = pass.queue ?? (pass.blend ? seeThroughQueue : solidQueue);
  made.visible = pass.needs === undefined;
  return made;
}
