import { General } from '#src/Const/General';
import { checkLine } from '../../common/checkLine';
import { neighbour } from '../../common/neighbour';
import { type Contact, hasBlocked, socialOf } from '../../common/social';
import type { Client } from '../../game/Client';
import { now } from '../../game/clock';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import { kind } from '../../game/kind';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { listOf } from '../../game/startValues';
import { RateLimit } from '../../RateLimit';
import { listContacts } from './lists';

interface Line {
  /** Who speaks. */
  readonly role_id: number;
  /** Seconds since 1970. */
  readonly time: number;
  readonly msg_txt: string;
}

/** What a player has of his talk with another one. Apart from his record, which is saved much more often. */
const talks = kind('talks', { lines: listOf<Line>({ role_id: 0, time: 0, msg_txt: '' }) });
const keyOf = ({ role_id }: PlayerRecord, partner: number): string => `${role_id} ${partner}`;

/** Lines of a talk that are kept. */
const linesKept = 50;

/** The client waits up to 2 seconds between two lines. */
const speeches = new RateLimit<number>(10, 10_000);

/** Opens a talk: all lines, which count as read from now on. */
export function openTalk(client: Client, partner: number) {
  const { game, player } = client;
  neighbour(client, partner);
  const contact = socialOf(player).contacts.find(({ role_id }) => role_id === partner);
  if (contact?.isUnread) {
    contact.isUnread = false;
    tellContacts(game, player);
  }
  return talkOf(game, partner, talks(game).get(keyOf(player, partner))?.lines ?? []);
}

/** Says something to one other player. Whoever has blocked the speaker doesn't hear it, and nobody tells. */
export function speak(client: Client, partner: number, text: string): void {
  const { game, player } = client;
  const other = neighbour(client, partner);
  const msg_txt = checkLine(text);
  if (hasBlocked(player, partner)) throw new Refusal(ErrorCode.IS_BLOCKED);
  if (!speeches.take(player.role_id)) throw new Refusal(ErrorCode.TOO_MANY_REQUESTS);
  const line = { role_id: player.role_id, time: now(), msg_txt };
  hear(game, player, partner, line);
  if (!hasBlocked(other, player.role_id)) hear(game, other, player.role_id, line);
}

/** Drops a contact with all that was said. */
export function dropContact({ game, player }: Client, partner: number): void {
  const social = socialOf(player);
  social.contacts = social.contacts.filter(({ role_id }) => role_id !== partner);
  talks(game).delete(keyOf(player, partner));
}

/** Tells somebody about his contacts, if he plays. */
export function tellContacts(game: Game, player: PlayerRecord): void {
  game.clientOf(player.role_id)?.push(10360013, listContacts(game, player));
}

/** Notes down a line for one of the two, and tells him. */
function hear(game: Game, player: PlayerRecord, partner: number, line: Line): void {
  const key = keyOf(player, partner);
  const { lines } = talks(game).get(key) ?? talks(game).set(key, {});
  lines.push(line);
  if (lines.length > linesKept) lines.shift();
  keepContact(game, player, { role_id: partner, time: line.time, isUnread: line.role_id === partner });
  game.clientOf(player.role_id)?.push(10360014, talkOf(game, partner, [line]));
  tellContacts(game, player);
}

/** Puts a contact first. Whoever has been silent for longest makes room. */
function keepContact(game: Game, player: PlayerRecord, contact: Contact): void {
  const social = socialOf(player);
  const others = social.contacts.filter(({ role_id }) => role_id !== contact.role_id);
  const all = [contact, ...others];
  const room = game.st.generalCfg(General.contacts) ?? 0;
  for (const { role_id } of all.slice(room)) talks(game).delete(keyOf(player, role_id));
  social.contacts = all.slice(0, room);
}

/** Lines as messages carry them: with the present name and class of whoever speaks. */
function talkOf(game: Game, partner: number, lines: readonly Line[]) {
  return {
    role_id: partner,
    role_name: game.players.get(partner)?.nickname ?? '',
    private_chat_txt: lines.map((line) => {
      const { nickname = '', heroes = [] } = game.players.get(line.role_id) ?? {};
      return { ...line, nickname, headicon_id: heroes[0]?.hero_id ?? 0 };
    }),
  };
}
