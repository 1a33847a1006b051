import { emptySprite } from '#d3';
import { gameClock } from '#engine';
import type { AnimModelCtrl } from '#src/Bus/D3/AnimModelCtrl';
import { Effect3DSprite } from '#src/Bus/D3/Effect3DSprite';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import type { IEffectItem } from '../ECS/Comps/SkillState';
import { getRealEffectUrl } from '../fightData/skillItems';
import { FlyObj } from './FlyObj';
import { ModelPoint } from './ModelPoint';
import { after, atScene } from './placed';
import { playTogether, sceneOfFight } from './playing';

/** Pool of what flies in place of effects that are not loaded. */
const unseen = 'unseen-effect';

const flying = new Set<FlyObj>();

/** Sends a shot from the caster after a target, on which it bursts; the answer ends it. */
export function playBulletEf(
  item: IEffectItem,
  caster: AnimModelCtrl,
  target: AnimModelCtrl,
  speed = 1,
): number | undefined {
  if ((item.originType ?? atScene) === atScene) {
    ELog.e('子弹特效播放：位置和播放配置错误');
    return undefined;
  }
  if (!sceneOfFight() || !item.isFollow) return undefined;
  const shot = take(item.url);
  const burst = take(item.hitUrl);
  const muzzle = new ModelPoint(caster, item.bindNodeName);
  const aim = new ModelPoint(target, item.tBindNodeName);
  const flight = new FlyObj(shot, aim, item.speed ?? 0, () =>
    show(burst, aim, shot.RotationEuler.y + 180, item.hitDur),
  );
  shot.endings.push(() => {
    leave(flight);
    // after a hit it shows, and ends by itself
    if (!burst.active) m.gPoolMgr.free(burst);
  });
  after((item.delay ?? 0) / speed, shot, () => launch(flight, muzzle, item));
  return playTogether([shot, burst]);
}

function take(name = ''): Effect3DSprite {
  const path = getRealEffectUrl(name);
  const effect = m.gPoolMgr.get<Effect3DSprite>(path);
  if (effect) return effect;
  m.gPoolMgr.createByFunc(unseen, () => new Unseen());
  return m.gPoolMgr.getByClass(unseen, Unseen);
}

function launch(flight: FlyObj, muzzle: ModelPoint, { bornPosXyz }: IEffectItem): void {
  const { effect } = flight;
  if (!muzzle.isThere) {
    m.gPoolMgr.free(effect);
    return;
  }
  sceneOfFight()?.addToScene(effect.sp);
  const { x, y, z } = muzzle.place;
  effect.setPos(x + (bornPosXyz?.x ?? 0), y + (bornPosXyz?.y ?? 0), z + (bornPosXyz?.z ?? 0));
  effect.active = true;
  if (flying.size === 0) {
    ECSWorld.onTickUpdate.add(tick, flying);
    ECSWorld.onFrameUpdate.add(frame, flying);
  }
  flying.add(flight);
}

function leave(flight: FlyObj): void {
  if (!flying.delete(flight) || flying.size > 0) return;
  ECSWorld.onTickUpdate.remove(tick, flying);
  ECSWorld.onFrameUpdate.remove(frame, flying);
}

function tick(): void {
  for (const flight of flying) flight.onTickUpdate();
}

function frame(seconds: number): void {
  for (const flight of flying) flight.onFrameUpdate(seconds);
}

function show(burst: Effect3DSprite, aim: ModelPoint, yaw: number, ms = 0): void {
  sceneOfFight()?.addToScene(burst.sp);
  const { x, z } = burst.RotationEuler;
  burst.RotationEuler = burst.RotationEuler.set(x, yaw, z);
  burst.Pos = aim.place;
  burst.active = true;
  gameClock.once(ms, burst, () => m.gPoolMgr.free(burst));
}

/** Nothing to see. */
class Unseen extends Effect3DSprite {
  constructor() {
    super(emptySprite());
    this.active = false;
  }
}
