import { Material3D, type PassSpec, type ShaderSpec, shaders3D, types3D } from '#d3';
import { loader } from '#engine';

/** How one pass draws, without its programs. */
export type PassState = Omit<PassSpec, 'vertex' | 'fragment'>;

/** What a class of materials draws with. */
export interface MaterialShader extends Omit<ShaderSpec, 'passes'> {
  /** Names of the class in 3D files, without the "d3." before them. */
  readonly types: readonly string[];
  readonly passes: readonly PassState[];
}

/** A material whose programs are files of the game. */
export abstract class GameMaterial extends Material3D {
  static readonly shader: MaterialShader;
  readonly shaderName: string;

  /** Once at the start, when the files are loaded; the last of them are those of the passes. */
  static init(this: MaterialClass, ...files: string[]): void {
    // biome-ignore lint/complexity/noThisInStatic: each class makes its own shader
    register(this, files);
  }

  constructor() {
    const { name } = new.target.shader;
    super(name);
    this.shaderName = name;
  }
}

type MaterialClass = (new () => GameMaterial) & { readonly shader: MaterialShader };

function register(type: MaterialClass, files: readonly string[]): void {
  const { types, passes, ...shader } = type.shader;
  const own = files.slice(-passes.length);
  shaders3D.register({
    ...shader,
    passes: passes.map((state, i) => ({ ...state, ...programsOf(own[i] ?? '') })),
  });
  for (const name of types) types3D.set(`d3.${name}`, type);
}

/** A shader file holds the vertex program, an "&", and the fragment program. */
function programsOf(file: string): Pick<PassSpec, 'vertex' | 'fragment'> {
  const text = loader.get<string>(file) ?? '';
  const [vertex = '', fragment = ''] = text.replaceAll('\r', '').split('&');
  return { vertex, fragment };
}

type Period = ShaderSpec['uniforms'][string];

/** Uniforms that change equally often. */
export const each = (period: Period, ...names: readonly string[]): ShaderSpec['uniforms'] =>
  Object.fromEntries(names.map((name) => [name, period]));

/** What lies below shows through. */
export const seenThrough = {
  blend: ['srcAlpha', 'oneMinusSrcAlpha'],
  depthWrite: false,
} as const satisfies Partial<PassSpec>;

export const fog = each('scene', 'u_FogStart', 'u_FogRange', 'u_FogColor');
