import { Office } from '#src/Bus/Guild/GuildConst';
import { guilds as names } from '../../../content/people/cast';
import { strength } from '../../../content/tables/kit/growth';
import { characterOf } from '../../common/characterOf';
import { topLevel } from '../../common/standing';
import type { Game } from '../../game/Game';
import { kind } from '../../game/kind';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { enter, found } from './roll';

/** Game servers whose people have founded their guilds. */
const settled = kind('guildsSettled', { server_id: 0 });

/** One level of the hall for so many levels of the best member. */
const levelsPerHall = 16;
/** Share of their mean power that applicants need; one guild takes anybody. */
const neededShare = 0.6;
const takesAnybody = names.D;

const powerOf = ({ heroes }: PlayerRecord): number =>
  heroes.reduce((sum, { grade }) => sum + strength(grade), 0);

/** Lets the people of a game server found their guilds, once: the strongest lead. */
export function settleGuilds(game: Game, server_id: number): void {
  const people = game.players.ofServer(server_id).filter((player) => characterOf(player));
  if (people.length === 0 || settled(game).get(server_id)) return;
  settled(game).set(server_id, { server_id });
  for (const name of Object.values(names)) {
    const members = people
      .filter((player) => characterOf(player)?.guild === name)
      .sort((a, b) => topLevel(b) - topLevel(a));
    const [leader, ...others] = members;
    if (!leader) continue;
    const hall = 1 + Math.floor(topLevel(leader) / levelsPerHall);
    // nobody has counted the power of those who sleep
    const power = members.reduce((sum, player) => sum + powerOf(player), 0) / members.length;
    const need = name === takesAnybody ? 0 : Math.floor((neededShare * power) / 10_000);
    const buildings = { hall, research: Math.floor(hall / 2), shop: 1 + Math.floor(hall / 2) };
    const guild = found(game, name, leader.role_id, { need, ...buildings });
    const offices = [Office.deputy, Office.elder, Office.elder];
    for (const [index, { role_id }] of others.entries()) {
      enter(game, guild, role_id, offices[index] ?? Office.member);
    }
  }
}
