import { plainShader } from './plain';
import { fragmentHeader, vertexHeader } from './shaderHeader';

/** What a vertex program may read of a corner. */
export type VertexChannel =
  'position' | 'color' | 'uv0' | 'uv1' | 'normal' | 'tangent' | 'weights' | 'joints';

/**
 * A shader as materials name it. Its texts declare their varyings and the uniforms of the period `material`, write
 * `gl_FragColor`, and take in shared texts by `#include "name"`. Without declaring them they use
 * - the names in `attributes`: a position as vec4, a colour, tangent, weights and joints too, a normal as vec3;
 * - `skin(vec4)` in vertex texts, which moves a point (w 1) or a direction (w 0) with the bones;
 * - `u_MvpMatrix`, `u_WorldMat`, `u_View`, `u_Projection`, `u_CameraPos`;
 * - the values of the scene: `u_Time` in seconds, `u_FogStart`, `u_FogRange`, `u_FogColor`, `u_AmbientColor`,
 *   `u_DirectionLight.Color` and `.Direction` (the way that the light travels), `u_LightMap`, and
 *   `u_LightmapScaleOffset`, with which xz * .xy + .zw of a place in the scene is its place on the light map;
 * - `u_NodeAlpha`, the opacity of the 2D node around an effect.
 * Colours are vec3, textures begin at the top, a texture that is not set is white.
 */
export interface ShaderSpec {
  readonly name: string;
  /** Names that the texts use for the parts of a corner. */
  readonly attributes: Readonly<Record<string, VertexChannel>>;
  /**
   * Says to readers how often each value changes; nothing is drawn by it. Those of `material` are declared by the
   * texts, the others by this layer.
   */
  readonly uniforms: Readonly<Record<string, 'element' | 'object' | 'camera' | 'scene' | 'material'>>;
  readonly passes: readonly PassSpec[];
}

/** One program and how it draws. */
export interface PassSpec {
  readonly vertex: string;
  readonly fragment: string;
  /** Factors of the new colour and of the one below; absent: it covers what is below. */
  readonly blend?: readonly ['one' | 'srcAlpha', 'one' | 'oneMinusSrcAlpha'];
  readonly cull?: 'back' | 'front' | 'none';
  readonly depthWrite?: boolean;
  readonly depthTest?: 'near' | 'greater' | 'off';
  readonly queue?: number;
  /** A uniform; materials that never set it skip this pass. */
  readonly needs?: string;
}

/** A registered shader: whole texts, and the uniforms that they declare with their types. */
export interface Shader {
  readonly name: string;
  readonly passes: readonly PassSpec[];
  readonly uniforms: ReadonlyMap<string, string>;
}

const includes = new Map<string, string>();
const shaders = new Map<string, Shader>();

const declaration = /^\s*uniform\s+(?:lowp\s+|mediump\s+|highp\s+)?(\w+)\s+(\w+)/gm;

/** Puts the shared texts in; those of three.js are left to it. */
const withIncludes = (text: string): string =>
  text.replace(/^[ \t]*#include\s+["<](.+?)[">]/gm, (line, name: string) => {
    const included = includes.get(name);
    return included === undefined ? line : withIncludes(included);
  });

function build({ name, attributes, passes }: ShaderSpec): Shader {
  const header = vertexHeader(attributes);
  const uniforms = new Map<string, string>();
  const built = passes.map((pass) => {
    const vertex = withIncludes(pass.vertex);
    const fragment = withIncludes(pass.fragment);
    for (const [, type = '', uniform = ''] of `${vertex}\n${fragment}`.matchAll(declaration)) {
      uniforms.set(uniform, type);
    }
    return { ...pass, vertex: header + vertex, fragment: fragmentHeader + fragment };
  });
  return { name, passes: built, uniforms };
}

const plain = build(plainShader);
shaders.set(plainShader.name, plain);

export const shaders3D = {
  /** A text that others take in by `#include "name"`. */
  include(name: string, text: string): void {
    includes.set(name, text);
  },

  /** A shader that lacks a text draws its main texture as it is. */
  register(spec: ShaderSpec): void {
    const whole = spec.passes.every(({ vertex, fragment }) => vertex && fragment);
    if (!whole) console.error(`Shader "${spec.name}" has no text.`);
    shaders.set(spec.name, build(whole ? spec : { ...plainShader, name: spec.name }));
  },

  has(name: string, pass: number): boolean {
    return shaders.get(name)?.passes[pass] !== undefined;
  },

  /** Programs are compiled when the files that use them are loaded, so nothing is left to do for a variant. */
  compile(_name: string, _pass: number, _maskWords: readonly number[]): void {},

  /** The shader of that name, or the one that draws the main texture as it is. */
  get(name: string): Shader {
    const shader = shaders.get(name);
    if (shader) return shader;
    console.error(`Shader "${name}" is not registered.`);
    return plain;
  },
};
