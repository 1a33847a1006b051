import { type Odds, wishes } from '../../../content/tables/kit/odds';
import { type Campaign, onDays, type Run, runOf } from '../../common/campaigns';
import { draw } from '../../common/chance';
import { announce, News } from '../../common/chat';
import { count, times } from '../../common/counts';
import type { Client } from '../../game/Client';
import { kind } from '../../game/kind';

/** When the machine stands there, and for whom. */
export const season: Campaign = {
  id: 9,
  level: 31,
  runs: onDays([2, 4], [9, 11]),
};

/** Somebody who has won something, as messages tell it. */
interface Winner {
  readonly role_name: string;
  /** Row of the item table. */
  readonly type_id: number;
}

/** The latest on a game server who have won one of the best prizes. */
const winners = kind<{ list: Winner[] }>('wishes', { list: [] });
/** So many of them are known. */
const known = 50;

export const winnersOn = ({ game, player }: Client): readonly Winner[] =>
  winners(game).get(player.server_id)?.list ?? [];

const prizes: Odds = [...wishes.best, ...wishes.others];
const best = new Set<Odds[number]>(wishes.best);
const chances = prizes.map(([, percent]) => percent);

function drawPrize(): Odds[number] {
  const prize = prizes[draw(chances)];
  if (!prize) throw new Error('The machine is empty.');
  return prize;
}

const key = 'wish';

/** How often somebody has wished in a run. */
export const wishesIn = (client: Client, { since }: Pick<Run, 'since'>): number =>
  times(client, key, { run: since });

/** Has the machine grant so many wishes, and tells everybody of the best prizes. */
export function grant(client: Client, { since }: Run, several: number): Odds[number][0][] {
  const { game, player } = client;
  count(client, key, { run: since }, several);
  const won = Array.from({ length: several }, drawPrize);
  const news = won
    .filter((prize) => best.has(prize))
    .map(([[type_id]]): Winner => ({ role_name: player.nickname, type_id }));
  if (news.length > 0) {
    winners(game).set(player.server_id, { list: [...winnersOn(client), ...news].slice(-known) });
    for (const other of game.playing(player.server_id)) {
      if (runOf(other, season)) other.push(10490006, { server_log_list: news });
    }
    for (const { type_id } of news)
      announce(game, player.server_id, News.prize, player.nickname, '许愿机', game.st.GetItemName(type_id));
  }
  return won.map(([prize]) => prize);
}
