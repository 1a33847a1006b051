import { contribution } from '../../../content/tables/kit/goods';
import { goldGift } from '../../../content/tables/kit/guild';
import { count, times } from '../../common/counts';
import { Deed, happened } from '../../common/deeds';
import { comrade, type Guild, levelOf, ownGuild, tellMembers } from '../../common/guilds';
import { changeIncome } from '../../common/idleBox';
import { pay } from '../../common/purse';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Handlers } from '../../game/Feature';
import type { Game } from '../../game/Game';
import { build } from './buildings';
import { earn } from './earn';
import { tellPlace, tellSystem } from './tell';

/** Kinds of gifts, as messages carry them. */
const [inGold, inDiamonds] = [1, 2];

/** The hall: members give to it, and its level is the guild's. */
export const hall = {
  10250001: (_, client) => hallRecord(client, ownGuild(client)),

  10250002: (_, client) => {
    const { game } = client;
    const members = ownGuild(client).members.map(({ role_id }) => role_id);
    const raise = () =>
      build(client, 'hall', (own) => {
        const next = game.st.getGuildLvInfo(own.hall + 1);
        return next && { funds: levelOf(game, own).sect_money_cost };
      });
    const guild = changeIncome(game, members, raise);
    for (const role_id of members) tellPlace(game, role_id);
    return { funds: guild.funds, lv: guild.hall };
  },

  10250003: ({ type }, client) => {
    const { game } = client;
    const guild = ownGuild(client);
    const { gold_num, gold_cost, diamond_num, diamond_cost, diamond_contribution, diamond_sect_money } =
      levelOf(game, guild);
    if (type !== inGold && type !== inDiamonds) throw new Refusal(ErrorCode.BAD_REQUEST);
    const isGold = type === inGold;
    const given = count(client, giftsOf(type), 'day');
    if (given > (isGold ? gold_num : diamond_num)) throw new Refusal(ErrorCode.NO_PURCHASE_LEFT);
    // the first one in gold is free each day
    if (!isGold || given > 1) pay(client, isGold ? gold_cost : diamond_cost);
    guild.funds += isGold ? goldGift.funds : diamond_sect_money;
    earn(client, guild, isGold ? [[contribution, goldGift.contribution]] : diamond_contribution);
    happened(client, Deed.donate);
    guild.gift = { role_id: client.player.role_id, about: type };
    tellSystem(game, guild);
    tellHall(game, guild, client);
    return { donate_list: [{ type, times: given, fund: guild.funds }] };
  },
} satisfies Handlers;

const giftsOf = (type: number): string => `guild gift ${type}`;

function hallRecord(client: Client, { hall: lv, funds: fund, gift }: Guild) {
  const [currency_times = 0, diamond_times = 0] = [inGold, inDiamonds].map((type) =>
    times(client, giftsOf(type), 'day'),
  );
  return {
    hall_list: [{ lv, fund, currency_times, diamond_times }],
    latest: comrade(client.game, gift),
  };
}

/** Level or funds have changed; whoever did it is answered. */
export function tellHall(game: Game, guild: Guild, except?: Client): void {
  tellMembers(game, guild, 10250001, (client) => hallRecord(client, guild), except);
}
