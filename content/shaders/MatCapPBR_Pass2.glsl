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
uniform sampler2D u_MatCapRefTex;
uniform sampler2D u_BumpTex;
uniform float u_BumpScale;
uniform vec4 u_MetalRough;
uniform float u_SpecPower;
uniform float u_RefPower;
uniform vec4 u_EmisColor;
uniform float u_EmisPower;
uniform float u_HitFlash;
varying vec2 v_Texcoord;
varying vec3 v_Normal;
varying vec3 v_Place;

void main() {
  vec2 spot = tiled(v_Texcoord, u_MainTex_ST);
  vec4 paint = texture2D(u_MainTex, spot) * u_Color;
  paint.rgb *= u_MainTexFix;
#ifdef CUTOUT
  if (paint.a < u_Cutoff) discard;
#endif
  vec3 normal = normalize(v_Normal);
#ifdef BUMPTEX
  normal = bumped(normal, (u_View * vec4(v_Place, 1.0)).xyz, spot, texture2D(u_BumpTex, spot).rgb, u_BumpScale);
#endif
  vec2 ball = onBall(normal);
  vec3 color = paint.rgb * texture2D(u_MatCapDiffTex, ball).rgb * (1.0 - u_MetalRough.x * 0.4);
#ifdef MATCAPSPECTEX
  // the lower rows of the palette are for folds, which gloss does not reach
  color += texture2D(u_MatCapSpecTex, ball).rgb * u_SpecPower * (1.0 - spot.y) * (1.0 - u_MetalRough.y);
#endif
#ifdef MATCAPREFTEX
  color += paint.rgb * texture2D(u_MatCapRefTex, ball).rgb * u_RefPower * u_MetalRough.x;
#endif
  color = mix(color, paint.rgb * u_EmisColor.rgb * u_EmisPower, glows(spot));
  color = inFog(color, v_Place);
  float edge = 1.0 - abs(normal.z);
  // the outline turns white, what lies within only brighter
  float flash = u_HitFlash / (u_HitFlash + 5.0);
  color = mix(color * (1.0 + flash) + flash * 0.12, vec3(1.0), flash * edge * edge * 1.3);
#ifdef TRANSPARENT
  // what one sees through shows by its outline
  color += u_Color.rgb * edge * edge * 0.35;
  gl_FragColor = vec4(color, mix(paint.a, 1.0, edge * 0.7) * u_NodeAlpha);
#else
  gl_FragColor = vec4(color, 1.0);
#endif
}
