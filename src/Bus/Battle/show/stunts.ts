import { gameClock } from '#engine';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ISkillStatusItem } from '../ECS/Comps/SkillState';
import type { SpecialEfConfig } from '../rules/SpecialEfConfig';
import { SkillEffectPlayer } from '../skillEffects/SkillEffectPlayer';
import { BattleStunt } from '../stunts/BattleStunt';

/** Plays what a skill does to the whole screen, if the fight may still show such things. */
export function playBattleStunt(
  budget: SpecialEfConfig | undefined,
  { bsef_param, foggy, shock, time_slow }: ISkillStatusItem,
  caster: IEntity,
  speed: number,
): void {
  if (!SkillEffectPlayer.checkCanPlaySpecialEf(budget)) return;
  const stunt = BattleStunt.ins;
  const [darkness = 0] = bsef_param ?? [];
  if (darkness) stunt.blackScreen(darkness, caster);
  if (foggy?.length) {
    const [delay = 0, duration, level, radius] = foggy;
    later(delay / speed, () => caster.node && stunt.motionBlur(duration, caster, level, radius));
  }
  if (shock?.length) {
    const [delay = 0, duration, level, interval] = shock;
    later(delay / speed, () => stunt.screenVibrate(duration, level, interval));
  }
  if (time_slow?.length) {
    const [delay = 0, duration, scale, resumeDelay] = time_slow;
    later(delay, () => stunt.timeScale(duration, scale, resumeDelay));
  }
  if (darkness || foggy?.length || shock?.length || time_slow?.length)
    SkillEffectPlayer.useSpecialEfPlayTime(budget);
}

/** Unless the fight has ended by then. */
const later = (delay: number, play: () => void): void =>
  gameClock.once(delay, SkillEffectPlayer.ofFight, play);
