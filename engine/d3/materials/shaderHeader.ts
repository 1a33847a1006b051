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

/** `PassMaterial` puts the projection into the model view matrix. */
const objectNames = `
#define u_WorldMat modelMatrix
#define u_View viewMatrix
#define u_Projection projectionMatrix
#define u_MvpMatrix modelViewMatrix
#define u_CameraPos cameraPosition
`;

/**
 * Moves a point (w 1) or a direction (w 0) of a mesh with its bones; a mesh without bones stays as it is.
 * `SharedSkeleton` says where the bones are.
 */
const skin = `
#ifdef USE_SKINNING
uniform mat4 bindMatrix;
uniform highp sampler2D boneTexture;
mat3x4 boneAt(float number) {
  ivec2 place = ivec2(int(number) * 3, int(bindMatrix[0][3]));
  return mat3x4(
    texelFetch(boneTexture, place, 0),
    texelFetch(boneTexture, place + ivec2(1, 0), 0),
    texelFetch(boneTexture, place + ivec2(2, 0), 0)
  );
}
mat3x4 cornerBones;
bool knowsBones = false;
vec4 skin(vec4 rest) {
  if (!knowsBones) {
    cornerBones = boneAt(skinIndex.x) * skinWeight.x;
    if (skinWeight.y > 0.0) cornerBones += boneAt(skinIndex.y) * skinWeight.y;
    if (skinWeight.z > 0.0) cornerBones += boneAt(skinIndex.z) * skinWeight.z;
    if (skinWeight.w > 0.0) cornerBones += boneAt(skinIndex.w) * skinWeight.w;
    knowsBones = true;
  }
  return vec4(rest * cornerBones, rest.w);
}
#else
vec4 skin(vec4 rest) { return rest; }
#endif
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
