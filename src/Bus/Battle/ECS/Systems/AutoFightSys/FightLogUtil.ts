import type { vorlane_pt } from '#messages';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { FighterComp } from '../../Comps/FighterComp';
import type { HurtInfo } from '../../Comps/RoleInfoComp';
import type { IBuffStateItem, ISkillBuffInfo, ISkillStatusItem } from '../../Comps/SkillState';

/** Sets what client and server worked out for a report side by side, while a developer has switched it on. */
export class FightLogUtil {
  static openLog = false;

  static clientSkillLog(
    _skill: ISkillStatusItem,
    _buffs: readonly ISkillBuffInfo[],
    _info: HurtInfo,
    _caster: FighterComp,
    _target: FighterComp,
  ): void {}

  static clientBuffLog(_buff: IBuffStateItem, _holder: FighterComp): void {}

  static beginRound(_round: number): void {}

  static endRound(_round: number): void {}

  /** After each command. */
  static compare(_log: vorlane_pt.Pt_fight_log | null, _byNumber: ReadonlyMap<number, IEntity>): void {}
}
