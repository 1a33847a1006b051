/*
 * Connects each material class with the shader files it is built from. The paths in shaderFiles
 * are to be loaded first, as the setup runs in one go and waits for nothing. It then registers the
 * shared text under the name UnityCG.glsl and calls init on one class after another. A new
 * material needs its init call here and, if it brings a file of its own, that path in the list as
 * well.
 */
import { shaders3D } from '#d3';
import { loader } from '#engine';
import { Material_Additive_Mask } from './Material_Additive_Mask';
import { Material_AdditiveEffect } from './Material_AdditiveEffect';
import { Material_Alpha_Blended_TestOff } from './Material_Alpha_Blended_TestOff';
import { Material_AlphaBlend_Fresnel } from './Material_AlphaBlend_Fresnel';
import { Material_AlphaBlend_Mask } from './Material_AlphaBlend_Mask';
import { Material_AlphaBlendEffect } from './Material_AlphaBlendEffect';
import { Material_EngineT3M_FakeSpecMask } from './Material_EngineT3M_FakeSpecMask';
import { Material_ImageSequenceAnimation } from './Material_ImageSequenceAnimation';
import { Material_MatCapPBR_UIEffectChange } from './Material_MatCapPBR_UIEffectChange';
import { Material_Metal } from './Material_Metal';
import { Material_Metal_NoMask } from './Material_Metal_NoMask';
import { Material_MetalTransparent } from './Material_MetalTransparent';
import { Material_MetalTransparent_Low } from './Material_MetalTransparent_Low';
import { Material_MotionBlur } from './Material_MotionBlur';
import { Material_PBR } from './Material_PBR';
import { Material_PBRTransparent } from './Material_PBRTransparent';
import { Material_ShadowRec } from './Material_ShadowRec';
import { Material_TwoCap } from './Material_TwoCap';
import { Material_Unlit_CutOut } from './Material_Unlit_CutOut';
import { Material_UVSmokeEffect } from './Material_UVSmokeEffect';
import { Material_Water } from './Material_Water';

/** Files of all shaders; the first one is taken in by the others. */
export const shaderFiles = [
  'shader/UnityCG.glsl',
  'shader/MatCapPBR_Pass1.glsl',
  'shader/MatCapPBR_Pass2.glsl',
  'shader/Additive_Mask.glsl',
  'shader/ShadowRec.glsl',
  'shader/Metal.glsl',
  'shader/EngineWater.glsl',
  'shader/AdditiveEffect.glsl',
  'shader/AlphaBlendEffect.glsl',
  'shader/ImageSequenceAnimation.glsl',
  'shader/EngineT3M_FakeSpecMask.glsl',
  'shader/UVSmokeEffect.glsl',
  'shader/Alpha_Blended_TestOff.glsl',
  'shader/MatCapPBR_UIEffectChange.glsl',
  'shader/Metal_NoMask.glsl',
  'shader/Metal_Transparent_Low.glsl',
  'shader/MatCap_TwoCap.glsl',
  'shader/Unlit_CutOut.glsl',
  'shader/AlphaBlend_Fresnel.glsl',
  'shader/MotionBlur.glsl',
] as const;

/** Makes every material of the game known to 3D files. The shader files are loaded before. */
export function setUpMaterials(): void {
  // Taken by position: the first three entries of shaderFiles must keep their places, while the
  // order of the rest doesn't matter here.
  const [shared, figureGlow, figure] = shaderFiles;
  // Registered before the first init, so that it is there for the shaders that take it in.
  // Carriage returns are removed, which leaves plain line feeds. If the file was not loaded, an
  // empty text is registered and no error is raised at this point.
  shaders3D.include('UnityCG.glsl', (loader.get<string>(shared) ?? '').replaceAll('\r', ''));
  Material_PBR.init(figureGlow, figure);
  // The same two files as for Material_PBR; the class differs by its passes, its fixed cutoff and
  // the TRANSPARENT define that its picture switches on.
  Material_PBRTransparent.init(figureGlow, figure);
  Material_ShadowRec.init('shader/ShadowRec.glsl');
  Material_Water.init('shader/EngineWater.glsl');
  Material_AdditiveEffect.init('shader/AdditiveEffect.glsl');
  Material_AlphaBlendEffect.init('shader/AlphaBlendEffect.glsl');
  // Shares the file of Material_AlphaBlendEffect, so a change to that shader reaches both classes.
  Material_AlphaBlend_Mask.init('shader/AlphaBlendEffect.glsl');
  Material_Additive_Mask.init('shader/Additive_Mask.glsl');
  Material_ImageSequenceAnimation.init('shader/ImageSequenceAnimation.glsl');
  Material_EngineT3M_FakeSpecMask.init('shader/EngineT3M_FakeSpecMask.glsl');
  Material_UVSmokeEffect.init('shader/UVSmokeEffect.glsl');
  Material_Alpha_Blended_TestOff.init('shader/Alpha_Blended_TestOff.glsl');
  Material_MatCapPBR_UIEffectChange.init('shader/MatCapPBR_UIEffectChange.glsl');
  Material_Metal_NoMask.init('shader/Metal_NoMask.glsl');
  Material_Metal.init('shader/Metal.glsl');
  // Also built from the file of Material_Metal, whereas the Low variant below has one of its own
  // although it extends the same class.
  Material_MetalTransparent.init('shader/Metal.glsl');
  Material_MetalTransparent_Low.init('shader/Metal_Transparent_Low.glsl');
  Material_TwoCap.init(figureGlow, 'shader/MatCap_TwoCap.glsl');
  Material_Unlit_CutOut.init('shader/Unlit_CutOut.glsl');
  Material_AlphaBlend_Fresnel.init('shader/AlphaBlend_Fresnel.glsl');
  Material_MotionBlur.init('shader/MotionBlur.glsl');
}
