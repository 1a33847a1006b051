varying vec2 v_Texcoord;

void main() {
  v_Texcoord = a_Texcoord0;
  gl_Position = u_MvpMatrix * a_Position;
}
&
uniform sampler2D u_MainTex;
uniform float u_CenterX;
uniform float u_CenterY;
uniform float u_BufferRadius;
uniform float u_Level;
varying vec2 v_Texcoord;

void main() {
  vec2 way = v_Texcoord - vec2(u_CenterX, u_CenterY);
  float samples = clamp(floor(u_Level), 1.0, 32.0);
  float reach = samples * 0.012 * smoothstep(0.0, max(u_BufferRadius, 0.01), length(way));
  // each pixel begins a little elsewhere, so that no steps show between the samples
  float first = fract(52.9829 * fract(dot(gl_FragCoord.xy, vec2(0.06711, 0.00584))));
  vec3 sum = vec3(0.0);
  for (int i = 0; i < 32; i++) {
    if (float(i) >= samples) break;
    vec2 spot = v_Texcoord - way * reach * (float(i) + first) / samples;
    // the plane before the camera stands on its head, what a camera drew begins at the bottom
    sum += texture2D(u_MainTex, vec2(1.0 - spot.x, spot.y)).rgb;
  }
  gl_FragColor = vec4(sum / samples, 1.0);
}
