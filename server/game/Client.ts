import { isOpen } from '../common/opening';
import { ErrorCode, Refusal } from './ErrorCode';
import type { Message, PushId } from './Feature';
import type { Game, Pass } from './Game';
import type { PlayerRecord } from './PlayerRecord';

/** Somebody who plays, through a connection or as one of the server's own people. */
export abstract class Client {
  /** Set once a player is chosen. */
  role_id: number | undefined;
  private token = '';
  private pass: Pass | undefined;

  constructor(readonly game: Game) {}

  /** The record of the player. */
  get player(): PlayerRecord {
    const player = this.role_id === undefined ? undefined : this.game.players.get(this.role_id);
    if (!player) throw new Refusal(ErrorCode.NOT_LOGGED_IN);
    return player;
  }

  /** Whether a function of `cfg_functionopen` is open to the player. */
  mayUse(func_id: number): boolean {
    return isOpen(this, func_id);
  }

  /** Tells the player something, before the reply and only if the change under way ends well. */
  abstract push<Id extends PushId>(id: Id, message: Message<Id>): void;

  /** Ends the play once the change under way is saved. */
  abstract close(): void;

  /**
   * Checks a login token. It is good for one client and stays good there, since the login is repeated after the
   * creation of a player.
   */
  enter(account_id: number, token: string): Pass {
    const pass = token === this.token ? this.pass : this.game.redeem(token);
    if (!pass || pass.account_id !== account_id) throw new Refusal(ErrorCode.NOT_LOGGED_IN);
    this.token = token;
    this.pass = pass;
    return pass;
  }

  /** Goes on as this player; whoever played him until now is told, and ends. */
  play({ role_id }: PlayerRecord): void {
    const { game } = this;
    const other = game.clientOf(role_id);
    if (other === this) return;
    if (other) {
      other.push(10010004, {});
      other.close();
      other.become(undefined);
    }
    this.become(role_id);
  }

  private become(role_id: number | undefined): void {
    const before = this.role_id;
    this.game.ifUndone(() => {
      this.role_id = before;
    });
    this.role_id = role_id;
  }
}
