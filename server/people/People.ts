import { type Character, cast } from '../../content/people/cast';
import { now } from '../game/clock';
import type { Game } from '../game/Game';
import { kind } from '../game/kind';
import type { PlayerRecord } from '../game/PlayerRecord';
import { grow } from './grow';
import { habits } from './habits';
import { isAwake } from './isAwake';
import { Person } from './Person';

/** A game server on which people live. */
interface Village {
  readonly server_id: number;
  /** When the first player came, in seconds since 1970. */
  readonly since: number;
}

const villages = kind<Village>('villages', { server_id: 0, since: 0 });

/** Accounts of the people, in the order of the cast: between those of seats and those of players. */
const firstAccount = 9001;

/** Tells who of the people a player is. */
export function characterOf({ account_id }: PlayerRecord): Character | undefined {
  return cast[account_id - firstAccount];
}

/** The people of every game server that somebody has played on: wakes them, lets them act, puts them to bed. */
export class People {
  /** By server and account. */
  private readonly awake = new Map<string, Person>();

  constructor(private readonly game: Game) {}

  beat(): void {
    this.settle();
    this.putToBed();
    this.wakeNext();
    for (const person of this.awake.values()) person.beat();
  }

  /** Lets people live wherever a player has come to. */
  private settle(): void {
    const { game } = this;
    for (const { role_id } of game.clients) {
      const player = role_id === undefined ? undefined : game.players.get(role_id);
      if (!player || villages(game).get(player.server_id)) continue;
      const { server_id } = player;
      villages(game).set(server_id, { server_id, since: now() });
      for (const [index, character] of cast.entries()) {
        const { name: nickname, classes } = character;
        const account_id = firstAccount + index;
        const person = game.players.add({ account_id, server_id, nickname, headicon_id: classes[0] });
        grow(game, person, character, 0);
      }
    }
  }

  private putToBed(): void {
    for (const [key, person] of this.awake) {
      if (isAwake(person.character)) continue;
      this.awake.delete(key);
      person.close();
    }
  }

  /** People come one after the other, as they would. */
  private wakeNext(): void {
    for (const [index, character] of cast.entries()) {
      if (!isAwake(character)) continue;
      const account_id = firstAccount + index;
      for (const village of villages(this.game)) {
        const key = `${village.server_id} ${account_id}`;
        if (this.awake.has(key)) continue;
        this.awake.set(key, this.wake(village, character, account_id));
        return;
      }
    }
  }

  private wake({ server_id, since }: Village, character: Character, account_id: number): Person {
    const { game } = this;
    const player = game.players.find({ account_id, server_id });
    if (player) grow(game, player, character, (now() - since) / 86_400);
    const person = new Person(game, character, habits);
    game.clients.add(person);
    person.ask(10010001, { account_id, token: game.admit(account_id, server_id) });
    person.ask(10010003, {});
    return person;
  }
}
