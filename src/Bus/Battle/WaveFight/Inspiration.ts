import { type AttrKey, attrKeyOf } from '#src/Const/RoleAttrMap';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { AttrPairs } from '../ECS/Comps/SkillState';
import { EAFCompType } from '../ECS/Const/CompType';
import { FightDataUtil } from '../fightData/FightDataUtil';

/** What heroes are still to get for a fight, by attribute. */
export class Inspiration {
  private readonly pending = new Map<AttrKey, number>();

  add(pairs: AttrPairs): void {
    for (const [id, more = 0] of pairs) {
      const key = attrKeyOf(id);
      if (key) this.pending.set(key, (this.pending.get(key) ?? 0) + more);
    }
  }

  clear(): void {
    this.pending.clear();
  }

  giveTo(heroes: readonly IEntity[]): void {
    if (this.pending.size === 0) return;
    ELog.i('应用鼓舞数据:', Object.fromEntries(this.pending));
    for (const hero of heroes) {
      const data = hero[EAFCompType.Fighter]?.baseData;
      if (data) for (const [key, more] of this.pending) FightDataUtil.changeAttValue(data, key, more);
    }
    this.clear();
  }
}
