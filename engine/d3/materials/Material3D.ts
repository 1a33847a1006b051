import type { IUniform } from 'three';
import { type Resource3D, resources3D } from '../files/resources3D';
import { makePass } from './makePass';
import type { PassMaterial } from './PassMaterial';
import { sceneUniforms } from './sceneValues';
import { type Shader, shaders3D } from './shaders3D';
import { type Texture3D, white } from './Texture3D';

/** Start value of a uniform by its type in the shader's text. */
function startValue(type: string): unknown {
  if (type === 'sampler2D') return white.texture;
  const vector = /^vec([234])$/.exec(type);
  return vector ? new Array(Number(vector[1])).fill(0) : 0;
}

/**
 * Draws a mesh with a registered shader. What a material looks like lies in its textures, numbers, defines and queue
 * alone: a copy takes over those, and no field of a class built on this one.
 */
export abstract class Material3D implements Resource3D {
  url = '';
  refs = 0;
  lock = false;
  /** For this layer alone. */
  readonly passes: PassMaterial[];
  private readonly shader: Shader;
  private readonly uniforms: Record<string, IUniform> = { ...sceneUniforms };
  private readonly textures = new Map<string, Texture3D>();
  private readonly defines = new Set<string>();

  constructor(shaderName: string) {
    this.shader = shaders3D.get(shaderName);
    for (const [name, type] of this.shader.uniforms) this.uniforms[name] = { value: startValue(type) };
    this.passes = this.shader.passes.map((pass) => makePass(this.shader.name, pass, this.uniforms));
  }

  /** Place in the drawing order; setting it moves the last pass only. */
  get renderQueue(): number {
    return this.passes.at(-1)?.queue ?? 0;
  }
  set renderQueue(value: number) {
    const last = this.passes.at(-1);
    if (last) last.queue = value;
  }

  getTexture(uniform: string): Texture3D | null {
    return this.textures.get(uniform) ?? null;
  }
  setTexture(uniform: string, value: Texture3D | null): void {
    if (value) this.textures.set(uniform, value);
    else this.textures.delete(uniform);
    this.change(uniform).value = (value ?? white).texture;
  }

  /** The numbers themselves; a change of one counts when they are set again. */
  getVector(uniform: string): number[] {
    const value = this.uniforms[uniform]?.value;
    return Array.isArray(value) ? value : [0, 0, 0, 0];
  }
  /** Numbers beyond those that the shader's uniform has are left out. */
  setVector(uniform: string, value: ArrayLike<number>): void {
    const own = this.change(uniform);
    if (!Array.isArray(own.value)) own.value = new Array(value.length).fill(0);
    const numbers: number[] = own.value;
    for (let i = 0; i < numbers.length; i++) numbers[i] = value[i] ?? 0;
  }

  getNumber(uniform: string): number {
    const value = this.uniforms[uniform]?.value;
    return typeof value === 'number' ? value : 0;
  }
  setNumber(uniform: string, value: number): void {
    this.change(uniform).value = value;
  }

  /** Switches a name of the shader's text on or off; one that the text does not contain changes nothing. */
  define(name: string, on: boolean): void {
    if (this.defines.has(name) === on) return;
    if (on) this.defines.add(name);
    else this.defines.delete(name);
    for (const [i, pass] of this.passes.entries()) {
      const { vertex = '', fragment = '' } = this.shader.passes[i] ?? {};
      if (!new RegExp(`\\b${name}\\b`).test(vertex + fragment)) continue;
      if (on) pass.defines[name] = '';
      else delete pass.defines[name];
      pass.needsUpdate = true;
    }
  }

  copy(): Material3D {
    const copy: Material3D = Reflect.construct(this.constructor, []);
    for (const [name, { value }] of Object.entries(this.uniforms)) {
      if (name in sceneUniforms) continue;
      copy.uniforms[name] = { value: Array.isArray(value) ? [...value] : value };
    }
    for (const [name, texture] of this.textures) copy.textures.set(name, texture);
    for (const name of copy.defines) if (!this.defines.has(name)) copy.define(name, false);
    for (const name of this.defines) copy.define(name, true);
    for (const [i, pass] of this.passes.entries()) {
      const copied = copy.passes[i];
      if (copied) Object.assign(copied, { queue: pass.queue, visible: pass.visible });
    }
    return copy;
  }

  destroy(): void {
    resources3D.delete(this);
    for (const pass of this.passes) pass.dispose();
  }

  /** The uniform to write to; a pass that waited for it is drawn from now on. */
  private change(name: string): IUniform {
    for (const [i, pass] of this.passes.entries()) {
      if (this.shader.passes[i]?.needs === name) pass.visible = true;
    }
    this.uniforms[name] ??= { value: null };
    return this.uniforms[name];
  }
}
