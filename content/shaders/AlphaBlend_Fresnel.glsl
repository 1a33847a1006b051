varying vec2 v_Texcoord;
varying vec3 v_Normal;
varying vec3 v_Place;

void main() {
  vec4 place = u_WorldMat * a_Position;
  v_Place = place.xyz;
  v_Normal = (u_View * (u_WorldMat * vec4(a_Normal, 0.0))).xyz;
  v_Texcoord = a_Texcoord0;
  gl_Position = u_Projection * (u_View * place);
}
&
#include "UnityCG.glsl"
uniform vec4 u_Color;
uniform sampler2D u_MainTex;
uniform vec4 u_MainTex_ST;
uniform vec4 u_FlowDir;
uniform float u_RimPower;
varying vec2 v_Texcoord;
varying vec3 v_Normal;
varying vec3 v_Place;

void main() {
  float glow = pow(1.0 - abs(normalize(v_Normal).z), u_RimPower);
#ifdef MAINTEX
  float pattern = texture2D(u_MainTex, flowing(tiled(v_Texcoord, u_MainTex_ST), u_FlowDir.xy)).r;
  glow += pattern * (0.15 + glow);
#endif
  vec3 color = mix(u_Color.rgb, vec3(1.0), smoothstep(0.7, 1.4, glow));
  gl_FragColor = vec4(inFog(color, v_Place), min(1.0, glow) * u_Color.a * u_NodeAlpha);
}
