import { host } from '#src/Bus/Battle/rules/FightHost';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { FighterComp } from '../../../Comps/FighterComp';
import { ROLE_STATE, RoleStateComp } from '../../../Comps/RoleStateComp';
import { EAFCompType } from '../../../Const/CompType';

const { Fighter, RoleInfoComp } = EAFCompType;

/** Who is left of a fight. */
export interface FightLifeInfo {
  readonly selfTeamAllDead: boolean;
  readonly remainEnemyCount: number;
  /** Enemies whose death was told now. */
  readonly deadMonsEntityIds: readonly number[];
}

/**
 * Lets those fall whose bar is empty, tells of dead enemies, and counts who is left. `revivesOwn`: heroes are up again
 * at once.
 */
export function _checkAllFighterLifeInfo(
  fighters: readonly IEntity[],
  selfCount: number,
  enemyCount: number,
  revivesOwn: boolean,
): FightLifeInfo {
  let selfDead = 0;
  let enemyDead = 0;
  const fallen: IEntity[] = [];
  for (const entity of fighters) {
    const fighter = entity[Fighter];
    if (!fighter?.isDead) continue;
    const isFalling = fighter.isStartShowDead || startsToFall(entity, fighter);
    RoleStateComp.checkIsDeadEnd(entity);
    if (fighter.campType !== 2) {
      if (revivesOwn) RoleStateComp.setFighterLife(entity, ROLE_STATE.FIGHT);
      else selfDead++;
      continue;
    }
    enemyDead++;
    if (fighter.isNotifyedDead || !(isFalling || enemyDead === enemyCount)) continue;
    fighter.isNotifyedDead = true;
    fallen.push(entity);
  }
  if (fallen.length > 0) host.show.fallen(fallen);
  return {
    selfTeamAllDead: selfDead >= selfCount,
    remainEnemyCount: enemyCount - enemyDead,
    deadMonsEntityIds: fallen.map(({ id }) => id),
  };
}

/** The death of a fighter shows once its bar is empty, or no number is left that would empty it. */
function startsToFall(entity: IEntity, fighter: FighterComp): boolean {
  if (fighter.isShowDeaded) return false;
  const bars = entity[RoleInfoComp]?.fighterUIInfo;
  const isEmpty =
    !bars || bars.now_ui_hp <= 0 || (bars.hurtQueue.length === 0 && bars.nowHurtInfos.length === 0);
  if (isEmpty) RoleStateComp.setFighterShowDead(entity);
  return isEmpty;
}
