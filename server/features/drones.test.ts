import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { droneLadder } from '#src/Bus/Assassin/droneSteps';
import { droneKits, mediumRefitBoxes, refitBoxes } from '../../content/tables/kit/goods';
import { startGame, type TestClient } from '../../test/testGame';
import { firstAccount } from '../common/characterOf';
import { withDrones } from '../common/drones';
import { powerOf, squadOf } from '../common/squad';
import { readTables } from '../common/tables';
import { ErrorCode } from '../game/ErrorCode';
import { duel } from './arena/duel';

const st = readTables();
const owned = [refitBoxes, mediumRefitBoxes, ...droneKits];

let client: TestClient;
const countOf = (item: number) => client.player.bag.find(({ base_id }) => base_id === item)?.num ?? 0;
const wake = (id: number) => client.ask(10390002, { id });
const refit = (xid: number, ...info_list: number[]) => client.ask(10390004, { id: 1, info_list, xid });
const put = (type: number, weapon_id: number, flag: number) =>
  client.ask(10390009, { type, weapon_id, flag });
const power = () => powerOf(squadOf(client.game, client.player));

beforeEach(() => {
  const heroes = [1, 2].map((id) => ({ id, hero_id: id, hero_name: '', grade: 61 }));
  const bag = owned.map((base_id, i) => ({ id: i + 1, base_id, num: 500 }));
  client = startGame({ heroes, bag }, { st });
});

afterEach(() => vi.restoreAllMocks());

it('a drone wakes once, and each step raises the squad by what its row promises', () => {
  const before = power();
  wake(1);
  expect(() => wake(1)).toThrow(/^refused/);
  expect(power()).toBeGreaterThan(before);
  vi.spyOn(Math, 'random').mockReturnValue(0);
  for (let step = 101; step < 133; step++) {
    const { now, next } = droneLadder.at(st, step);
    const isRankUp = now?.lv !== next?.lv;
    const last = power();
    if (isRankUp) expect(() => refit(step + 1, refitBoxes)).toThrow(`${ErrorCode.BAD_REQUEST}`);
    expect(refit(step + 1, isRankUp ? 0 : refitBoxes)).toEqual({
      lv: next?.rank,
      class: next?.lv,
      skill_lv: next?.lv,
    });
    expect(power()).toBeGreaterThan(last);
  }
  expect(() => refit(134, refitBoxes)).toThrow(`${ErrorCode.HIGHEST}`);
  expect(owned.map(countOf)).toEqual([470, 500, 497, 500, 500]);
});

it('a step that fails costs its boxes and says so; one that was asked for twice costs them once', () => {
  wake(1);
  vi.spyOn(Math, 'random').mockReturnValue(0.999);
  expect(refit(102, refitBoxes, mediumRefitBoxes)).toEqual({
    res: { result: ErrorCode.STEP_FAILED },
    lv: 1,
    class: 1,
    skill_lv: 1,
  });
  expect([refitBoxes, mediumRefitBoxes].map(countOf)).toEqual([499, 499]);
  // two of them make it certain
  refit(102, mediumRefitBoxes, mediumRefitBoxes);
  expect(() => refit(102, mediumRefitBoxes, mediumRefitBoxes)).toThrow(`${ErrorCode.BAD_REQUEST}`);
  expect(() => refit(103)).toThrow(`${ErrorCode.NO_BOX}`);
  expect(() => refit(103, ...Array(6).fill(refitBoxes))).toThrow(`${ErrorCode.BAD_REQUEST}`);
  expect([refitBoxes, mediumRefitBoxes].map(countOf)).toEqual([499, 497]);
});

it('drones change places between the slots that are open', () => {
  wake(1);
  wake(2);
  const places = () => client.ask(10390001)?.weapon_list?.map(({ type }) => type);
  expect(client.ask(10390008)).toEqual({ info_list: [1, 2, 0] });
  put(1, 1, 2);
  put(2, 2, 2);
  expect(places()).toEqual([1, 2, 0]);
  put(1, 2, 1);
  expect(places()).toEqual([2, 1, 0]);
  put(2, 1, 3);
  expect(places()).toEqual([0, 1, 0]);
  for (const [type, drone, flag] of [
    [3, 1, 2],
    [2, 3, 2],
    [2, 1, 3],
    [1, 2, 1],
  ] as const) {
    expect(() => put(type, drone, flag)).toThrow(`${ErrorCode.BAD_REQUEST}`);
  }
});

it.each([
  [52, 0],
  [60, 1],
  [80, 3],
])('the people of level %i fight with %i drones', (grade, count) => {
  const person = { account_id: firstAccount, server_id: 1, nickname: '丙' };
  const squad = client.game.change(() => {
    const player = client.game.players.add({
      ...person,
      heroes: [{ id: 9, hero_id: 4, hero_name: '', grade }],
    });
    return withDrones(st, player, squadOf(client.game, player));
  });
  const skills = new Set([...st.table.cfg_uav.rows.values()].map(({ skill }) => skill));
  expect(squad[0]?.skills.filter(([id]) => skills.has(id))).toHaveLength(count);
});

it('the leader brings them against other players, last and in the order of their slots, and nowhere else', () => {
  wake(1);
  wake(2);
  put(1, 2, 2);
  put(2, 1, 2);
  const skills = [1, 2].map((id) => st.table.cfg_uav.rows.get(String(id))?.skill ?? 0);
  const other = client.game.change(() =>
    client.game.players.add({
      account_id: 2,
      server_id: 1,
      nickname: '乙',
      heroes: [{ id: 9, hero_id: 4, hero_name: '', grade: 61 }],
    }),
  );
  const { report } = duel(client.game, client.player, other);
  // messages have the leader last
  const listOf = (place: number) =>
    report.war_heros?.[place]?.skill_items?.map(({ cfg_skill_id }) => cfg_skill_id) ?? [];
  expect(listOf(1).slice(-2)).toEqual(skills.toReversed());
  expect(listOf(0)).not.toContain(skills[0]);
  const casts = report.bs?.flatMap(({ pcs = [] }) =>
    pcs.flatMap(({ s, k = 0, h }) => (s === 1 && !h ? k : [])),
  );
  expect(casts?.filter((skill) => skills.includes(skill)).slice(0, 2)).toEqual(skills.toReversed());
  expect(squadOf(client.game, client.player)[0]?.skills.map(([id]) => id)).not.toContain(skills[0]);
});
