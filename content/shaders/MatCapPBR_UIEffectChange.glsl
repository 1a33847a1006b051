varying vec2 v_Texcoord;
varying vec3 v_Normal;
varying float v_Height;

void main() {
  vec4 place = skin(a_Position);
  v_Height = place.y;
  v_Normal = (u_View * (u_WorldMat * skin(vec4(a_Normal, 0.0)))).xyz;
  v_Texcoord = a_Texcoord;
  gl_Position = u_MvpMatrix * place;
}
&
#include "UnityCG.glsl"
uniform vec4 u_Color;
uniform sampler2D u_MainTex;
uniform vec4 u_MainTex_ST;
uniform float u_MainTexFix;
uniform sampler2D u_SecondTex;
uniform sampler2D u_MatCapDiffTex;
uniform sampler2D u_MatCapSpecTex;
uniform sampler2D u_MatCapRefTex;
uniform vec4 u_MetalRough;
uniform vec4 u_MetalRough2;
uniform float u_SpecPower;
uniform float u_RefPower;
uniform vec4 u_EmisColor;
uniform float u_EmisPower;
uniform vec4 u_LineColor;
uniform float u_LineRange;
uniform float u_EffectAnim;
varying vec2 v_Texcoord;
varying vec3 v_Normal;
varying float v_Height;

/** Units up to which figures reach. */
const float tallest = 2.2;

void main() {
  vec2 spot = tiled(v_Texcoord, u_MainTex_ST);
  vec3 normal = normalize(v_Normal);
  vec2 ball = onBall(normal);
  // a little ragged, and beyond both ends, so that 0 and 1 show no line
  float ragged = (spot.y - 0.5) * u_LineRange;
  float above = v_Height + ragged - mix(-u_LineRange * 2.0, tallest + u_LineRange, u_EffectAnim);
  float changed = step(above, 0.0);
  vec3 paint = mix(texture2D(u_MainTex, spot).rgb, texture2D(u_SecondTex, spot).rgb, changed);
  paint *= u_Color.rgb * u_MainTexFix;
  vec4 metalRough = mix(u_MetalRough, u_MetalRough2, changed);
  vec3 color = paint * texture2D(u_MatCapDiffTex, ball).rgb * (1.0 - metalRough.x * 0.4);
  color += texture2D(u_MatCapSpecTex, ball).rgb * u_SpecPower * (1.0 - spot.y) * (1.0 - metalRough.y);
  color += paint * texture2D(u_MatCapRefTex, ball).rgb * u_RefPower * metalRough.x;
  color = mix(color, paint * u_EmisColor.rgb * u_EmisPower, glows(spot));
  float line = exp(-abs(above) / max(u_LineRange, 1e-3) * 2.0);
  gl_FragColor = vec4(mix(color, u_LineColor.rgb, line * u_LineColor.a), 1.0);
}
