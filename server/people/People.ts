import { cast } from '../../content/people/cast';
import { characterOf, firstAccount } from '../common/characterOf';
import { takeWanted } from '../common/company';
import { countDay, serverDays } from '../common/serverDays';
import { socialOf } from '../common/social';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import type { Game } from '../game/Game';
import type { PlayerRecord } from '../game/PlayerRecord';
import { grow } from './grow';
import { habits } from './habits';
import { isAwake, isVisitingTime, lastNight } from './isAwake';
import { isNear } from './isNear';
import { Person } from './Person';

/** Seconds for which somebody looks in who is needed. */
const visit = 15 * 60;

/** The people of every game server that somebody has played on: wakes them, lets them act, puts them to bed. */
export class People {
  /** By `role_id`. */
  private readonly awake = new Map<number, Person>();
  /** Until when somebody looks in outside his hours, by `role_id`. */
  private readonly visits = new Map<number, number>();
  /** Who gets up next. */
  private sleepers: PlayerRecord[] = [];
  /** The last one in which somebody looked at the clock. */
  private minute = 0;

  constructor(private readonly game: Game) {}

  beat(): void {
    const visited = this.settle();
    this.dropUnsaved();
    for (const [client, count] of takeWanted(this.game)) this.callFor(client, count);
    const minute = Math.floor(now() / 60);
    if (minute !== this.minute) this.keepHours();
    this.minute = minute;
    // one after the other, as they would
    const next = this.sleepers.shift();
    if (next) this.wake(next);
    const time = now();
    for (const person of this.awake.values()) person.beat(time, visited.has(person.player.server_id));
  }

  /** Lets people live wherever a player has come to; tells on which game servers players are now. */
  private settle(): Set<number> {
    const { game } = this;
    const visited = new Set<number>();
    for (const client of game.playing()) {
      if (client instanceof Person) continue;
      const { server_id } = client.player;
      visited.add(server_id);
      if (!countDay(game, server_id)) continue;
      for (const [index, character] of cast.entries()) {
        const { name: nickname } = character;
        const account_id = firstAccount + index;
        // who is awake has never been away
        const last_seen = isAwake(character) ? 0 : lastNight(character);
        const person = game.players.add({
          account_id,
          server_id,
          nickname,
          last_seen,
        });
        grow(game, person, character, 0);
      }
      this.minute = 0;
    }
    return visited;
  }

  /** Whose login couldn't be saved gets up anew. */
  private dropUnsaved(): void {
    for (const [role_id, person] of this.awake) {
      if (person.role_id !== undefined) continue;
      this.awake.delete(role_id);
      this.game.leave(person);
    }
  }

  /** Puts to bed whose time is over, and has those get up whose time has come. */
  private keepHours(): void {
    const { awake, game, visits } = this;
    const isUp = (player: PlayerRecord): boolean => {
      const character = characterOf(player);
      return character !== undefined && (isAwake(character) || (visits.get(player.role_id) ?? 0) > now());
    };
    for (const [role_id, person] of awake) {
      if (isUp(person.player) || !person.mayRest) continue;
      awake.delete(role_id);
      person.close();
    }
    this.sleepers = [...serverDays(game)]
      .flatMap(({ server_id }) => game.players.ofServer(server_id))
      .filter((player) => !awake.has(player.role_id) && isUp(player));
  }

  /** Has people near a player's level look in until there are so many; his friends come first. */
  private callFor({ player }: Client, count: number): void {
    if (!isVisitingTime()) return;
    const { awake, game, visits } = this;
    const { friends } = socialOf(player);
    const fitting = game.players
      .ofServer(player.server_id)
      .filter((one) => characterOf(one) && isNear(one, player));
    const asleep = fitting.filter(({ role_id }) => !awake.has(role_id));
    const missing = Math.max(0, count - (fitting.length - asleep.length));
    const isFriend = ({ role_id }: PlayerRecord): number => Number(friends.includes(role_id));
    const called = asleep.sort((a, b) => isFriend(b) - isFriend(a)).slice(0, missing);
    for (const { role_id } of called) visits.set(role_id, now() + visit);
    this.sleepers.push(...called);
  }

  private wake(player: PlayerRecord): void {
    const { awake, game } = this;
    const { account_id, server_id, role_id } = player;
    const character = characterOf(player);
    if (!character || awake.has(role_id)) return;
    const { days = 1 } = serverDays(game).get(server_id) ?? {};
    grow(game, player, character, days - 1);
    const person = new Person(game, character, habits);
    game.clients.add(person);
    person.ask(10010001, { account_id, token: game.admit(account_id, server_id) });
    person.ask(10010003, {});
    awake.set(role_id, person);
  }
}
