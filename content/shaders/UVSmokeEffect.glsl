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
  vec2 spot = tiled(v_Texcoord, u_MainTex_ST);
  float near = texture2D(u_MainTex, flowing(spot, u_FlowDir.xy)).r;
  float far = texture2D(u_MainTex, flowing(spot * 1.7 + 0.3, u_FlowDir.zw)).r;
  float edge = smoothstep(1.0, 0.35, length(v_Texcoord - 0.5) * 2.0);
  vec4 color = u_Color * v_Color;
  color.a *= smoothstep(0.25, 0.85, (near + far) * edge - 0.1) * u_NodeAlpha;
  // the upper flow is lighter, so that the smoke has folds
  color.rgb *= 0.65 + 0.6 * near;
  gl_FragColor = vec4(inFog(color.rgb, v_Place), color.a);
}
