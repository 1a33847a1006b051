varying vec2 v_Texcoord;
varying vec4 v_Color;

void main() {
  v_Texcoord = a_Texcoord0;
  v_Color = a_Color;
  gl_Position = u_MvpMatrix * a_Position;
}
