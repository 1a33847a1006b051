import { Animator, type AnimState, type Sprite3D } from '#d3';
import { Base3DSprite } from './Base3DSprite';

/** How a clip was left: at its end, or because another one took over. */
export type AnimEnd = 'ended' | 'replaced';

/** Plays the clips of a model. */
export class ModelClips extends Base3DSprite {
  /** Meshes, bones and animator. */
  readonly d3Model: Sprite3D | null;
  readonly animator: Animator | null;

  constructor(sp: Sprite3D) {
    super(sp);
    this.d3Model = sp.getChildByName('d3Model');
    this.animator = this.d3Model?.getScript(Animator) ?? null;
    if (!this.d3Model) ELog.e(`获取模型节点为空, ${sp.name}`);
    else if (!this.animator) ELog.w(`模型上没有动画组件，${sp.name}`);
    if (this.animator) this.animator.playOnWake = false;
  }

  getAnimState(name: string): AnimState | undefined {
    return this.animator?.states.get(name);
  }

  /** The same as the state: each plays one clip. */
  getAnimClip(name: string): AnimState | undefined {
    return this.getAnimState(name);
  }

  hasAnim(name: string): boolean {
    return this.getAnimClip(name) !== undefined;
  }

  /** Milliseconds. */
  getAnimDuration(name: string): number {
    const clip = this.getAnimClip(name);
    if (!clip) ELog.w(`sprite3d:${this.sp.name} no such anim:${name}`);
    return (clip?.length ?? 0) * 1000;
  }

  /** The speed at which a clip lasts so many milliseconds, rounded up to a thousandth. */
  getAnimPlayRate(animTime: number, name: string): number | undefined {
    if (animTime > 0) return Math.ceil((this.getAnimDuration(name) / animTime) * 1000) / 1000;
    ELog.w('animTime is nan or animTime <=0');
    return undefined;
  }

  isAnimPlaying(name: string): boolean {
    return this.animator?.current?.name === name;
  }

  /**
   * Starts a clip; false when there is none of that name, which counts as one that has ended. `complete` runs once,
   * when the clip is left, and never for a clip that loops. It stays with the clip: a later start without one of its
   * own runs it again. The speed holds until the next start; `normalizedTime` is a share of the clip.
   */
  playAnim(
    animName: string,
    complete?: ((how: AnimEnd) => void) | null,
    speedRate = 1,
    isCross = true,
    normalizedTime?: number,
  ): boolean {
    const { animator } = this;
    if (!animName || !animator) return false;
    const state = this.getAnimState(animName);
    if (!state) {
      complete?.('ended');
      animator.play();
      return false;
    }
    if (complete && !state.loop) state.onExit = complete;
    if (isCross) animator.crossFade(animName, 0.1, normalizedTime);
    else animator.play(animName, normalizedTime);
    animator.speed = speedRate;
    return true;
  }

  /** Takes the last pose of a clip, or of the present one when the model lacks it. */
  resetToAnimStateEnd(name: string): void {
    const current = this.animator?.current;
    if (current) this.animator?.play(this.hasAnim(name) ? name : current.name, 1);
  }
}
