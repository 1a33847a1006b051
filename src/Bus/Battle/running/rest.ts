import { stage } from '#engine';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { AnimComp } from '../ECS/Comps/AnimComp';
import { EAFCompType } from '../ECS/Const/CompType';

/** So many rounds long fighters may end what they do after the last blow. */
const mostRounds = 11;

/** What follows on the last blow, round by round. */
export class Rest {
  private rounds = 0;

  /** Whether all have ended what they did last; those who have stand still from now on. A hidden page shows no clips. */
  isOver(fighters: readonly IEntity[]): boolean {
    return ++this.rounds >= mostRounds || !stage.visible || fighters.map(rest).every(Boolean);
  }
}

function rest({ [EAFCompType.Animation]: anim, [EAFCompType.Fighter]: fighter }: IEntity): boolean {
  if (!anim || anim.lastAnimName === anim.idleType) return true;
  if (!AnimComp.checkEndAnimType(anim, anim.lastAnimName)) return false;
  if (!fighter?.isDead) AnimComp.setAnimType(anim, anim.idleType);
  return true;
}
