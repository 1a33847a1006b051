varying vec2 v_Texcoord;
varying vec3 v_Place;

void main() {
  vec4 place = u_WorldMat * a_Position;
  v_Place = place.xyz;
  v_Texcoord = a_Texcoord0;
  gl_Position = u_Projection * (u_View * place);
}
