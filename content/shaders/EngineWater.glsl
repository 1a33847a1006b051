#vertex "ground"
&
#include "UnityCG.glsl"
uniform vec4 u_Color;
uniform sampler2D u_MainTex;
uniform sampler2D u_WaveTex;
uniform float u_WaveSize;
uniform vec4 u_FlowDir;
uniform vec4 u_GlintColor;
varying vec2 v_Texcoord;
varying vec3 v_Place;

void main() {
  vec3 sun = sunAt(v_Place);
  vec3 tint = texture2D(u_MainTex, v_Texcoord).rgb * u_Color.rgb * lightOn(vec3(0.0, 1.0, 0.0), sun);
  vec2 spot = v_Place.xz / u_WaveSize;
  float near = texture2D(u_WaveTex, flowing(spot, u_FlowDir.xy / u_WaveSize)).g;
  float far = texture2D(u_WaveTex, flowing(spot.yx * 1.4, u_FlowDir.zw / u_WaveSize)).g;
  vec3 color = tint * (0.7 + 0.6 * (near + far)) + u_GlintColor.rgb * sun * smoothstep(0.22, 0.6, near * far);
  gl_FragColor = vec4(inFog(color, v_Place), 1.0);
}
