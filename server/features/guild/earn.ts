import type { Pairs } from '#src/Its/Goods';
import { contribution } from '../../../content/tables/kit/goods';
import { type Guild, memberOf } from '../../common/guilds';
import { give } from '../../common/purse';
import type { Client } from '../../game/Client';

/** Gives a member what he has earned for his guild; it remembers how much contribution that was. */
export function earn(client: Client, guild: Guild, goods: Pairs): void {
  give(client, { items: goods });
  const member = memberOf(guild, client.role_id);
  if (member) for (const [id, amount] of goods) if (id === contribution) member.given += amount;
}
