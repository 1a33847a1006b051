/*
 * Answers what players ask about parties: finding, founding, joining, inviting, leading and
 * getting ready together. A handler reads the party from partiesOf(game), throws a refusal for
 * what isn't allowed, and stores a changed copy with set, so a party read before a set is out of
 * date after it. Members and captains change through found, join, quit and lead, of which the last
 * three also tell the party. Once a second everySecond sees to presence and running checks, and
 * arrived hands open invitations to whoever connects.
 */
import { chatChannelType } from '#src/Const/chatChannels';
import { isBusy } from '../../common/busy';
import { ChatKind } from '../../common/chat';
import { neighbour } from '../../common/neighbour';
import { isOpen, partyFunction } from '../../common/opening';
import { type Party, partiesOf, places } from '../../common/parties';
import { hasBlocked, socialOf } from '../../common/social';
import { topLevel } from '../../common/standing';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Feature } from '../../game/Feature';
import type { Game } from '../../game/Game';
import { gatherCompany } from '../../people/comrades';
import { found, join, lead, quit, setApplicants } from './membership';
import { watchPresence } from './presence';
import { answerCheck, beginCheck, proceed } from './readyCheck';
import { Identity, no, partyRecord, playerRecord, yes } from './records';
import { tellAll } from './tellAll';

/** Players who are offered for an invitation. */
const offered = 20;

