import { beforeEach, expect, it } from 'vitest';
import { smallStore } from '../../../test/smallStore';
import { noTeam, Party } from './Party';
import { TeamModel } from './TeamModel';

let party: Party;
let model: TeamModel;
/** What the server answers, by request; silence where there is nothing. */
let replies: { [id: number]: object | undefined };

const player = (ply_id: number, identity = 1) => ({ base_info: { ply_id, identity }, state: 1 });
const ours = (...members: object[]) => ({ res: { result: 1 }, t_id: 7, identity: 3, copy_type: 11, members });

beforeEach(() => {
  const request = (
    id: number,
    _data: object,
    answer?: (reply: object) => void,
    giveUp?: () => void,
  ): void => {
    const data = replies[id];
    queueMicrotask(() => (data ? answer?.({ data }) : giveUp?.()));
  };
  const YMain = { chat: { forget() {}, viable: { load: async () => {} } } };
  Object.assign(m, { st: smallStore({}), netMgr: { request }, YMain });
  replies = { 10350007: ours(player(1), player(2, 3)) };
  party = new Party();
  model = new TeamModel(party);
});

const ids = () => party.members.map((member) => member?.plyId);

it('shows the captain first, and a free place as long as there is one', async () => {
  await model.reqTeamMembersData();
  expect(ids()).toEqual([2, 1, undefined]);
  replies[10350007] = ours(player(1), player(2), player(3), player(4, 3));
  await model.reqTeamMembersData();
  expect(ids()).toEqual([4, 3, 2, 1]);
});

it('takes silence for no answer: the party is asked for again, not forgotten', async () => {
  replies[10350007] = undefined;
  await model.checkTeamIdentity();
  expect([party.teamId, party.isInTeam]).toEqual([undefined, true]);
  replies[10350007] = { res: { result: 5 } };
  await model.reqTeamMembersData();
  expect(party.teamId).toBe(noTeam);
});

it('has the player out at once when he leaves, and back when the server refuses that', async () => {
  replies[10350016] = { res: { result: 1 }, players: [] };
  await model.checkTeamIdentity();
  replies[10350010] = { res: { result: 5 } };
  const leaving = model.reqLeaveTeam();
  expect([party.isInTeam, ids()]).toEqual([false, []]);
  await leaving;
  expect([party.teamId, party.isCaptain]).toEqual([7, true]);
});
