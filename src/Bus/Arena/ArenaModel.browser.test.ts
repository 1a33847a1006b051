import { beforeEach, expect, it, vi } from 'vitest';
import { smallStore } from '../../../test/smallStore';
import { ArenaModel } from './ArenaModel';

let arena: ArenaModel;
/** Whoever listens for an opponent. */
let listeners: Set<(packet: { data: object }) => void>;
/** What the server answers to all; nothing in time when there is none. */
let reply: object | undefined;
let asked: number[];

const foundSomebody = (): void => {
  for (const hear of [...listeners]) hear({ data: { role_name: '阿灰', role_hero_data: [] } });
};

beforeEach(() => {
  listeners = new Set();
  reply = { res: { result: 1 } };
  asked = [];
  const request = (id: number, _data: object, answer: (reply: object) => void, giveUp: () => void): void => {
    const data = reply;
    asked.push(id);
    queueMicrotask(() => (data ? answer({ data }) : giveUp()));
  };
  const on = (_id: number, hear: (packet: { data: object }) => void) => {
    listeners.add(hear);
    return () => listeners.delete(hear);
  };
  Object.assign(m, { st: smallStore({}), netMgr: { request, on } });
  arena = new ArenaModel();
});

it('tells of an opponent once, and only whoever searches now', async () => {
  const [first, second, third] = [vi.fn(), vi.fn(), vi.fn()];
  await arena.send_StartMatch(first);
  await arena.send_CancelMatch();
  foundSomebody();
  await arena.send_StartMatch(second);
  await arena.send_StartMatch(third);
  foundSomebody();
  foundSomebody();
  expect([first, second, third].map(({ mock }) => mock.calls.length)).toEqual([0, 0, 1]);
  expect(arena.isBattleing).toBe(true);
  reply = { res: { result: 3 } };
  await arena.send_StartMatch(first);
  foundSomebody();
  expect([first.mock.calls.length, arena.isBattleing]).toEqual([0, false]);
});

it('keeps no report of a fight that was left, so that the next spar plays its own', async () => {
  reply = { res: { result: 1 }, war_command: { bs: [] } };
  await arena.send_StartMatch(() => {});
  foundSomebody();
  await arena.send_Battle_Normal();
  reply = { res: { result: 5 } };
  await arena.send_Battle_Reward();
  expect(arena.isBattleing).toBe(true);
  arena.leaveFight();
  expect([arena.isBattleing, arena.battleCommand]).toEqual([false, undefined]);
});

it('asks for the entries anew when nobody knows whether one was bought, lest the player pays twice', async () => {
  await arena.info.load();
  reply = { res: { result: 5 } };
  await arena.entries.buy();
  expect(asked).toEqual([10450001, 10450011, 10450001]);
});

it('asks once more for a fight that is told too late, since the player has paid for it', async () => {
  reply = undefined;
  const told = arena.send_Battle_Normal();
  reply = { res: { result: 1 }, war_command: { bs: [] } };
  expect((await told).ok).toBe(true);
  expect(arena.battleCommand).toEqual({ bs: [] });
});
