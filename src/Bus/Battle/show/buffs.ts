import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { AnimComp } from '../ECS/Comps/AnimComp';
import type { IBuffStateItem } from '../ECS/Comps/SkillState';
import { SkillEffectPlayer } from '../skillEffects/SkillEffectPlayer';

/** Hangs the sign of a buff on its holder. */
export function addBuffEf(holder: IEntity, buff: IBuffStateItem): void {
  const [point, file] = buff.effect_id ?? [];
  if (!file || !holder.node) return;
  const url = SkillEffectPlayer.getRealEffectUrl(file);
  buff.efKey = holder.node.addEfToHelpNode(point ?? '', url, file + buff.id);
  if (buff.show_ac) AnimComp.setEntityAnimType(holder, buff.show_ac);
}

export function removeBuffEf({ node }: IEntity, { efKey }: IBuffStateItem): void {
  if (efKey) node?.removeExtD3(efKey);
}
