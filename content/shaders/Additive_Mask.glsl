#vertex "sheet"
&
#include "UnityCG.glsl"
uniform vec4 u_Color;
uniform sampler2D u_MainTex;
uniform vec4 u_MainTex_ST;
uniform vec4 u_FlowDir;
uniform sampler2D u_MaskTex;
uniform vec4 u_MaskTex_ST;
uniform vec4 u_TimeFlow;
varying vec2 v_Texcoord;
varying vec4 v_Color;

void main() {
  vec2 spot = tiled(v_Texcoord, u_MainTex_ST);
  vec2 cut = tiled(v_Texcoord, u_MaskTex_ST);
#ifdef _USETIME
  spot = flowing(spot, u_FlowDir.xy);
#endif
#ifdef _USETIMEFLOW
  spot = flowing(spot, u_TimeFlow.xy);
  cut = flowing(cut, u_TimeFlow.zw);
#endif
  vec4 glow = texture2D(u_MainTex, spot) * u_Color;
#ifdef _VERTEXCOLOR
  glow *= v_Color;
#endif
#ifdef _MASKTEX
  glow.a *= texture2D(u_MaskTex, cut).r;
#endif
  gl_FragColor = vec4(glow.rgb, glow.a * u_NodeAlpha);
}
