/*
 * Takes a squad of three heroes through one update after another, with a small made-up table
 * store, and checks health and death along the way. The same entities serve throughout, so each
 * expectation rests on what the earlier updates left behind.
 */
import { expect, test, vi } from 'vitest';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { surround } from '../../../../test/fights';
import { smallStore } from '../../../../test/smallStore';
import { EAFCompType } from '../ECS/Const/CompType';
import type { IFighterCfg } from '../fightData/fighterCfgs';
import { CurrentMap } from './CurrentMap';
import { FigureMaker } from './FigureMaker';
import { Squad } from './Squad';

// The engine needs a page.
vi.mock('#engine', () => ({}));

test('the squad lives on from fight to fight; whoever a report leaves out lies dead meanwhile', async () => {
  surround({
    st: smallStore({ cfg_hero: { 1: { model_id: 1, radius: 0.5 } }, cfg_mode: { 1: { url: 'man.lh' } } }),
  });
  const figures = { world: new ECSWorld() };
  const squad = new Squad(figures, new FigureMaker(figures, new CurrentMap()));
  const cfgs = [3, 2, 1].map(
    (heroId, place): IFighterCfg => ({
      campType: 1,
      heroId,
      clasId: 1,
      isLeader: place === 0,
      heroName: '',
      lvl: 1,
      title: '',
      attObj: { hp: 900, power: 100 },
      move_speed: 4,
      fightPower: 0,
      skill_items: [],
      p_skill_items: [],
    }),
  );
  // Nothing needs awaiting here: given configurations are applied before the call returns.
  void squad.updateSelfTeam({ isResetNowHp: true }, cfgs, { x: -3, y: 4 });
  const heroes = [...squad.getSelfTeam()];
  const states = () => heroes.map(({ [EAFCompType.Fighter]: one }) => [one?.baseData.now_hp, one?.isDead]);
  expect([heroes.length, squad.getFightLeader()]).toEqual([3, heroes[0]]);
  expect(heroes[1]?.[EAFCompType.Transform]).toMatchObject({ x: -3, y: 4 });

  const leader = heroes[0]?.[EAFCompType.Fighter];
  if (leader) leader.baseData.now_hp = 400;
  // Health is not reset, so the leader keeps his 400 of 900. Hero 1 is left out and lies dead,
  // though his health still reads 900.
  void squad.updateSelfTeam({ isUnReLife: true }, cfgs.slice(0, 2));
  expect(states()).toEqual([
    [400, false],
    [900, false],
    [900, true],
  ]);
  void squad.updateSelfTeam({ isResetNowHp: true }, cfgs);
  expect([states(), squad.getSelfTeam()]).toEqual([heroes.map(() => [900, false]), heroes]);

  // the answer for one fight comes in the middle of the next one
  vi.spyOn(squad, 'getSelfTeamCfg').mockResolvedValue(cfgs);
  // Without configurations this update waits for the mocked answer, and the next one begins
  // meanwhile. Were the late answer still applied, all three would rise, since it lists them all
  // and lacks isUnReLife.
  const late = squad.updateSelfTeam({ isResetNowHp: true });
  void squad.updateSelfTeam({ isUnReLife: true }, cfgs.slice(0, 1));
  await late;
  expect(states().map(([, isDead]) => isDead)).toEqual([false, true, true]);
});
