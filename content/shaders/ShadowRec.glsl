varying vec2 v_Texcoord;

void main() {
  v_Texcoord = a_Texcoord0;
  gl_Position = u_MvpMatrix * a_Position;
}
&
uniform vec4 u_Color;
varying vec2 v_Texcoord;

void main() {
  float far = length(v_Texcoord - 0.5) * 2.0;
  gl_FragColor = vec4(u_Color.rgb, u_Color.a * smoothstep(1.0, 0.2, far) * u_NodeAlpha);
}
