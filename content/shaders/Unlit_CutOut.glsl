#vertex "ground"
&
#include "UnityCG.glsl"
uniform vec4 u_Color;
uniform sampler2D u_MainTex;
uniform vec4 u_MainTex_ST;
uniform float u_Cutoff;
varying vec2 v_Texcoord;
varying vec3 v_Place;

void main() {
  vec4 color = texture2D(u_MainTex, tiled(v_Texcoord, u_MainTex_ST)) * u_Color;
  if (color.a < u_Cutoff) discard;
  gl_FragColor = vec4(inFog(color.rgb, v_Place), 1.0);
}
