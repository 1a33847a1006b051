import { merged } from '#src/Bus/Common/goods/merged';
import { General } from '#src/Const/General';
import type { GivenGene, Pairs } from '#src/Its/Goods';
import type { IT_instanceplot } from '#tables';
import { jungleTicket, passes } from '../../content/tables/kit/goods';
import { leaderLevel, materialsAt, stageLevel, stageNumber } from '../../content/tables/kit/stages';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import type { Game } from '../game/Game';
import type { PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';
import { experienceRate } from './bonuses';
import { pick, roughly } from './chance';
import { drops, field } from './drops';
import { isOpen } from './opening';

/** What the squad has brought in since the player last took it. */
interface IdleBox {
  /** When he did so, in seconds since 1970; 0 for one who never did. */
  taken_at: number;
  /** Up to when the content is reckoned. */
  filled_at: number;
  experience: number;
  gold: number;
  items: Pairs;
  genes: GivenGene[];
  /** Waves that the squad has beaten since the last boss. */
  waves: number;
}

declare module '../game/part' {
  interface PlayerParts {
    idle: IdleBox;
  }
}

export const idleOf = part('idle', {
  taken_at: 0,
  filled_at: 0,
  experience: 0,
  gold: 0,
  items: [],
  genes: [],
  waves: 0,
});

/** Minutes after which the squad finds a pass to a personal boss, and a ticket to the jungle. */
const [minutesForPass, minutesForTicket] = [300, 1440];

/** Somebody whose squad fights by itself, whether he plays or not. */
type Owner = Pick<Client, 'game' | 'player'>;

/** What a stretch of idle time yields. */
interface Yield {
  readonly experience: number;
  readonly gold: number;
  readonly items: Pairs;
  readonly genes: readonly GivenGene[];
}

/** The stage whose idle field the squad is in; after the last one it stays there. */
export function idleStageOf({ st }: Pick<Game, 'st'>, { customs_id }: PlayerRecord): IT_instanceplot {
  const row = st.getBattleItem(customs_id) ?? st.getBattleItem(customs_id - 1);
  if (!row) throw new Error(`no stage ${customs_id}`);
  return row;
}

/** What so many minutes in the idle field of the present stage bring. */
export function yieldOf(client: Owner, minutes: number, rate: number): Yield {
  const { game, player } = client;
  const stage = idleStageOf(game, player);
  const n = stageNumber(stage.id);
  const materials = materialsAt(leaderLevel(n));
  const { items = [], genes = [] } = drops(
    game,
    Math.max(1, Math.round(stageLevel(n))),
    field(minutes, materials),
  );
  return {
    experience: Math.floor(stage.drop_exp * minutes * rate),
    gold: Math.floor(stage.drop_gold * minutes),
    items: [...items, ...passesFor(client, minutes)],
    genes,
  };
}

/** What lets the squad go to bosses: passes for the classes in it, and now and then a ticket to the jungle. */
function passesFor(client: Owner, minutes: number): Pairs {
  const { heroes } = client.player;
  const found = (view: number, pause: number): number =>
    isOpen(client, view) ? roughly(minutes / pause) : 0;
  const classes = Array.from({ length: found(391102, minutesForPass) }, () => pick(heroes)?.hero_id ?? 0);
  const tickets = found(391103, minutesForTicket);
  return [
    ...classes.flatMap((classId) => passes[classId - 1] ?? []).map((pass) => [pass, 1] as const),
    ...(tickets > 0 ? [[jungleTicket, tickets] as const] : []),
  ];
}

/** Puts into the box what has come in until now; to be done before the income changes, see `changeIncome`. */
export function fillBox(client: Owner): IdleBox {
  const { game, player } = client;
  const box = idleOf(player);
  // nobody has set out yet
  if (box.taken_at === 0) return box;
  const full = box.taken_at + 60 * (game.st.generalCfg(General.idleMinutes) ?? 0);
  const until = Math.min(now(), full);
  const minutes = Math.max(0, until - box.filled_at) / 60;
  if (minutes === 0 || (minutes < 1 && now() < full)) return box;
  const more = yieldOf(client, minutes, experienceRate(game, player, box.filled_at, until));
  box.experience += more.experience;
  box.gold += more.gold;
  box.items = merged([...box.items, ...more.items]);
  box.genes.push(...more.genes);
  box.filled_at = Math.max(box.filled_at, until);
  return box;
}

/** Does what changes the income of players: what has come in until now counts by the old one. */
export function changeIncome<Result>(game: Game, role_ids: readonly number[], change: () => Result): Result {
  const players = role_ids.flatMap((role_id) => game.players.get(role_id) ?? []);
  for (const player of players) fillBox({ game, player });
  const result = change();
  for (const { role_id } of players) {
    const client = game.clientOf(role_id);
    if (client) tellIncome(client);
  }
  return result;
}

/** Tells what a minute in the idle field brings in. */
export function tellIncome(client: Client): void {
  const { game, player } = client;
  const rate = experienceRate(game, player);
  client.push(10040007, { exp_income: Math.floor(idleStageOf(game, player).drop_exp * rate) });
}

/** Begins an empty box. */
export function emptyBox(player: PlayerRecord): void {
  Object.assign(idleOf(player), {
    taken_at: now(),
    filled_at: now(),
    experience: 0,
    gold: 0,
    items: [],
    genes: [],
  });
}

/** Found things as messages carry them, the rarest first. */
export function foundGoods({ st }: Game, found: Pairs): { base_id: number; num: number }[] {
  const rarity = (item: number): number => st.GetItemData(item)?.rare ?? 0;
  return merged(found)
    .map(([base_id, num]) => ({ base_id, num }))
    .sort((a, b) => rarity(b.base_id) - rarity(a.base_id));
}
