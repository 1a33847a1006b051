import { Vector3, Vector4 } from 'three';
import type { Scene3D } from '../scene/Scene3D';
import { white } from './Texture3D';

/** Further away than anything: fog that begins here never shows. */
const nowhere = 1e9;

/** `u_Time` begins again each hour, or flows would stutter in a game that runs all day. */
const hour = 3600;

const fogStart = { value: nowhere };
const fogRange = { value: 1 };
const fogColor = { value: new Vector3() };
const ambient = { value: new Vector3(1, 1, 1) };
const sun = { value: { Color: new Vector3(), Direction: new Vector3(0, -1, 0) } };
const time = { value: 0 };
const nodeAlpha = { value: 1 };
const lightMap = { value: white.texture };
const lightMapPlace = { value: new Vector4() };

/** What every shader knows of the scene that is being drawn; all materials share these. */
export const sceneUniforms = {
  u_Time: time,
  u_FogStart: fogStart,
  u_FogRange: fogRange,
  u_FogColor: fogColor,
  u_AmbientColor: ambient,
  u_DirectionLight: sun,
  u_LightMap: lightMap,
  u_LightmapScaleOffset: lightMapPlace,
  u_NodeAlpha: nodeAlpha,
};

/** Their declarations. `u_NodeAlpha` is the opacity of the 2D node around an effect. */
export const sceneDeclarations = `
uniform float u_Time;
uniform float u_FogStart;
uniform float u_FogRange;
uniform vec3 u_FogColor;
uniform vec3 u_AmbientColor;
struct DirectionLight { vec3 Color; vec3 Direction; };
uniform DirectionLight u_DirectionLight;
uniform sampler2D u_LightMap;
uniform vec4 u_LightmapScaleOffset;
uniform float u_NodeAlpha;
`;

/** Has the next drawing use the values of a scene. */
export function useSceneValues(scene: Scene3D, alpha: number): void {
  const { fog, light } = scene;
  time.value = scene.time % hour;
  fogStart.value = fog.on ? fog.start : nowhere;
  fogRange.value = fog.range;
  fogColor.value.copy(fog.color);
  ambient.value.copy(light.ambient);
  sun.value.Color.copy(light.color);
  sun.value.Direction.copy(light.direction);
  nodeAlpha.value = alpha;
  lightMap.value = scene.lightMaps[0]?.texture ?? white.texture;
  lightMapPlace.value.copy(scene.lightMapPlace);
}

/** Lets go of the light map: once freed, the next drawing would bring it back. */
export function forgetScene(): void {
  lightMap.value = white.texture;
}
