#vertex "sheet"
&
#include "UnityCG.glsl"
uniform vec4 u_Color;
uniform sampler2D u_MainTex;
uniform vec4 u_MainTex_ST;
varying vec2 v_Texcoord;
varying vec4 v_Color;

void main() {
  vec4 color = texture2D(u_MainTex, tiled(v_Texcoord, u_MainTex_ST)) * u_Color;
#ifdef _VERTEXCOLOR
  color *= v_Color;
#endif
  gl_FragColor = vec4(color.rgb, color.a * u_NodeAlpha);
}
