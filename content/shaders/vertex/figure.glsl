varying vec2 v_Texcoord;
varying vec3 v_Normal;
varying vec3 v_Place;

void main() {
  vec4 place = u_WorldMat * skin(a_Position);
  v_Place = place.xyz;
  v_Normal = (u_View * (u_WorldMat * skin(vec4(a_Normal, 0.0)))).xyz;
  v_Texcoord = a_Texcoord;
  gl_Position = u_Projection * (u_View * place);
}
