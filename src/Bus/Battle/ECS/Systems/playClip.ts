import { AnimModelCtrl } from '#src/Bus/D3/AnimModelCtrl';
import type { AnimEnd } from '#src/Bus/D3/ModelClips';
import { AnimType } from '#src/Bus/D3/modelNames';
import { AnimComp } from '../Comps/AnimComp';
import type { MountShowComp } from '../Comps/WornComps';
import type { LECSNode } from '../LECSNode';

/** Clips on whose last pose somebody stays. */
const held: readonly string[] = [AnimType.dead, AnimType.sprint, AnimType.jump, AnimType.down];

const isEndless = (name: string): boolean => name === AnimType.idle || name === AnimType.run;

/** Plays what was asked for, unless it plays already. */
export function playClip(anim: AnimComp, mount: MountShowComp | undefined, node: LECSNode): void {
  const { animName, isUnCross, nTime } = anim;
  if (anim.lastAnimName === animName) return;
  if (isEndless(animName)) anim.animSpeed = 1;
  const onExit = (how: AnimEnd): void => {
    if (how === 'ended' && anim.lastAnimName === animName) end(anim);
  };
  const clip = mount?.isRided ? playRiding(animName, mount, node) : animName;
  const isPlayed = node.playAnim(
    clip,
    isEndless(animName) ? null : onExit,
    anim.animSpeed,
    !isUnCross,
    nTime,
  );
  anim.nTime = 0;
  anim.isUnCross = false;
  // without an idle clip there is nothing to fall back on
  if (!isPlayed && animName !== anim.idleType) {
    AnimComp.setAnimType(anim, anim.idleType);
    return;
  }
  for (const extra of node.extD3CacheMap.values()) {
    if (extra instanceof AnimModelCtrl && !extra.actsAlone) join(extra, animName);
  }
  anim.lastAnimName = animName;
  if (anim.endAnimName === animName) anim.endAnimName = '';
}

function end(anim: AnimComp): void {
  const { animName, idleType, endToIdle } = anim;
  if (endToIdle && !held.includes(animName) && animName !== idleType && animName !== AnimType.run) {
    AnimComp.setAnimType(anim, idleType);
  }
  AnimComp.onAnimComplete.dispatch([anim.entityId, animName]);
  anim.endAnimName = animName;
}

/** What somebody does who only stands there, in a fight or outside. */
const standing: readonly string[] = [AnimType.freeidle, AnimType.idle];

/** Has the mount stand or run; answers what its rider does meanwhile. */
function playRiding(name: string, mount: MountShowComp, node: LECSNode): string {
  const runs = name === AnimType.run;
  node.playMountAnim(runs ? AnimType.run : AnimType.idle);
  if (runs) return mount.rideMountRunAnim;
  return standing.includes(name) ? mount.rideMountIdleAnim : name;
}

/** A wing that has such a clip plays it too; else it idles. */
function join(extra: AnimModelCtrl, name: string): void {
  const clip = extra.hasAnim(name) ? name : AnimType.idle;
  if (!extra.isAnimPlaying(clip) || !extra.getAnimState(clip)?.loop) extra.playAnim(clip);
}
