import { realClock } from '#engine';
import { AnimType } from '#src/Bus/D3/modelNames';
import { LayerType } from '#src/Const/LayerType';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { MOTION_STATE } from '../ECS/Comps/MotionComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { EAFCompType } from '../ECS/Const/CompType';

/** ms between two looks at who still runs in sight. */
const period = 100;

/** The steps of the player's own figures: one sound for all of them, which ends with the last one who runs. */
export class Footsteps {
  private readonly runners = new Set<IEntity>();
  /** The sound that repeats, "" for none. */
  private playing = '';

  /** Whoever runs is heard as soon as he is seen; other players' figures are not. */
  begin(figure: IEntity): void {
    if (!m.role_m.getRoleById(RoleInfoComp.getHeroId(figure))) return;
    this.runners.add(figure);
    realClock.loop(period, this, this.update);
    this.update();
  }

  /** Looks at once who has stopped. */
  update(): void {
    for (const runner of this.runners) if (!isRunning(runner)) this.runners.delete(runner);
    if (this.runners.size === 0) realClock.clear(this, this.update);
    const seen = isFieldSeen() ? [...this.runners].find(({ node }) => node) : undefined;
    const model = seen?.[EAFCompType.ModelShowComp];
    this.play(model ? AudioManager.ins.getModelSound(model, AnimType.run) : '');
  }

  private play(name: string): void {
    const { effect } = m.audioMgr;
    if (this.playing !== name) effect.clearSameLoopChannel(this.playing);
    this.playing = name;
    // other sounds and switches may have kept it from beginning
    if (name && !effect.isLooping(name)) m.audioMgr.playSound(name, true);
  }
}

/**
 * Neither stands the world still, nor lies it under a page. What isn't seen isn't heard either: all effects share one
 * player, and pages need it for their taps.
 */
export const isFieldSeen = (): boolean =>
  Boolean(m.ecsCtrl.world?.processer?.isRunning) &&
  !m.gLayerMgr.getLayerByType(LayerType.D3SceneLayer)?.covered;

const isRunning = (figure: IEntity): boolean => figure[EAFCompType.Motion]?.state === MOTION_STATE.MOVING;
