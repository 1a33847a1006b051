import { entered } from '../../common/deeds';
import { buyEntry, enter, entries } from '../../common/entries';
import { trialFunction } from '../../common/opening';
import { partiesOf } from '../../common/parties';
import type { Client } from '../../game/Client';
import { now } from '../../game/clock';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Feature } from '../../game/Feature';
import type { Game } from '../../game/Game';
import { once } from '../../game/once';
import { mapsOf } from '../city/Maps';
import { Exam } from './Exam';
import { instance, layerOf, membersOf, nextLayer, ownRun, type Run, runOf, runs, trialOf } from './runs';
import { endLayer, gradeOf, leaveLayer } from './settle';

/** `enter_type` of a party. */
const asParty = 2;
/** Seconds in which those who are ready have to set out. */
const patience = 60;
/** Seconds for which a layer waits for somebody to be in it. */
const longest = 10 * 60;

/** Layers under way, and for how long nobody has been there; by the id of their run. */
const exams = once((_: Game) => new Map<number, { readonly exam: Exam; layer: number; lonely: number }>());

function placeOf(game: Game, run: Run) {
  const all = exams(game);
  const known = all.get(run.id);
  if (known?.layer === run.layer) return known;
  const place = { exam: new Exam(game, run), layer: run.layer, lonely: 0 };
  all.set(run.id, place);
  return place;
}

const examOf = (game: Game, run: Run): Exam => placeOf(game, run).exam;

/** Nine exams in the training yard, alone or as a party. */
export default {
  opens: { [trialFunction]: [10220002, 10220004] },
  handlers: {
    10220001: (_, client) => ({
      ...entries(client, instance),
      is_open_vip_challage: trialOf(client.player).isSeveral,
    }),

    10220002: ({ enter_type }, client) => {
      const { game, player } = client;
      const known = runOf(game, player.role_id);
      // whoever comes back has paid already
      if (known) return { layer_id: known.layer };
      const run = enter_type === asParty ? partyRun(client) : newRun(game, [player.role_id]);
      const { isSeveral } = trialOf(player);
      const isAssist = enter_type === asParty && entries(client, instance).challenge_num === 0;
      if (isAssist) entered(client, instance);
      const several = isAssist ? 1 : enter(client, instance, isSeveral);
      run.members[player.role_id] = { several, isAssist };
      return { layer_id: run.layer };
    },

    10220003: (_, client) => {
      const { game } = client;
      const run = ownRun(client);
      // he may still stand in the last one, where the others have been without him
      if (mapsOf(game).placeOf(client)?.mapId !== layerOf(game, run.layer).map_safety_id) {
        throw new Refusal(ErrorCode.NO_TRIAL);
      }
      run.time = Math.max(0, run.time);
      return examOf(game, run).news;
    },

    10220004: (_, client) => {
      buyEntry(client, instance);
      return entries(client, instance);
    },

    // reports have told it already
    10220005: () => undefined,

    10220006: ({ pass_id }, client) => {
      const run = ownRun(client);
      if (run.time < 0) throw new Refusal(ErrorCode.BAD_REQUEST);
      const bs = examOf(client.game, run).attack(client, pass_id);
      return bs ? { bs } : {};
    },
    10220008: (_, client) => {
      leaveFight(client);
      return {};
    },

    10220009: (_, client) => {
      const { game, player } = client;
      const run = runOf(game, player.role_id);
      if (!run) return { drop_item: [] };
      leaveFight(client);
      const drop_item = leaveLayer(client, run);
      if (membersOf(run).length === 0) close(game, run);
      return { drop_item };
    },

    10220012: (_, { game, player }) => {
      const { best } = trialOf(player);
      const rows = [...game.st.table.cfg_instanceBossTrials.rows.values()];
      return {
        use_times: rows
          .toReversed()
          .map(({ id, pass_time }) => ({ id, use_time: best[id] ?? pass_time + 1 })),
      };
    },
    10220013: ({ layer_id }, { game, player }) => {
      const { layer_time, trusteeship_open } = layerOf(game, layer_id);
      const time = trialOf(player).best[layer_id];
      if (time === undefined || gradeOf(layer_time, time) >= trusteeship_open) {
        throw new Refusal(ErrorCode.NOT_DUE);
      }
      return {};
    },
    10220014: ({ is_open_vip_challage }, { player }) => {
      trialOf(player).isSeveral = is_open_vip_challage;
      return {};
    },
  },

  // alone one gets through, with others one gets further
  players: {
    rich: { trial: { best: { 1: 150, 2: 161, 3: 172, 4: 178, 5: 262, 6: 310 } } },
    end: { trial: { best: { 1: 95, 2: 98, 3: 104, 4: 110, 5: 117, 6: 126, 7: 139, 8: 166, 9: 205 } } },
  },

  entersMap(client, mapId) {
    const { game, player } = client;
    const rows = [...game.st.table.cfg_instanceBossTrials.rows.values()];
    const row = rows.find(({ map_safety_id }) => map_safety_id === mapId);
    if (row && runOf(game, player.role_id)?.layer !== row.id) throw new Refusal(ErrorCode.NO_TRIAL);
  },

  roomOf({ game, player }, mapId) {
    const run = runOf(game, player.role_id);
    return run && layerOf(game, run.layer).map_safety_id === mapId ? run.id : undefined;
  },

  // whoever comes anew stands in the yard
  welcome: leaveFight,

  arrived(client) {
    const run = runOf(client.game, client.player.role_id);
    if (run) client.push(10220011, { layer_id: run.layer });
  },

  everySecond(game) {
    for (const run of [...runs(game)]) letPass(game, run);
  },
} satisfies Feature;

function leaveFight({ game, player }: Client): void {
  const run = runOf(game, player.role_id);
  if (run) examOf(game, run).retreat(player.role_id);
}

/** The clock runs while somebody is there; who stays away for long has ended his exam. */
function letPass(game: Game, run: Run): void {
  const place = placeOf(game, run);
  const { exam, layer } = place;
  const isHere = membersOf(run).some((role_id) => game.clientOf(role_id));
  const isOn = isHere && run.time >= 0;
  place.lonely = isOn ? 0 : place.lonely + 1;
  if (isOn) exam.second();
  const isOver = exam.isDone || exam.time >= layerOf(game, layer).pass_time || place.lonely > longest;
  if (!isOver) return;
  endLayer(game, run, exam);
  if (run.layer === layer) close(game, run);
}

function close(game: Game, run: Run): void {
  exams(game).get(run.id)?.exam.forget();
  exams(game).delete(run.id);
  runs(game).delete(run.id);
}

/** The run of a party that is ready: whoever comes first opens it. */
function partyRun({ game, player }: Client): Run {
  const party = partiesOf(game).of(player.role_id);
  if (!party || now() - party.passed > patience) throw new Refusal(ErrorCode.NO_TRIAL);
  for (const run of runs(game)) if (run.party === party.id && run.since === party.passed) return run;
  return newRun(game, party.members, { party: party.id, since: party.passed });
}

/** It begins with the first layer that one of them hasn't passed. */
function newRun(game: Game, members: readonly number[], from: Partial<Run> = {}): Run {
  const layers = members.map((role_id) => {
    const player = game.players.get(role_id);
    return player ? nextLayer(game, player) : Number.POSITIVE_INFINITY;
  });
  const id = game.store.newId();
  return runs(game).set(id, { ...from, id, layer: Math.min(...layers) });
}
