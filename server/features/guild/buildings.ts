import { Office } from '#src/Bus/Guild/GuildConst';
import { type Guild, ownGuild } from '../../common/guilds';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import { tellHall } from './hall';
import { tellSystem } from './tell';

/** What a building's next level asks of the guild. */
interface Level {
  readonly funds: number;
  readonly hall?: number;
}

/** Raises a building of the player's guild for its funds; who may do so holds one of the two highest offices. */
export function build(
  client: Client,
  name: 'hall' | 'research' | 'shop',
  next: (guild: Guild) => Level | undefined,
): Guild {
  const guild = ownGuild(client, Office.deputy);
  const level = next(guild);
  if (!level) throw new Refusal(ErrorCode.HIGHEST);
  if (guild.hall < (level.hall ?? 0)) throw new Refusal(ErrorCode.HALL_TOO_LOW);
  if (guild.funds < level.funds) throw new Refusal(ErrorCode.NO_FUNDS);
  guild.funds -= level.funds;
  guild[name] += 1;
  tellSystem(client.game, guild);
  tellHall(client.game, guild);
  return guild;
}
