import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { AnimType } from '../../D3/modelNames';
import { AnimComp } from '../ECS/Comps/AnimComp';
import { FighterComp, FighterUIType } from '../ECS/Comps/FighterComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { EAFCompType } from '../ECS/Const/CompType';

/** Lets the dead fall once their bars are empty. Enemies go after their fall; heroes lie there, without bars. */
export class DeathWatch {
  start(): void {
    this.stop();
    FighterComp.onFighterShowDead.add(this.onEmpty, this);
    AnimComp.onAnimComplete.add(this.onClipEnd, this);
  }

  stop(): void {
    FighterComp.onFighterShowDead.remove(this.onEmpty, this);
    AnimComp.onAnimComplete.remove(this.onClipEnd, this);
  }

  private onEmpty(id: number): void {
    const fighter = find(id);
    if (fighter) RoleStateComp.setFighterShowDead(fighter);
  }

  private onClipEnd([id, clip]: readonly [number, string]): void {
    const entity = clip === AnimType.dead ? find(id) : undefined;
    const fighter = entity?.[EAFCompType.Fighter];
    if (!entity || !fighter?.isDead) return;
    RoleInfoComp.setFighterUIShowType(entity, FighterUIType.UN_SHOW_ALL);
    const { world } = m.ecsCtrl;
    if (fighter.campType === 2 && world) RoleStateComp.unableShowEntity(world, [entity]);
  }
}

const find = (id: number): IEntity | undefined => m.ecsCtrl.world?.getEntityById(id);
