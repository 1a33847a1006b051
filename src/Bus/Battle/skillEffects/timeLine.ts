import type { AnimModelCtrl } from '#src/Bus/D3/AnimModelCtrl';
import type { IEffectItem } from '../ECS/Comps/SkillState';
import { playBindNodeEf } from './bound';
import { playMutiInsEfV2 } from './placed';
import { playBulletEf } from './shots';

/**
 * Plays what a cast shows, each part at its time; the answers end them. A normal attack shoots at every target, all
 * else at the first.
 */
export function playSkillTimeLine(
  items: readonly IEffectItem[],
  caster: AnimModelCtrl,
  targets: readonly AnimModelCtrl[],
  speed = 1,
  isNormal = false,
): readonly number[] {
  const groups = items.flatMap((item) => {
    switch (item.type) {
      case 'mutiins_ef':
        return playMutiInsEfV2(item, caster, targets, speed);
      case 'bullet_ef':
        return (isNormal ? targets : targets.slice(0, 1)).map((target) =>
          playBulletEf(item, caster, target, speed),
        );
      case 'bindnode_ef':
        return playBindNodeEf(item, caster);
      default:
        return undefined;
    }
  });
  return groups.filter((group) => group !== undefined);
}
