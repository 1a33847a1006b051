varying vec3 v_Normal;

void main() {
  v_Normal = (u_View * (u_WorldMat * skin(vec4(a_Normal, 0.0)))).xyz;
  vec4 place = u_View * (u_WorldMat * skin(a_Position));
  gl_Position = u_Projection * place;
  // only what lies well behind something is hidden by it: soles sink a little into the floor
  vec4 nearer = u_Projection * (place + vec4(0.0, 0.0, 0.3, 0.0));
  gl_Position.z = nearer.z / nearer.w * gl_Position.w;
}
&
uniform vec4 u_XRayColor;
uniform float u_XRayGloss;
varying vec3 v_Normal;

void main() {
  float edge = 1.0 - abs(normalize(v_Normal).z);
  gl_FragColor = vec4(u_XRayColor.rgb, 1.0) * u_XRayColor.a * mix(1.0, edge, u_XRayGloss);
}
