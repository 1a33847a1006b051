import { gameClock } from '#engine';
import type { BaseD3Scene } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import type { Effect3DSprite } from '#src/Bus/D3/Effect3DSprite';

/** The scene of the present fight. */
let scene: BaseD3Scene | null = null;
/** Effects that play or are about to, by the cast or the like that they belong to. */
const groups = new Map<number, ReadonlySet<Effect3DSprite>>();
let lastGroup = 0;

/** Owner of timers that end with the fight. */
export const ofFight = {};

/** The scene in which effects play; complains when there is none yet. */
export function sceneOfFight(): BaseD3Scene | null {
  if (!scene) ELog.e('先初始化播放器的场景');
  return scene;
}

/** Has effects play in a scene from now on. One copy of each of some files wakes up there, before it is needed. */
export function setScene(next: BaseD3Scene | null | undefined, warmUps: readonly string[] = []): void {
  if (!next) return;
  scene = next;
  for (const path of warmUps) {
    const effect = m.gPoolMgr.get<Effect3DSprite>(path);
    if (!effect) continue;
    next.addToScene(effect.sp);
    effect.active = true;
    m.gPoolMgr.free(effect);
  }
}

/** Has effects end together; the answer names them until the last one is over. */
export function playTogether(effects: readonly Effect3DSprite[]): number | undefined {
  if (effects.length === 0) return undefined;
  const id = ++lastGroup;
  const group = new Set(effects);
  groups.set(id, group);
  for (const effect of effects) {
    effect.endings.push(() => {
      group.delete(effect);
      if (group.size === 0) groups.delete(id);
    });
  }
  return id;
}

/** Ends effects before their time; those that are over are somebody else's by now. */
export function stopSkillTimeLine(ids: readonly number[]): void {
  for (const id of ids) for (const effect of groups.get(id) ?? []) m.gPoolMgr.free(effect);
}

/** Ends all effects, and what was still to come. */
export function clearEfs(): void {
  gameClock.clearAll(ofFight);
  stopSkillTimeLine([...groups.keys()]);
}
