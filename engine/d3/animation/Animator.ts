import { AnimationMixer, type Object3D } from 'three';
import { call } from '../../events/call';
import type { AnimatorData } from '../formats';
import type { Scene3D } from '../scene/Scene3D';
import { LiveScript3D } from '../tree/Script3D';
import type { Sprite3D } from '../tree/Sprite3D';
import { AnimState, type Clip } from './AnimState';
import { MaterialValues } from './MaterialValues';

/** A state that gives way, with the weight that it had when that began. */
interface Fading {
  readonly state: AnimState;
  readonly weight: number;
}

/** Plays the clips of a model, one at a time with short blends between them. */
export class Animator extends LiveScript3D {
  /** False freezes the pose. */
  enabled = true;
  /** Of all states, until it is set again. */
  speed = 1;
  /** Begins with the default state each time that the model becomes active. */
  playOnWake = true;
  defaultState: AnimState | null = null;
  /** Bones by name, for whoever looks them up; this layer never sets it. */
  boneMap?: Map<string, Sprite3D>;

  /** Name of the default state in the file. */
  private firstState = '';
  private readonly list = new Map<string, AnimState>();
  private mixer: AnimationMixer | null = null;
  private materials: MaterialValues | null = null;
  private scene: Scene3D | null = null;
  private playing: AnimState | null = null;
  /** The exit of the present entry has been reported. */
  private reported = true;
  private fading: Fading[] = [];
  /** Weight of the present state when the blend began; all weights together are always 1. */
  private firstWeight = 1;
  private fadeTime = 0;
  private fadeLength = 0;

  get states(): ReadonlyMap<string, AnimState> {
    return this.list;
  }

  /** A clip that has ended stays current and holds its last pose. */
  get current(): AnimState | null {
    return this.playing;
  }

  override _parse({ playOnWake = true, state = '' }: AnimatorData): void {
    this.playOnWake = playOnWake;
    this.firstState = state;
  }

  /**
   * Takes the clips of the file. Done when the model is made, before anything else hangs on it: three.js looks up
   * the nodes by name now and would find the bones of an attached wing later.
   */
  bind(clips: readonly Clip[]): void {
    this.owner.object.traverse((object) => {
      if (clips.some(({ moves }) => moves.has(object.name))) letMove(object);
    });
    const mixer = new AnimationMixer(this.owner.object);
    for (const clip of clips) {
      const state = new AnimState(clip, mixer.clipAction(clip.clip));
      this.list.set(state.name, state);
      this.defaultState ??= state;
    }
    this.defaultState = this.list.get(this.firstState) ?? this.defaultState;
    this.mixer = mixer;
    this.materials = new MaterialValues(this.owner);
  }

  /** Without a name: the default state. `from` is a share of the clip, 0 to 1. */
  play(name?: string, from = 0): boolean {
    return this.start(name === undefined ? this.defaultState : this.list.get(name), from, 0);
  }

  /**
   * `fade` is a share of the running clip's length. A loop that is still giving way to others and comes back goes on
   * where it is, unless `from` says otherwise.
   */
  crossFade(name: string, fade = 0.1, from?: number): boolean {
    return this.start(this.list.get(name), from, fade * (this.playing?.length ?? 0));
  }

  /** One frame of the scene. */
  step(ms: number): boolean {
    const { playing } = this;
    if (!this.enabled || !playing) return true;
    const seconds = (ms / 1000) * this.speed;
    const ended = playing.move(seconds);
    for (const { state } of this.fading) state.move(seconds);
    this.fade(seconds);
    if (this.scene?.seen === false) this.scene.unposed.add(this);
    else this.pose();
    if (ended) this.report('ended');
    return true;
  }

  override begin(): void {
    this.scene = this.owner.scene;
    this.scene?.animators.add(this);
    if (this.playOnWake) this.play();
  }

  override end(): void {
    this.scene?.animators.remove(this);
    this.scene?.unposed.delete(this);
    this.scene = null;
  }

  override leftScene(): void {
    for (const state of this.list.values()) state.loop = state.source.loop;
  }

  /** Moves the model to where its clips stand. */
  pose(): void {
    this.mixer?.update(0);
    if (this.playing) this.materials?.drive(this.playing);
    if (this.scene) this.scene.moved = true;
  }

  private start(state: AnimState | null | undefined, from: number | undefined, fade: number): boolean {
    if (!state) return false;
    // the callback may start a state, which then gives way too
    if (this.playing !== state) this.report('replaced');
    if (this.playing !== state) this.report('replaced');

    const blends = fade > 0 && this.playing !== null && this.playing !== state;
    const comesBack = blends && this.fading.some((one) => one.state === state);
    const others = this.fading.map((one) => one.state).filter((one) => one !== state);
    if (this.playing && this.playing !== state) others.push(this.playing);
    this.fading = blends ? others.map((one) => ({ state: one, weight: one.action.weight })) : [];
    if (!blends) for (const one of others) one.action.stop();
    this.firstWeight = comesBack ? state.action.weight : blends ? 0 : 1;
    this.fadeTime = 0;
    this.fadeLength = fade;
    this.playing = state;
    this.reported = false;
    if (!comesBack || !state.loop || from !== undefined) state.begin(from ?? 0, this.firstWeight);
    this.pose();
    return true;
  }

  /** Lets the present state take over from those before it. */
  private fade(seconds: number): void {
    if (this.fading.length === 0 || !this.playing) return;
    this.fadeTime += seconds;
    const share = Math.min(1, this.fadeTime / this.fadeLength);
    this.playing.action.weight = this.firstWeight + (1 - this.firstWeight) * share;
    for (const { state, weight } of this.fading) state.action.weight = weight * (1 - share);
    if (share < 1) return;
    for (const { state } of this.fading) state.action.stop();
    this.fading = [];
  }

  /** Once for each entry of a state. */
  private report(how: 'ended' | 'replaced'): void {
    if (this.reported) return;
    this.reported = true;
    const exit = this.playing?.onExit;
    if (exit) call(this, exit, [how]);
  }
}

/** Has three.js follow a node that is moved in each frame, and spares it the Euler angles of each pose. */
function letMove(object: Object3D): void {
  object.matrixAutoUpdate = true;
  Object.assign(object.quaternion, { _onChangeCallback: ignore });
}

const ignore = (): void => {};