/** Players who find each other for what they can't do alone. */
export default {
  opens: { [partyFunction]: [10350003, 10350004, 10350006] },
  handlers: {
    10350002: (_, { game, player }) => ({
      teams: [...partiesOf(game)]
        .filter((party) => party.server_id === player.server_id && isListed(game, party))
        .filter(({ captain }) => !isApart(game, captain, player.role_id))
        .map((party) => ({
          base_info: partyRecord(game, party),
          is_applyed: party.applicants.includes(player.role_id) ? yes : no,
        })),
    }),

    10350003: ({ t_id }, { game, player }) => {
      const { role_id, fighting } = player;
      const party = partiesOf(game).get(t_id);
      // A party of another server is refused with the same code as one that doesn't exist.
      if (!party || party.server_id !== player.server_id) throw new Refusal(ErrorCode.PARTY_GONE);
      if (partiesOf(game).of(role_id)) throw new Refusal(ErrorCode.IN_PARTY);
      if (party.members.length >= places) throw new Refusal(ErrorCode.PARTY_FULL);
      // who is blocked waits for an answer that never comes
      if (isApart(game, party.captain, role_id) || party.applicants.includes(role_id)) return {};
      // Reaching the limit exactly is enough. With power 1, a player of fighting 5 is in at once
      // and the captain isn't asked.
      if (party.limit.isOn && fighting >= party.limit.power) {
        join(game, t_id, role_id);
        // An empty nick_name tells the applicant that he is in; a refusal carries the captain's
        // name instead.
        game.clientOf(role_id)?.push(10350001, { nick_name: '' });
        return {};
      }
      setApplicants(game, party, [...party.applicants, role_id]);
      return {};
    },

    10350004: ({ instance_id }, { game, player }) => {
      if (partiesOf(game).of(player.role_id)) throw new Refusal(ErrorCode.IN_PARTY);
      // found doesn't look whether the player has a party already, hence the check before it.
      // partyCopy runs first as an argument, so a kind that parties can't play is refused before
      // anything is changed.
      found(game, player.role_id, partyCopy(game, instance_id));
      return {};
    },

    10350006: ({ t_id, inviter_ply_id, is_agree }, { game, player }) => {
      const parties = partiesOf(game);
      const { role_id } = player;
      const party = parties.get(t_id);
      // An unknown party gives undefined here and is refused like a missing invitation.
      if (!party?.invited.includes(role_id)) throw new Refusal(ErrorCode.INVITATION_GONE);
      // The invitation is struck off before the answer is looked at, so a no and a full party use
      // it up as well. join reads the party anew by its id, so the older copy held here doesn't
      // bring the invitation back.
      parties.set({ ...party, invited: party.invited.filter((id) => id !== role_id) });
      if (is_agree === yes) {
        if (parties.of(role_id)) throw new Refusal(ErrorCode.IN_PARTY);
        if (party.members.length >= places) return full;
        join(game, t_id, role_id);
      } else if (party.members.includes(inviter_ply_id)) {
        // The inviter hears of a no only while he is still a member and connected.
        game.clientOf(inviter_ply_id)?.push(10350013, { nick_name: player.nickname });
      }
      return {};
    },

    10350007: (_, { game, player }) => {
      const party = partiesOf(game).of(player.role_id);
      if (!party) return { t_id: 0, members: [] };
      return {
        identity: party.captain === player.role_id ? Identity.captain : Identity.member,
        t_id: party.id,
        copy_type: party.copy,
        members: party.members.map((role_id) => ({
          base_info: playerRecord(game, role_id),
          state: game.clientOf(role_id) ? 1 : 2,
        })),
        is_enable: party.limit.isOn,
        power: party.limit.power,
      };
    },

    10350008: ({ tar_ply_id }, client) => {
      const party = ledBy(client);
      // The captain can't put himself out this way; naming himself or a stranger does nothing and
      // isn't refused.
      if (tar_ply_id !== party.captain && party.members.includes(tar_ply_id)) {
        quit(client.game, tar_ply_id, 'all');
      }
      return {};
    },
    10350009: ({ tar_ply_id }, client) => {
      // lead finds the party through the player it is given, not through the captain who asks.
      // Without this check a captain could name a player of another party and change who leads
      // there.
      if (!ledBy(client).members.includes(tar_ply_id)) throw new Refusal(ErrorCode.BAD_REQUEST);
      lead(client.game, tar_ply_id);
      return {};
    },
    10350010: (_, { game, player }) => {
      // Whoever leaves by himself has this reply, so only the others are told. Somebody put out by
      // the captain is told too.
      quit(game, player.role_id, 'others');
      return {};
    },

    10350011: ({ copy_type }, client) => {
      const party = ledBy(client);
      partiesOf(client.game).set({ ...party, copy: partyCopy(client.game, copy_type) });
      tellAll(client.game, party, 10350025, { copy_type });
      return {};
    },

    10350012: (_, client) => {
      // Anything beginCheck returns is what stops the check, such as a busy member with his name,
      // and goes back as the result; without it the check is under way.
      const obstacle = beginCheck(client.game, ledBy(client));
      return obstacle ? { res: obstacle } : {};
    },
    10350023: ({ is_sure }, { game, player }) => {
      const party = partiesOf(game).of(player.role_id);
      if (party) answerCheck(game, party, player.role_id, is_sure === yes);
      return {};
    },

    10350014: (_, { game, player }) => {
      const party = partiesOf(game).of(player.role_id);
      const { friends } = socialOf(player);
      // Distance between a level and the player's own, the same upwards and downwards.
      const far = (level: number) => Math.abs(level - topLevel(player));
      const free = [...game.playing(player.server_id)]
        .filter(({ role_id }) => role_id !== player.role_id && !partiesOf(game).of(role_id))
        .filter((client) => isOpen(client, partyFunction))
        .map((client) => client.player)
        .filter(({ role_id }) => !isApart(game, player.role_id, role_id));
      const isFriend = (role_id: number) => Number(friends.includes(role_id));
      // Friends come first; the difference is 0 between two friends or two strangers, and then the
      // nearer level decides. For a player of level 60, a stranger of 58 stands before one of 65,
      // and a friend of 20 before both.
      free.sort((a, b) => isFriend(b.role_id) - isFriend(a.role_id) || far(topLevel(a)) - far(topLevel(b)));
      return {
        players: free.slice(0, offered).map(({ role_id }) => ({
          base_info: playerRecord(game, role_id),
          is_invited: party?.invited.includes(role_id) ? yes : no,
        })),
      };
    },

    10350015: ({ ply_id }, client) => {
      const { game, player } = client;
      // Any member may invite, not the captain alone.
      const party = partiesOf(game).of(player.role_id);
      if (!party) throw new Refusal(ErrorCode.PARTY_GONE);
      if (party.members.length >= places) throw new Refusal(ErrorCode.PARTY_FULL);
      const other = neighbour(client, ply_id);
      if (partiesOf(game).of(ply_id)) throw new Refusal(ErrorCode.HAS_PARTY);
      // The inviter gets the usual empty answer, so he can't tell that he is blocked, and no
      // invitation is stored.
      if (hasBlocked(other, player.role_id)) return {};
      // The Set keeps a player who is asked twice in the list once; the message still goes out
      // again. If he isn't connected the stored invitation waits, and arrived shows it to him.
      partiesOf(game).set({ ...party, invited: [...new Set([...party.invited, ply_id])] });
      const invitation = { ply_id: player.role_id, base_info: partyRecord(game, party) };
      game.clientOf(ply_id)?.push(10350005, { invite_teams: [invitation] });
      return {};
    },

    10350016: (_, { game, player }) => {
      const party = partiesOf(game).of(player.role_id);
      // A member who doesn't lead gets an empty list, not a refusal.
      const applicants = party?.captain === player.role_id ? party.applicants : [];
      return { players: applicants.map((role_id) => playerRecord(game, role_id)) };
    },

    10350017: ({ is_agree, ply_id }, client) => {
      const { game, player } = client;
      const party = ledBy(client);
      if (!party.applicants.includes(ply_id)) throw new Refusal(ErrorCode.NO_APPLICATION);
      const hasRoom = party.members.length < places;
      // join strikes off the application itself. In the other cases, a no or a full party, it has
      // to be removed here.
      if (is_agree === yes && hasRoom) join(game, party.id, ply_id);
      else partiesOf(game).set({ ...party, applicants: party.applicants.filter((id) => id !== ply_id) });
      if (is_agree === yes && !hasRoom) return full;
      game.clientOf(ply_id)?.push(10350001, { nick_name: is_agree === yes ? '' : player.nickname });
      return {};
    },

    10350018: ({ is_enable, power }, client) => {
      // The new limit counts for later applications; those already waiting aren't looked at again.
      partiesOf(client.game).set({ ...ledBy(client), limit: { isOn: is_enable, power } });
      return {};
    },

    10350026: ({ type }, client) => {
      const { game } = client;
      const { copy, members } = ledBy(client);
      if (members.length >= places) throw new Refusal(ErrorCode.PARTY_FULL);
      const { instance_name = '' } = game.st.getCopyOneData(copy) ?? {};
      const chat_type = type === 1 ? chatChannelType.nation : chatChannelType.sect;
      // With 1 member of 4 the text asks for 3 more.
      const msg = `${instance_name}，还差${places - members.length}人，想来的去队伍列表申请`;
      // Goes through the chat's own handler, as if the captain had written the text himself.
      game.handle(10070001, { chat_type, type: ChatKind.text, msg, goods_id: [], fun_id: 0 }, client);
      return {};
    },
  },

  arrived(client) {
    const { game, player } = client;
    // A party stores who is invited but not by whom, so the captain stands as the inviter here,
    // even if another member asked.
    const inviting = [...partiesOf(game)].filter(({ invited }) => invited.includes(player.role_id));
    const invite_teams = inviting.map((party) => ({
      ply_id: party.captain,
      base_info: partyRecord(game, party),
    }));
    if (invite_teams.length > 0) client.push(10350005, { invite_teams });
  },

  everySecond(game) {
    const parties = partiesOf(game);
    watchPresence(game);
    // Runs over a copy of the list, so that parties stored or dropped meanwhile don't disturb the
    // loop.
    for (const party of [...parties]) proceed(game, party);
    gatherCompany(game);
  },
} satisfies Feature;

