import { ECopy } from '#src/Const/ECopy';
import { keepBusy } from '../../common/busy';
import { pick } from '../../common/chance';
import { groundOf } from '../../common/maps';
import { partiesOf } from '../../common/parties';
import { mapsOf } from '../../features/city/Maps';
import { membersOf, runOf } from '../../features/trial/runs';
import type { Habit } from '../Habit';
import { Person } from '../Person';
import { speakUp } from '../speak';
import { besides, walk } from '../walk';

/** `state` of a target: nobody is there, others are, it is done. */
const [free, fought, done] = [1, 2, 3];
/** Seconds that one needs to get into a fight, and out of it. */
const way = 3;

/** What somebody is at; whatever he had in mind for an earlier errand no longer counts. */
const errands = new WeakMap<Person, object>();

/** In the trial people go to the nearest target that is free, fight it, and go to the next. */
export default {
  hears: {
    10350022({ res }, self) {
      const isReady = (res?.result ?? 1) === 1;
      if (!isReady || partiesOf(self.game).of(self.role_id)?.copy !== ECopy.TeamTrial) return;
      self.soon(1, 3, () => {
        const layer = self.ask(10220002, { enter_type: 2 })?.layer_id;
        if (layer) comeIn(self, layer);
      });
    },

    /** He has been away from it. */
    10220011({ layer_id }, self) {
      if (layer_id) self.soon(1, 3, () => comeIn(self, layer_id));
    },

    10220007({ next_layer_id }, self) {
      errands.delete(self);
      self.soon(4, 7, () => {
        if (next_layer_id) comeIn(self, next_layer_id);
        else goHome(self);
      });
    },

    10220010({ role_list = [] }, self) {
      const own = role_list.find(({ play_id }) => play_id === self.role_id);
      if (own && (own.role_now_hp ?? 0) <= 0) beginErrand(self, 2, 5);
    },
  },

  mayRest: (self) => runOf(self.game, self.player.role_id) === undefined,
} satisfies Habit;

function comeIn(self: Person, layer: number): void {
  const row = self.game.st.table.cfg_instanceBossTrials.rows.get(String(layer));
  if (!row || !self.ask(10130001, { map_id: row.map_safety_id })) return;
  beginErrand(self, 2, 4);
}

function goHome(self: Person): void {
  if (Math.random() < 0.5) speakUp(self, 'together');
  self.ask(10130005, {});
}

/** Leaves the fight, if he is in one, and looks for something to do. */
function beginErrand(self: Person, from: number, to: number): void {
  const errand = {};
  errands.set(self, errand);
  self.ask(10220008, { id: 1 });
  self.soon(from, to, () => {
    if (errands.get(self) === errand) findTarget(self, errand);
  });
}

function findTarget(self: Person, errand: object): void {
  const { game, player } = self;
  const run = runOf(game, player.role_id);
  const place = mapsOf(game).placeOf(self);
  const isWithPlayers = run && membersOf(run).some((role_id) => !(game.clientOf(role_id) instanceof Person));
  if (!run || !place || !isWithPlayers) {
    // those who only wanted to help have nothing more to do
    if (run) self.ask(10220009, { id: 1 });
    goHome(self);
    return;
  }
  keepBusy(self);
  const ground = groundOf(game.st, place.mapId);
  const { msgs = [] } = self.ask(10220003, { id: 1 }) ?? {};
  const { rows } = game.st.table.cfg_instanceBossTrialspass;
  const targets = msgs.flatMap(({ id = 0, state }) => {
    const [monster = 0] = rows.get(String(id))?.boss_id[0] ?? [];
    const [at] = ground.points[monster] ?? [];
    return at && (state === free || state === fought) ? { id, at, isFree: state === free } : [];
  });
  const { at: here } = place.walker;
  const distance = ({ x, y }: { x: number; y: number }) => Math.hypot(x - here.x, y - here.y);
  const [target] = targets.sort(
    (a, b) => Number(b.isFree) - Number(a.isFree) || distance(a.at) - distance(b.at),
  );
  const goal = target && pick(besides(ground, target.at));
  if (!goal) {
    beginErrand(self, 2, 4);
    return;
  }
  const seconds = distance(target.at) > 3 ? walk(self, ground, goal) : 0;
  self.soon(seconds, seconds + 1, () => {
    if (errands.get(self) === errand) fight(self, errand, target.id);
  });
}

function fight(self: Person, errand: object, pass_id: number): void {
  keepBusy(self);
  const answer = self.ask(10220006, { pass_id });
  const rounds = answer?.bs?.bs?.length;
  if (!answer) beginErrand(self, 1, 2);
  else if (rounds === undefined) watch(self, errand, pass_id);
  else {
    const seconds = rounds / 10 + way;
    self.soon(seconds, seconds + 1, () => {
      if (errands.get(self) === errand) beginErrand(self, way, way + 2);
    });
  }
}

/** Stays at a boss until it has fallen; if he falls himself he begins anew. */
function watch(self: Person, errand: object, pass_id: number): void {
  self.soon(2, 3, () => {
    if (errands.get(self) !== errand) return;
    keepBusy(self);
    const { msgs = [] } = self.ask(10220003, { id: 1 }) ?? {};
    if (msgs.find(({ id }) => id === pass_id)?.state === done) beginErrand(self, way, way + 2);
    else watch(self, errand, pass_id);
  });
}
