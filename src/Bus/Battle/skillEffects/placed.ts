import { gameClock } from '#engine';
import type { AnimModelCtrl } from '#src/Bus/D3/AnimModelCtrl';
import type { Effect3DSprite } from '#src/Bus/D3/Effect3DSprite';
import type { IEffectItem } from '../ECS/Comps/SkillState';
import { getRealEffectUrl } from '../fightData/skillItems';
import { ModelPoint } from './ModelPoint';
import { playTogether, sceneOfFight } from './playing';

/** Values of `originType`. */
export const atScene = 0;
const atCaster = 1;

/** ms that somebody is seen to vanish or to appear. */
const flashTime = 2000;

/** Shows an effect where somebody stands, once or several times; the answer ends it. */
export function playMutiInsEfV2(
  item: IEffectItem,
  caster: AnimModelCtrl,
  targets: readonly AnimModelCtrl[],
  speed = 1,
): number | undefined {
  const { url, delay = 0, delayInte = 0, dur = 0 } = item;
  if (!sceneOfFight() || dur <= 0) return undefined;
  const path = getRealEffectUrl(url);
  if (!m.gPoolMgr.hasCreateFunc(path)) {
    ELog.w(`资源没有加载:${url}`);
    return undefined;
  }
  const effects: Effect3DSprite[] = [];
  for (const origin of originsOf(item, caster, targets)) {
    for (let i = 0; i < (item.insNum || 1); i++) {
      const effect = m.gPoolMgr.get<Effect3DSprite>(path);
      if (!effect) continue;
      effects.push(effect);
      after((delay + i * delayInte) / speed, effect, () => begin(effect, item, origin));
    }
  }
  return playTogether(effects);
}

/** Somebody vanishes or appears. */
export function playFlashEf(model: AnimModelCtrl, url: string, bindNodeName: string, delay = 0): void {
  const item = { type: 'mutiins_ef', url, bindNodeName, originType: atCaster, dur: flashTime, delay };
  playMutiInsEfV2(item, model, []);
}

/** Without a delay at once: the next frame may find the model elsewhere. */
export function after(delay: number, effect: Effect3DSprite, run: () => void): void {
  if (delay > 0) gameClock.once(delay, effect, run);
  else run();
}

/** Where an effect begins; nothing for the middle of the scene. */
function originsOf(
  { originType, bindNodeName, isMutil }: IEffectItem,
  caster: AnimModelCtrl,
  targets: readonly AnimModelCtrl[],
): readonly (ModelPoint | undefined)[] {
  if (originType === atScene) return [undefined];
  if (originType === atCaster) return [new ModelPoint(caster, bindNodeName)];
  const [first] = targets;
  if (!first) return [undefined];
  return (isMutil ? targets : [first]).map((target) => new ModelPoint(target, bindNodeName));
}

function begin(effect: Effect3DSprite, item: IEffectItem, origin: ModelPoint | undefined): void {
  if (origin && !origin.isThere) {
    m.gPoolMgr.free(effect);
    return;
  }
  const { bornPosXyz: shift, yAngle, isFollow, dur = 0 } = item;
  if (origin && isFollow) {
    origin.model.sp.addChild(effect.sp);
    origin.model.holdEffect(effect);
  } else {
    sceneOfFight()?.addToScene(effect.sp);
  }
  if (yAngle !== undefined) {
    const { x, z } = effect.LRotationEuler;
    const yaw = origin?.model.RotationEuler.y ?? 0;
    effect.RotationEuler = effect.RotationEuler.set(x, yaw + yAngle, z);
  }
  const { x, y, z } = origin?.place ?? { x: 0, y: 0, z: 0 };
  effect.setPos(x + (shift?.x ?? 0), y + (shift?.y ?? 0), z + (shift?.z ?? 0));
  effect.active = true;
  gameClock.once(dur, effect, () => m.gPoolMgr.free(effect));
}
