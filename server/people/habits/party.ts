import { ECopy } from '#src/Const/ECopy';
import { isBusy } from '../../common/busy';
import { isOpen, partyFunction } from '../../common/opening';
import { type Party, partiesOf, places } from '../../common/parties';
import { hasBlocked, socialOf } from '../../common/social';
import { no, yes } from '../../features/party/records';
import type { Client } from '../../game/Client';
import { now } from '../../game/clock';
import { Attention } from '../Attention';
import type { Habit } from '../Habit';
import { isAwake, isLate } from '../isAwake';
import { isNear } from '../isNear';
import { isPlaying } from '../isPlaying';
import { Person } from '../Person';
import { speak, speakUp } from '../speak';

/** Seconds after which somebody has made up his mind, and after which he is ready. */
const [thinks, ready] = [
  [2, 8],
  [1, 4],
] as const;

/** Seconds for which people stay in a party that doesn't set out, and for which their own waits for others. */
const [longest, wait] = [15 * 60, 40];

/** Who has heard that he is asked whether he is ready. */
const asked = new WeakSet<Person>();

/** People join players who look for company, call their friends, and lead parties that others find in the list. */
export default {
  hears: {
    10350001({ nick_name }, self) {
      if (!nick_name) self.soon(1, 3, () => speakUp(self, 'comes'));
    },

    10350005({ invite_teams = [] }, self) {
      for (const { ply_id = 0, base_info } of invite_teams) {
        self.soon(...thinks, () => answerInvitation(self, ply_id, base_info?.t_id ?? 0));
      }
    },

    10350016({ players = [] }, self) {
      for (const { ply_id = 0 } of players) {
        self.soon(...thinks, () => {
          const other = self.game.players.get(ply_id);
          self.ask(10350017, { ply_id, is_agree: other && isNear(other, self.player) ? yes : no });
        });
      }
    },

    10350021({ members = [] }, self) {
      const own = members.find(({ base_info }) => base_info?.ply_id === self.role_id);
      if (own?.is_sure === yes || asked.has(self)) return;
      asked.add(self);
      self.soon(...ready, () => {
        asked.delete(self);
        self.ask(10350023, { is_sure: yes });
      });
    },
  },

  idles(self) {
    const party = partiesOf(self.game).of(self.role_id);
    if (!party) lookForCompany(self);
    else if (now() - Math.max(party.since, party.passed) > longest && !isBusy(self)) part(self, 'leaves');
    else if (party.captain === self.role_id && !party.check && canSetOut(self, party)) {
      self.ask(10350012, { id: 1 });
    }
  },

  mayRest(self) {
    if (isBusy(self)) return false;
    if (!partiesOf(self.game).of(self.role_id)) return true;
    part(self, 'night');
    return false;
  },
} satisfies Habit;

/** Leaves the party with a word. */
function part(self: Person, occasion: 'leaves' | 'night'): void {
  speakUp(self, occasion);
  self.ask(10350010, { id: 1 });
}

function answerInvitation(self: Person, inviter_ply_id: number, t_id: number): void {
  const { game, player } = self;
  const other = game.players.get(inviter_ply_id);
  const reason =
    !other || !isNear(other, player)
      ? 'far'
      : isBusy(self)
        ? 'busy'
        : !isAwake(self.character) && isLate()
          ? 'tired'
          : undefined;
  const answer = self.ask(10350006, { t_id, inviter_ply_id, is_agree: reason ? no : yes });
  if (reason) speak(self, inviter_ply_id, reason);
  else if (answer) self.soon(1, 3, () => speakUp(self, 'comes'));
}

/** A party sets out with a player who has waited for others, or when it is full. */
function canSetOut({ game }: Person, { members, since }: Party): boolean {
  const hasPlayer = members.some((role_id) => isPlaying(game, role_id));
  return hasPlayer && (members.length === places || now() - since > wait);
}

/** Calls a friend who has nothing to do, or founds a party where players look for one. */
function lookForCompany(self: Person): void {
  const { game, player } = self;
  const parties = partiesOf(game);
  const others = [...game.playing(player.server_id)].filter(
    (client) => !(client instanceof Person) && isFreeFor(self, client),
  );
  if (others.length === 0 || isBusy(self)) return;
  const { friends } = socialOf(player);
  const friend = others.find(({ role_id }) => role_id !== undefined && friends.includes(role_id));
  const isCalled = friend?.role_id !== undefined && Attention.of(game, friend.role_id).take();
  const hasChoice = [...parties].some(({ server_id }) => server_id === player.server_id);
  if (!isCalled && hasChoice) return;
  if (!self.ask(10350004, { instance_id: ECopy.TeamTrial })) return;
  if (isCalled) self.ask(10350015, { ply_id: friend.role_id });
}

/** Players near somebody's level who may join a party and have none. */
function isFreeFor(self: Person, client: Client): boolean {
  const { game, player } = client;
  return (
    isOpen(client, partyFunction) &&
    !partiesOf(game).of(player.role_id) &&
    !hasBlocked(player, self.player.role_id) &&
    isNear(player, self.player)
  );
}
