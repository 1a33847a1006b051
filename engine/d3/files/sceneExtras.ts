/*
 * Carries light, fog and light map from a scene file over to a scene. Settings that the file lacks
 * stay as the scene has them.
 */
import { ClampToEdgeWrapping, Color, type Vector3 } from 'three';
import type { FileSource } from '../../assets/kinds';
import type { LightMapData, SceneExtras } from '../formats';
import type { Texture3D } from '../materials/Texture3D';
import type { Scene3D } from '../scene/Scene3D';
import type { Holding } from './Holding';
import { loadTexture } from './textures';

/**
 * Shared by all calls and overwritten by each, so it must not be kept.
 */
const paint = new Color();

/** "#rrggbb" as shares from 0 to 1. */
export const setColor = (out: Vector3, color: string): Vector3 => out.setFromColor(paint.set(color));

/** Gives a scene the light and the fog of its file. */
export async function applySceneExtras(
  scene: Scene3D,
  { ambient, sun, fog, lightMap }: Partial<SceneExtras>,
  file: FileSource,
  holding: Holding,
): Promise<void> {
  if (ambient) setColor(scene.light.ambient, ambient);
  if (sun) {
    setColor(scene.light.color, sun.color);
    // The file may give a direction of any length; the light gets length 1.
    scene.light.direction.fromArray(sun.direction).normalize();
  }
  if (fog) {
    scene.fog.on = true;
    setColor(scene.fog.color, fog.color);
    scene.fog.start = fog.start;
    scene.fog.range = fog.range;
  }
  const map = lightMap && (await loadTexture(file.other(lightMap.picture)));
  // Without a picture on the server the scene simply has no light map.
  if (map) useLightMap(scene, holding.take(map), lightMap);
}

function useLightMap(scene: Scene3D, map: Texture3D, { area }: LightMapData): void {
  // what lies beyond the map is lit as its edge is
  map.texture.wrapS = ClampToEdgeWrapping;
  map.texture.wrapT = ClampToEdgeWrapping;
  const [x, z, width, depth] = area;
  // Two factors, then two shifts, that turn x and z into shares of the map. For the area -1, -1,
  // 2, 2 all four are 0.5, so x = -1 gives 0 and x = 1 gives 1.
  scene.lightMapPlace.set(1 / width, 1 / depth, -x / width, -z / depth);
  scene.lightMaps.push(map);
}
