import { Material3D, type ShaderSpec, shaders3D, type Texture3D, types3D } from '#d3';

const vertex = `
varying vec2 v_Texcoord;
varying vec3 v_Normal;
void main() {
  v_Texcoord = a_Texcoord;
  v_Normal = (u_View * u_WorldMat * skin(vec4(a_Normal, 0.0))).xyz;
  gl_Position = u_MvpMatrix * skin(a_Position);
}`;

const attributes = { a_Position: 'position', a_Normal: 'normal', a_Texcoord: 'uv0' } as const;

const figure: ShaderSpec = {
  name: 'MatCapPBR',
  attributes,
  uniforms: { u_MainTex: 'material', u_MatCapDiffTex: 'material', u_MatCapSpecTex: 'material' },
  passes: [
    {
      vertex,
      fragment: `
uniform sampler2D u_MainTex;
uniform sampler2D u_MatCapDiffTex;
uniform sampler2D u_MatCapSpecTex;
varying vec2 v_Texcoord;
varying vec3 v_Normal;
void main() {
  vec3 paint = texture2D(u_MainTex, v_Texcoord).rgb;
  vec3 normal = normalize(v_Normal);
  vec2 ball = vec2(normal.x, -normal.y) * 0.49 + 0.5;
  vec3 lit = paint * texture2D(u_MatCapDiffTex, ball).rgb + texture2D(u_MatCapSpecTex, ball).rgb * (1.0 - v_Texcoord.y);
  gl_FragColor = vec4(v_Texcoord.x > 60.0 / 64.0 ? paint : lit, 1.0);
}`,
    },
  ],
};

const disc: ShaderSpec = {
  name: 'ShadowRec',
  attributes,
  uniforms: { u_Color: 'material' },
  passes: [
    {
      vertex,
      fragment: `
uniform vec4 u_Color;
varying vec2 v_Texcoord;
varying vec3 v_Normal;
void main() {
  float far = length(v_Texcoord - 0.5) * 2.0;
  gl_FragColor = vec4(u_Color.rgb, u_Color.a * smoothstep(1.0, 0.2, far));
}`,
      blend: ['srcAlpha', 'oneMinusSrcAlpha'],
      depthWrite: false,
      queue: 2010,
    },
  ],
};

class Figure extends Material3D {
  constructor() {
    super('MatCapPBR');
  }
  set _MainTex(value: Texture3D | null) {
    this.setTexture('u_MainTex', value);
  }
  set _MatCapDiffTex(value: Texture3D | null) {
    this.setTexture('u_MatCapDiffTex', value);
  }
  set _MatCapSpecTex(value: Texture3D | null) {
    this.setTexture('u_MatCapSpecTex', value);
  }
}

class SoftDisc extends Material3D {
  constructor() {
    super('ShadowRec');
  }
  set _Color(value: readonly number[]) {
    this.setVector('u_Color', value);
  }
}

/** Gives models the look that they have in the client. */
export function addMaterials(): void {
  shaders3D.register(figure);
  shaders3D.register(disc);
  types3D.set('d3.MatCapPBR', Figure);
  types3D.set('d3.ShadowRec', SoftDisc);
}
