import type { Payload, vorlane_pt } from '#messages';
import { face } from '../../common/face';
import { type Party, partiesOf, places } from '../../common/parties';
import type { Game } from '../../game/Game';

/** `identity` of a captain, and of everybody else. */
export const Identity = { captain: 3, member: 1 } as const;

/** Yes and no, as messages carry them. */
export const [yes, no] = [1, 2] as const;

/** A player as the party's messages show him. */
export function playerRecord(game: Game, role_id: number): Payload<vorlane_pt.Pt_BaseTeamPlayer> {
  const { nickname: nick_name, fighting: power, hero_id: class_id } = face(game, role_id);
  const party = partiesOf(game).of(role_id);
  const identity = party?.captain === role_id ? Identity.captain : Identity.member;
  return { ply_id: role_id, nick_name, power, class_id, identity, t_id: party?.id ?? 0 };
}

export function partyRecord(game: Game, party: Party): Payload<vorlane_pt.Pt_BaseTeam> {
  const { id: t_id, copy: copy_type, captain, members, since: create_time } = party;
  const { nickname: captain_name, fighting: captain_power } = face(game, captain);
  return { t_id, copy_type, captain_name, captain_power, num: members.length, max: places, create_time };
}

export const nameOf = (game: Game, role_id: number): string => game.players.get(role_id)?.nickname ?? '';
