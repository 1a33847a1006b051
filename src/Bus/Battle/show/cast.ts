import type { AnimModelCtrl } from '#src/Bus/D3/AnimModelCtrl';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AnimComp } from '../ECS/Comps/AnimComp';
import type { ISkillAnimData, ISkillStatusItem } from '../ECS/Comps/SkillState';
import { EAFCompType } from '../ECS/Const/CompType';
import { SkillType } from '../ECS/Const/skill-type';
import type { SpecialEfConfig } from '../rules/SpecialEfConfig';
import { SkillEffectPlayer } from '../skillEffects/SkillEffectPlayer';
import { isFieldSeen } from './Footsteps';
import { act, flierOf } from './fliers';
import { playBattleStunt } from './stunts';

const { Animation, Fighter, ModelShowComp, RoleHUDComp } = EAFCompType;

/** ms that a point of attack speed takes off a clip. */
const msOfSpeed = 5;
/** No clip is made shorter than this share of it. */
const shortest = 0.25;

/** Shows a cast in the skill's next way, at the caster's speed. The answers end its effects. */
export function releaseSkillEf(
  caster: IEntity,
  skill: ISkillStatusItem,
  targets: readonly IEntity[],
  budget?: SpecialEfConfig,
): readonly number[] {
  const way = skill.skillEf[skill.actIndex];
  skill.actIndex = skill.actLen > 0 ? (skill.actIndex + 1) % skill.actLen : 0;
  if (skill.skill_name) caster[RoleHUDComp]?.uiCtrl?.floatSkillName(skill.skill_name);
  if (!way) return [];
  if (way.flier) return releaseFlierEf(caster, skill, way, targets);
  const { node, [Animation]: anim, [ModelShowComp]: model } = caster;
  if (!node) ELog.e('模型节点不存在');
  if (!node?.hasAnim(way.animName)) {
    ELog.e(`模型:${model?.modelRes}没有指定技能:${skill.id}的动画:${way.animName}`);
    return [];
  }
  if (!node.scene || !anim || !model) return [];
  const speed = speedOf(node, way.animName, caster[Fighter]?.baseData.att_speed ?? 0);
  anim.animSpeed = speed;
  const isBig = isBigSkill(skill, budget);
  playBattleStunt(budget, skill, caster, speed);
  AnimComp.setAnimType(anim, way.animName, false, skill.actLen <= 2 && way.endToIdle);
  if (isFieldSeen()) AudioManager.ins.playSkillSound(model, way.animName);
  if (isBig && budget?.canShow) showPortrait(caster, skill);
  return SkillEffectPlayer.playSkillTimeLine(
    way.effectTimeLine ?? [],
    node,
    targets.flatMap((target) => target.node ?? []),
    speed,
    skill.skill_type === SkillType.Normal,
  );
}

/** A drone shows the cast, and its master goes on with what he does. */
function releaseFlierEf(
  caster: IEntity,
  { skill_type }: ISkillStatusItem,
  { animName, effectTimeLine = [], flier: id = 0 }: ISkillAnimData,
  targets: readonly IEntity[],
): readonly number[] {
  const flier = flierOf(caster, id);
  if (!flier?.scene) return [];
  const speed = speedOf(flier, animName, caster[Fighter]?.baseData.att_speed ?? 0);
  act(flier, animName, speed);
  const aims = targets.flatMap(({ node }) => node ?? []);
  return SkillEffectPlayer.playSkillTimeLine(
    effectTimeLine,
    flier,
    aims,
    speed,
    skill_type === SkillType.Normal,
  );
}

function speedOf(node: AnimModelCtrl, clip: string, attackSpeed: number): number {
  const length = node.getAnimDuration(clip);
  return node.getAnimPlayRate(Math.max(length - attackSpeed * msOfSpeed, length * shortest), clip) ?? 1;
}

/** One that shakes the screen, and any other one with a picture of its name while the fight has a stunt left. */
const isBigSkill = ({ shock, skill_sp }: ISkillStatusItem, budget?: SpecialEfConfig): boolean =>
  Boolean(shock?.length || (skill_sp && SkillEffectPlayer.checkCanPlaySpecialEf(budget)));

function showPortrait(
  { [ModelShowComp]: model, [Fighter]: fighter }: IEntity,
  skill: ISkillStatusItem,
): void {
  if (!model?.modelId || !fighter?.campType) return;
  void m.common_popUp_m.startTweenBigSkillTime(
    undefined,
    model.modelId,
    skill.skill_sp ?? '',
    fighter.campType,
  );
}
