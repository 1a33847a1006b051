// makes the loader read 3D files
import './files/parse3D';

export { Animator } from './animation/Animator';
export type { AnimState } from './animation/AnimState';
export type { ClipRect, DrawPlace } from './draw/place';
export { RenderTexture } from './draw/RenderTexture';
export { stats3D } from './draw/stats3D';
export { instantiate } from './files/originals';
export { resources3D } from './files/resources3D';
export type * from './formats';
export { Material3D } from './materials/Material3D';
export type { Renderer3D } from './materials/Renderer3D';
export { type PassSpec, type ShaderSpec, shaders3D } from './materials/shaders3D';
export type { Texture3D } from './materials/Texture3D';
export { UnlitMaterial } from './materials/UnlitMaterial';
export * from './math';
export { rayBox, raySphere } from './rays';
export { Camera3D } from './scene/Camera3D';
export { Scene3D } from './scene/Scene3D';
export { Sprite3DNode } from './scene/Sprite3DNode';
export type { LineSprite } from './tree/LineSprite';
export { PhysicsCollider } from './tree/PhysicsCollider';
export { Script3D, type ScriptClass } from './tree/Script3D';
export { Sprite3D } from './tree/Sprite3D';
export { boxSprite, emptySprite, lineSprite, planeSprite, sphereSprite } from './tree/shapes';
export { types3D } from './tree/types3D';
