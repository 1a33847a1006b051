#vertex "scenery"
&
#include "UnityCG.glsl"
uniform vec4 u_Color;
uniform float u_Cutoff;
uniform sampler2D u_MainTex;
uniform vec4 u_MainTex_ST;
uniform sampler2D u_BumpTex;
uniform vec4 u_BumpTex_ST;
uniform vec4 u_HLightDir;
uniform vec4 u_HLightColor;
uniform float u_Gloss;
varying vec2 v_Texcoord;
varying vec3 v_Normal;
varying vec3 v_Place;

void main() {
  vec2 spot = tiled(v_Texcoord, u_MainTex_ST);
  vec4 paint = texture2D(u_MainTex, spot) * u_Color;
#ifdef CUTOUT
  if (paint.a < u_Cutoff) discard;
#endif
  vec3 normal = normalize(v_Normal);
#ifdef BUMPTEX
  vec2 relief = tiled(v_Texcoord, u_BumpTex_ST);
  normal = bumped(normal, v_Place, relief, texture2D(u_BumpTex, relief).rgb, 1.0);
#endif
  vec3 sun = sunAt(v_Place);
  vec3 color = paint.rgb * lightOn(normal, sun);
#ifdef HIGHLIGHT
  color += u_HLightColor.rgb * sun * highlight(normal, v_Place, u_HLightDir.xyz, u_Gloss);
#endif
  color = mix(color, paint.rgb, glows(spot));
  gl_FragColor = vec4(inFog(color, v_Place), 1.0);
}
