#vertex "scenery"
&
#include "UnityCG.glsl"
uniform vec4 u_Color;
uniform sampler2D u_MainTex;
uniform vec4 u_MainTex_ST;
uniform vec4 u_HLightColor;
varying vec2 v_Texcoord;
varying vec3 v_Normal;
varying vec3 v_Place;

void main() {
  vec4 paint = texture2D(u_MainTex, tiled(v_Texcoord, u_MainTex_ST)) * u_Color;
  // panes mirror the sky where one looks along them
  float along = 1.0 - abs(dot(normalize(v_Normal), normalize(u_CameraPos - v_Place)));
  vec3 color = paint.rgb * (u_AmbientColor + u_DirectionLight.Color * 0.5) + u_HLightColor.rgb * along * along;
#ifdef TRANSPARENT
  gl_FragColor = vec4(inFog(color, v_Place), mix(paint.a, 1.0, along * along * 0.5));
#else
  gl_FragColor = vec4(inFog(color, v_Place), 1.0);
#endif
}
