/*
 * Checks what three states make of a skill already chosen. Before each call the fighter is put in
 * the middle of the big skill at the nearer enemy, and the acts record just the skill and target
 * of a cast. One fighter and one skill state serve all three runs, so a state is taken off again
 * before the next is set.
 */
import { expect, test } from 'vitest';
import { enter, fighter, surround } from '../../../../../../../test/fights';
import { smallStore } from '../../../../../../../test/smallStore';
import { ECSWorld } from '../../../../../../Torv/TorvCore/ECS/ECSWorld';
import { ROLE_STATE, RoleStateComp } from '../../../Comps/RoleStateComp';
import { EAFCompType } from '../../../Const/CompType';
import { decide } from './decide';

const [blow, big] = [1, 2];
/**
 * Both enemies are within 50, so a cast comes in the same call, without a walk first.
 */
const reach = { skill_distance: 50, target_type: 2, target_param: [1] };

test('the taunted turn to whoever taunts them, the silenced only strike, the stunned stand', () => {
  surround({
    st: smallStore({
      cfg_skillV2: { [blow]: { ...reach, skill_type: 0 }, [big]: { ...reach, skill_type: 1 } },
    }),
  });
  const world = new ECSWorld();
  const [own, near, far] = [
    enter(world, fighter(1, { hp: 9, now_hp: 9 }, [blow, big])),
    enter(world, fighter(2, { hp: 9, now_hp: 9 }), 3),
    enter(world, fighter(2, { hp: 9, now_hp: 9 }), 6),
  ];
  const state = own[EAFCompType.Fighter]?.skillState;
  if (!state) return expect.fail();
  const casts: (readonly [skill: number, target: number])[] = [];
  const acts = {
    passives() {},
    walk() {},
    hit() {},
    cast: () => casts.push([state.nowSkillId, state.targetEId]),
  };
  /** In the middle of a big skill at the nearer enemy. */
  const act = (as: ROLE_STATE) => {
    // With `now_gcd` at 0 the choice may still change; above 0 `decide` would keep the big skill,
    // even for the taunted and the silenced.
    Object.assign(state, { nowSkillId: big, targetEId: near.id, now_gcd: 0 });
    RoleStateComp.setEntityStateType(own, as, far.id);
    decide(own, [own, near, far], world, 0, acts);
    RoleStateComp.removeEntityState(own, as);
  };
  act(ROLE_STATE.BE_SNEER);
  act(ROLE_STATE.SILENCE);
  // Adds no entry, which is why three runs give two casts.
  act(ROLE_STATE.CONK);
  expect(casts).toEqual([
    [blow, far.id],
    [blow, near.id],
  ]);
});