/** Answers whom a party has no place for. A thrown refusal would bring back what he has asked, or was asked. */
const full = { res: { result: ErrorCode.PARTY_FULL } };

/** The party that the player leads; whoever leads none is refused. */
function ledBy({ game, player }: Client): Party {
  const party = partiesOf(game).of(player.role_id);
  if (!party) throw new Refusal(ErrorCode.PARTY_GONE);
  if (party.captain !== player.role_id) throw new Refusal(ErrorCode.NOT_CAPTAIN);
  return party;
}

/** A kind of instance that parties can play. */
function partyCopy({ st }: Game, copy: number): number {
  // An unknown kind and one without form_team are refused alike.
  if (!st.getCopyOneData(copy)?.form_team) throw new Refusal(ErrorCode.BAD_REQUEST);
  return copy;
}

/** Nothing that one of them asks may reach the other. */
function isApart(game: Game, one: number, other: number): boolean {
  const [a, b] = [game.players.get(one), game.players.get(other)];
  // A block by either side is enough, and a player without a record counts as apart from
  // everybody.
  return !a || !b || hasBlocked(a, other) || hasBlocked(b, one);
}

/** Those that still take somebody in, and don't fight at the moment. */
const isListed = (game: Game, { members, captain }: Party): boolean => {
  // A party whose captain has no connection isn't listed, even with places free.
  const client = game.clientOf(captain);
  return members.length < places && client !== undefined && !isBusy(client);
};
