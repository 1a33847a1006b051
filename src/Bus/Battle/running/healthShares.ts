import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { EAFCompType } from '../ECS/Const/CompType';

/** Shares of their health that fighters have left, from 0 to 1, by hero or monster. */
export type FighterShares = Readonly<Record<string, number>>;

export function sharesOf(fighters: readonly IEntity[]): FighterShares {
  return Object.fromEntries(
    fighters.flatMap((entity) => {
      const id = RoleInfoComp.getHeroId(entity);
      const data = entity[EAFCompType.Fighter]?.baseData;
      return id && data ? [[id, Math.max(0, data.now_hp / data.hp)]] : [];
    }),
  );
}
