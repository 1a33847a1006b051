import { type Sprite3D, Vector3 } from '#d3';
import { Material_MatCapPBR_UIEffectChange } from '#src/Bus/D3/Materials/Material_MatCapPBR_UIEffectChange';
import { Material_Metal } from '#src/Bus/D3/Materials/Material_Metal';
import { Material_MotionBlur } from '#src/Bus/D3/Materials/Material_MotionBlur';
import type { MaterialName } from './materials';

type Change = (exhibit: Sprite3D, seconds: number) => void;

/** Goes from 0 to 1 and back in so many seconds, with a rest at both ends. */
const sway = (seconds: number, period: number): number =>
  Math.min(1, Math.max(0, 0.5 - Math.cos((seconds / period) * Math.PI * 2) * 0.7));

/** What code does with a material in the game. */
export const changes: Partial<Record<MaterialName, Change>> = {
  MatCapPBR_UIEffectChange(exhibit, seconds) {
    for (const { sharedMaterial } of exhibit.renderers())
      if (sharedMaterial instanceof Material_MatCapPBR_UIEffectChange)
        sharedMaterial._EffectAnim = sway(seconds, 6);
  },
  Metal(exhibit, seconds) {
    for (const { sharedMaterial } of exhibit.renderers())
      if (sharedMaterial instanceof Material_Metal) sharedMaterial._DisolveRange = sway(seconds, 7) * 0.7;
  },
  MotionBlur(exhibit, seconds) {
    for (const { material } of exhibit.renderers())
      if (material instanceof Material_MotionBlur) material._Level = sway(seconds, 3) * 20;
  },
  ShadowRec(exhibit, seconds) {
    const height = Math.sin(seconds * 1.8) * 0.22;
    const [, shadow, drone] = exhibit.children;
    if (drone) drone.localPosition = new Vector3(0, height, 0);
    if (shadow) shadow.localScale = new Vector3(1 - height, 1, 1 - height);
  },
};
