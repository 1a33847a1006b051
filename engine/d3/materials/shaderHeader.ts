import { sceneDeclarations } from './sceneValues';
import type { ShaderSpec, VertexChannel } from './shaders3D';

/** How three.js names and declares the parts of a corner. */
const channels: Record<VertexChannel, readonly [value: string, declaration?: string]> = {
  position: ['vec4(position, 1.0)'],
  normal: ['normal'],
  uv0: ['uv'],
  uv1: ['uv1', '#ifndef USE_UV1\nattribute vec2 uv1;\n#endif'],
  color: ['color', 'attribute vec4 color;'],
  tangent: ['tangent', '#ifndef USE_TANGENT\nattribute vec4 tangent;\n#endif'],
  weights: ['skinWeight'],
  joints: ['skinIndex'],
};

const objectNames = `
#define u_WorldMat modelMatrix
#define u_View viewMatrix
#define u_Projection projectionMatrix
#define u_MvpMatrix (projectionMatrix * modelViewMatrix)
#define u_CameraPos cameraPosition
`;

/** Moves a point (w 1) or a direction (w 0) of a mesh with its bones; a mesh without bones stays as it is. */
const skin = `
#include <skinning_pars_vertex>
vec4 skin(vec4 rest) {
#ifdef USE_SKINNING
  vec4 bound = bindMatrix * rest;
  vec4 moved = getBoneMatrix(skinIndex.x) * bound * skinWeight.x;
  if (skinWeight.y > 0.0) moved += getBoneMatrix(skinIndex.y) * bound * skinWeight.y;
  if (skinWeight.z > 0.0) moved += getBoneMatrix(skinIndex.z) * bound * skinWeight.z;
  if (skinWeight.w > 0.0) moved += getBoneMatrix(skinIndex.w) * bound * skinWeight.w;
  return bindMatrixInverse * moved;
#else
  return rest;
#endif
}
`;

/** Stands before a vertex text and gives it the names that it uses for what three.js provides. */
export function vertexHeader(attributes: ShaderSpec['attributes']): string {
  const lines = Object.entries(attributes).map(([name, channel]) => {
    const [value, declaration = ''] = channels[channel];
    return `${declaration}\n#define ${name} ${value}`;
  });
  return `${objectNames}${sceneDeclarations}${skin}${lines.join('\n')}\n`;
}

/** The same for a fragment text. */
export const fragmentHeader = `
uniform mat4 modelMatrix;
uniform mat4 modelViewMatrix;
uniform mat4 projectionMatrix;
${objectNames}${sceneDeclarations}`;
