import { AnimType } from '#src/Bus/D3/modelNames';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import type { ISkillStatusItem } from '../ECS/Comps/SkillState';
import { EAFCompType } from '../ECS/Const/CompType';
import type { FightShow } from '../rules/FightHost';
import { SkillEffectPlayer } from '../skillEffects/SkillEffectPlayer';
import { addBuffEf, removeBuffEf } from './buffs';
import { releaseSkillEf } from './cast';
import { Footsteps, isFieldSeen } from './Footsteps';
import { counted, fallen } from './news';

const footsteps = new Footsteps();

/** ms until somebody is seen where he has gone at once. */
const arrival = 20;

/** What players see and hear of a fight. */
export const fightShow: FightShow = {
  clip,
  cast: releaseSkillEf,
  stopCast: SkillEffectPlayer.stopSkillTimeLine,
  flash,
  buff: (holder, buff, isHeld) => (isHeld ? addBuffEf : removeBuffEf)(holder, buff),
  fallen,
  counted,
};

function clip(figure: IEntity, name: string): void {
  if (name === AnimType.run) {
    footsteps.begin(figure);
    return;
  }
  footsteps.update();
  const model = figure[EAFCompType.ModelShowComp];
  if (model && isFieldSeen()) AudioManager.ins.playSkillSound(model, name);
  if (name === AnimType.dead) SkillEffectPlayer.playDeadEffect(figure);
}

function flash({ node }: IEntity, { flash_effect }: ISkillStatusItem, when: 'before' | 'after'): void {
  const [before, after, point] = flash_effect ?? [];
  const name = when === 'before' ? before : after;
  if (node && name) SkillEffectPlayer.playFlashEf(node, name, point ?? '', when === 'before' ? 0 : arrival);
}
