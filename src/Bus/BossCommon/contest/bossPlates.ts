import type { IMapBossInfo } from '../../Battle/ECS/Comps/ShownInfo';
import { EAFCompType } from '../../Battle/ECS/Const/CompType';
import type { BossEntry } from './BossContest';

const [alive, dead] = [1, 2];

/** How a boss is, and when it is back if it comes back. */
type Plate = Pick<BossEntry, 'id' | 'boss_id' | 'boss_now_hp' | 'boss_init_hp'> &
  Partial<Pick<BossEntry, 'cool_time'>>;

/**
 * Shows over the bosses of the present map how they are, and has the fallen fall. `isFirst`: the player has just come,
 * and finds them as they are.
 */
export function updateBossInfoHud(bosses: Iterable<Plate>, isFirst = false): void {
  const people = m.ecsCtrl.getCurMapNpcMap();
  for (const { id, boss_id, boss_now_hp, boss_init_hp, cool_time } of bosses) {
    const [figure] = people?.get(boss_id) ?? [];
    const comp = figure?.[EAFCompType.RoleInfoComp];
    if (!figure || !comp) continue;
    const { monstername: nickName = '', lv: lvl = 0 } = m.st.getMoster(boss_id) ?? {};
    const who = { npcId: boss_id, isNPC: true, dialog: [], dialog_interval: 0, nickName, lvl } as const;
    const info: IMapBossInfo = comp.info && 'isNPC' in comp.info ? comp.info : who;
    const before = info.state ?? 0;
    const state = boss_now_hp <= 0 ? dead : alive;
    comp.info = Object.assign(info, {
      now_hp: boss_now_hp,
      maxHp: boss_init_hp,
      ...(cool_time !== undefined && { countdownTime: cool_time }),
      state,
      copy_id: id,
    });
    comp.needUpdate = true;
    if (state !== before) m.ecsCtrl.setNpcLifeType(figure, state === dead, isFirst);
  }
}
