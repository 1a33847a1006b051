import { beforeEach, expect, it, vi } from 'vitest';
import { LOGIN_END_EVENT } from '#src/Const/playerEvents';
import { EVipFunction, type InspireSetting, type OnVipSetting } from '#src/Const/vip';
import { LEventMgr } from '#src/Torv/TorvEngine/Event/LEventMgr';
import { smallStore } from '../../../../test/smallStore';
import { BossState } from '../GuildConst';
import { GuildModel } from '../GuildModel';
import { GuildBosses } from './GuildBosses';

const [news, cheers, enter, brokenOff] = [10300001, 10300003, 10300005, 10300007];
const open = { boss_id: 1, type: BossState.open, boss_hp: 5, init_hp: 9, list: [] };

/** What the server was asked, and which cards came up. */
let log: string[];
let listeners: Map<number, Set<(packet: { data: object }) => void>>;
let setting: Partial<InspireSetting>;
let bosses: GuildBosses;

const tell = (id: number, data: object): void => {
  for (const hear of [...(listeners.get(id) ?? [])]) hear({ data: { res: { result: 1 }, ...data } });
};
const settled = () => new Promise((settle) => setTimeout(settle));

beforeEach(() => {
  [log, listeners, setting] = [[], new Map(), {}];
  const price = [1, 20] as const;
  Object.assign(m, {
    st: smallStore({
      cfg_instanceBossSect: { 1: { intance_type: 12 } },
      cfg_inspire: { 6: { inspire1: [price, price, price], limit: 3 } },
    }),
    netMgr: {
      request(id: number, { id: flag }: { id: number }, answer: (reply: object) => void) {
        log.push(id === cheers ? `cheers ${flag}` : `ask ${id}`);
        answer({ data: { res: { result: 1 }, role_info: [], times: 1, all_times: 1 } });
      },
      on(id: number, hear: (packet: { data: object }) => void) {
        const all = listeners.get(id) ?? new Set();
        listeners.set(id, all.add(hear));
        return () => all.delete(hear);
      },
    },
    bossCommon_m: { addOneBossRelifeUI: (copy: number) => log.push(`card ${copy}`) },
    vip: { openVipFuntion: (copy: number, chosen: OnVipSetting) => chosen(copy, setting as InspireSetting) },
    YMain: { isLoginEnd: false },
    gEventMgr: new LEventMgr(),
  });
  bosses = new GuildBosses(new GuildModel());
  // the way itself is another matter
  vi.spyOn(bosses.fight, 'enter').mockImplementation(async ({ boss_id }) => {
    log.push(`enter ${boss_id}`);
    return { ok: true, data: {}, code: 1, timedOut: false };
  });
});

it.for([
  { what: 'none with the switch off', isAutoAction: false, percent: 5, asked: ['cheers 1'] },
  {
    what: 'as many as are left',
    isAutoAction: true,
    percent: 5,
    asked: ['cheers 1', 'cheers 2', 'cheers 2'],
  },
  { what: 'as many as were chosen', isAutoAction: true, percent: 1, asked: ['cheers 1', 'cheers 2'] },
])('cheers that go by themselves: $what', async ({ isAutoAction, percent, asked }) => {
  setting = { type: EVipFunction.AUTON_INSPIRE, isAutoAction, percent };
  bosses.chooseVip();
  await bosses.join(open);
  await settled();
  expect(log).toEqual(['enter 1', ...asked]);
});

it('a boss is announced when he comes, not when he has fallen', () => {
  bosses.listen();
  tell(news, { list: [{ ...open, type: BossState.killed }] });
  expect(log).toEqual([]);
  tell(news, { list: [open] });
  expect(log).toEqual(['card 1']);
});

it('a fight that was broken off goes on when the login is done', async () => {
  bosses.resume();
  tell(brokenOff, { boss: { ...open, boss_id: 9 }, faction_name: '' });
  tell(brokenOff, { boss: open, faction_name: '渡口' });
  expect(log).toEqual([]);
  m.gEventMgr.event(LOGIN_END_EVENT);
  await settled();
  expect(log).toEqual(['enter 1', 'cheers 1']);
  expect(log).not.toContain(`ask ${enter}`);
});
