#vertex "effect"
&
#include "UnityCG.glsl"
uniform vec4 u_Color;
uniform sampler2D u_MainTex;
uniform vec4 u_MainTex_ST;
uniform vec4 u_FlowDir;
varying vec2 v_Texcoord;
varying vec4 v_Color;
varying vec3 v_Place;

void main() {
  vec4 glow = texture2D(u_MainTex, flowing(tiled(v_Texcoord, u_MainTex_ST), u_FlowDir.xy)) * u_Color;
#ifdef _VERTEXCOLOR
  glow *= v_Color;
#endif
  // fog takes glow away and adds none of its own
  gl_FragColor = vec4(glow.rgb, glow.a * u_NodeAlpha * (1.0 - fogBefore(v_Place)));
}
