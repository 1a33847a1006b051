#vertex "figure"
&
#include "UnityCG.glsl"
uniform vec4 u_Color;
uniform float u_Cutoff;
uniform sampler2D u_MainTex;
uniform vec4 u_MainTex_ST;
uniform float u_MainTexFix;
uniform sampler2D u_MatCapDiffTex;
uniform sampler2D u_MatCapSpecTex;
uniform sampler2D u_BumpTex;
uniform float u_BumpScale;
uniform float u_SpecPower;
varying vec2 v_Texcoord;
varying vec3 v_Normal;
varying vec3 v_Place;

void main() {
  vec2 spot = tiled(v_Texcoord, u_MainTex_ST);
  vec4 paint = texture2D(u_MainTex, spot) * u_Color;
  vec3 normal = normalize(v_Normal);
#ifdef BUMPTEX
  normal = bumped(normal, (u_View * vec4(v_Place, 1.0)).xyz, spot, texture2D(u_BumpTex, spot).rgb, u_BumpScale);
#endif
  vec2 ball = onBall(normal);
  vec3 color = paint.rgb * u_MainTexFix * texture2D(u_MatCapDiffTex, ball).rgb;
#ifdef MATCAPSPECTEX
  color += texture2D(u_MatCapSpecTex, ball).rgb * (paint.rgb * 0.7 + 0.3) * u_SpecPower;
#endif
  gl_FragColor = vec4(mix(color, paint.rgb, glows(spot)), 1.0);
}
