import { beforeEach, expect, test, vi } from 'vitest';
import { enter, fighter, surround } from '../../../../../test/fights';
import { smallStore } from '../../../../../test/smallStore';
import { ECSWorld } from '../../../../Torv/TorvCore/ECS/ECSWorld';
import { PassiveTriggerType } from '../Const/passive-trigger-type';
import { FighterComp } from './FighterComp';
import { FighterUtil } from './FighterUtil';
import { ROLE_STATE, RoleStateComp } from './RoleStateComp';

/** Answers each change of health, and waits 1 s. */
const answer = {
  skill_type: 2,
  cd: 1,
  trigger_type: [[0, PassiveTriggerType.HpChangeValueOverX]] as [number, number][],
  trigger_pro: 10_000,
};

beforeEach(() => {
  vi.spyOn(ELog, 'log').mockReturnValue();
  surround({ st: smallStore({ cfg_skillV2: { 1: answer } }) });
});

test.each([
  ['a hit', ROLE_STATE.FIGHT, -100, -80, [300, 0, false, true]],
  ['a cure beyond full health', ROLE_STATE.FIGHT, 900, 0, [1000, 50, false, true]],
  ['a deadly hit', ROLE_STATE.FIGHT, -500, 0, [-100, 50, true, false]],
  ['a deadly hit on somebody who cannot die', ROLE_STATE.IMMUNE_DEAD, -500, 0, [1, 50, false, true]],
  ['no number', ROLE_STATE.FIGHT, Number.NaN, 0, [400, 50, false, false]],
])(
  '%s changes health and shield, and is answered by the living',
  (_name, state, hurt, onShield, expected) => {
    const own = fighter(1, { hp: 1000, now_hp: 400, shield: 50 }, [], [1]);
    const entity = enter(new ECSWorld(), own);
    RoleStateComp.setEntityStateType(entity, state);
    FighterUtil.setHurt(hurt, onShield, entity, [entity]);
    const { now_hp, shield } = own.baseData;
    const hasAnswered = own.skillState.skillStateItems_passive.some(({ now_cd }) => now_cd > 0);
    expect([now_hp, shield, own.isDead, hasAnswered]).toEqual(expected);
  },
);

test('energy stays between nothing and its most', () => {
  const own = fighter(1, { power: 100, now_power: 90 });
  const entity = enter(new ECSWorld(), own);
  const after = [30, Number.NaN, -120].map((more) => {
    FighterComp.changeNowPower(entity, more);
    return own.baseData.now_power;
  });
  expect(after).toEqual([100, 100, 0]);
});
