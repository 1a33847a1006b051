#vertex "ground"
&
#include "UnityCG.glsl"
uniform vec4 u_Color;
uniform sampler2D u_MainTex;
uniform vec4 u_MainTex_ST;
uniform sampler2D u_MaskTex;
uniform vec4 u_SpecColor;
uniform float u_SpecTime;
varying vec2 v_Texcoord;
varying vec3 v_Place;

void main() {
  vec2 spot = tiled(v_Texcoord, u_MainTex_ST);
  vec3 color = texture2D(u_MainTex, spot).rgb * u_Color.rgb;
  // a slanting band that crosses the picture in the first quarter of its time
  float band = fract(u_Time / max(u_SpecTime, 0.1)) * 8.0 - 0.5 - v_Texcoord.x - v_Texcoord.y * 0.4;
  float gleam = exp(-band * band * 90.0) * texture2D(u_MaskTex, spot).r;
  gl_FragColor = vec4(inFog(color + u_SpecColor.rgb * gleam, v_Place), 1.0);
}
