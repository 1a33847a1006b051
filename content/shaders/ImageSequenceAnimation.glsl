#vertex "sheet"
&
uniform vec4 u_Color;
uniform sampler2D u_MainTex;
uniform vec4 u_Frames;
varying vec2 v_Texcoord;
varying vec4 v_Color;

void main() {
  vec2 grid = max(u_Frames.xy, 1.0);
  float frame = floor(mod(u_Time * u_Frames.z, grid.x * grid.y));
  vec2 cell = vec2(mod(frame, grid.x), floor(frame / grid.x));
  vec4 color = texture2D(u_MainTex, (cell + clamp(v_Texcoord, 0.01, 0.99)) / grid) * u_Color * v_Color;
  gl_FragColor = vec4(color.rgb, color.a * u_NodeAlpha);
}
