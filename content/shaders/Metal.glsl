#vertex "scenery"
&
#include "UnityCG.glsl"
uniform vec4 u_Color;
uniform float u_Cutoff;
uniform sampler2D u_MainTex;
uniform vec4 u_MainTex_ST;
uniform sampler2D u_BumpTex;
uniform vec4 u_BumpTex_ST;
uniform sampler2D u_MaskTex;
uniform vec4 u_HLightDir;
uniform vec4 u_HLightColor;
uniform float u_Gloss;
uniform sampler2D u_DisappearTex;
uniform float u_DisolveRange;
uniform sampler2D u_RampTex;
uniform float u_RampPower;
varying vec2 v_Texcoord;
varying vec3 v_Normal;
varying vec3 v_Place;

void main() {
  vec2 spot = tiled(v_Texcoord, u_MainTex_ST);
  vec4 paint = texture2D(u_MainTex, spot) * u_Color;
#ifdef CUTOUT
  if (paint.a < u_Cutoff) discard;
#endif
#ifdef DISAPPEARTEX
  // by the place in the scene: all corners of one paint lie at one spot of the picture
  float left = texture2D(u_DisappearTex, v_Place.xz * 0.4 + v_Place.y * vec2(0.31, 0.23)).r - u_DisolveRange * 1.02;
  if (left < 0.0) discard;
#endif
  vec3 normal = normalize(v_Normal);
#ifdef BUMPTEX
  vec2 relief = tiled(v_Texcoord, u_BumpTex_ST);
  normal = bumped(normal, v_Place, relief, texture2D(u_BumpTex, relief).rgb, 1.0);
#endif
  vec3 sun = sunAt(v_Place);
  vec3 color = paint.rgb * lightOn(normal, sun);
  vec3 gleam = vec3(0.0);
#ifdef HIGHLIGHT
  gleam = u_HLightColor.rgb * sun * highlight(normal, v_Place, u_HLightDir.xyz, u_Gloss);
#endif
#ifdef MASKTEX
  gleam *= texture2D(u_MaskTex, spot).rgb;
#endif
  color = mix(color + gleam, paint.rgb, glows(spot));
#ifdef DISAPPEARTEX
  float burns = smoothstep(0.1, 0.0, left) * step(0.001, u_DisolveRange);
  color = mix(color, texture2D(u_RampTex, vec2(left * 10.0, 0.5)).rgb * u_RampPower, burns);
#endif
  color = inFog(color, v_Place);
#ifdef TRANSPARENT
  gl_FragColor = vec4(color, min(1.0, paint.a + max(gleam.r, max(gleam.g, gleam.b))));
#else
  gl_FragColor = vec4(color, 1.0);
#endif
}
