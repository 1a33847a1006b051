/*
 * Describes the shader behind `UnlitMaterial`: texture times corner colour, times `u_Color` where
 * TINTED is defined.
 */
import type { ShaderSpec } from './shaders3D';

const vertex = `
varying vec2 v_Texcoord;
varying vec4 v_Color;
void main() {
  v_Texcoord = a_Texcoord0;
  v_Color = a_Color;
  gl_Position = u_MvpMatrix * skin(a_Position);
}`;

/**
 * `u_Color` is declared and used only under TINTED; at 1, 1, 1, 1 it changes nothing, at 0.5
 * opacity it halves the texture's.
 */
const fragment = `
uniform sampler2D u_MainTex;
#ifdef TINTED
uniform vec4 u_Color;
#endif
varying vec2 v_Texcoord;
varying vec4 v_Color;
void main() {
  gl_FragColor = texture2D(u_MainTex, v_Texcoord) * v_Color;
#ifdef TINTED
  gl_FragColor *= u_Color;
#endif
}`;

/** Draws the main texture as it is, in one colour if TINTED. */
export const plainShader: ShaderSpec = {
  name: 'Plain',
  attributes: { a_Position: 'position', a_Texcoord0: 'uv0', a_Color: 'color' },
  uniforms: { u_MvpMatrix: 'object', u_MainTex: 'material', u_Color: 'material' },
  passes: [{ vertex, fragment }],
};
