import type { WebSocket } from 'ws';
import { type MessageType, type Payload, type Replies, vorlane_pt } from '#messages';
import { type Frame, readFrame, writeFrame } from '#src/Torv/TorvCore/Net/frame';
import { ErrorCode, Refusal } from './ErrorCode';
import type { PushId } from './Feature';
import type { Game, Pass } from './Game';
import type { PlayerRecord } from './PlayerRecord';

const types: Readonly<Record<string, MessageType>> = vorlane_pt;

/** Bytes that may wait for a client that does not read them. */
const maxBacklog = 16_000_000;

/** Somebody's connection: answers its requests one after the other. */
export class Client {
  /** Set by the game login. */
  role_id: number | undefined;
  private token = '';
  private pass: Pass | undefined;

  constructor(
    readonly game: Game,
    private readonly socket: WebSocket,
  ) {}

  /** The record of the player who asks. Changes last unless the request is refused. */
  get player(): PlayerRecord {
    const player = this.role_id === undefined ? undefined : this.game.players.edit(this.role_id);
    if (!player) throw new Refusal(ErrorCode.NOT_LOGGED_IN);
    return player;
  }

  /**
   * Checks a login token. It opens one socket and stays good there, since the login is repeated after the
   * creation of a player.
   */
  enter(account_id: number, token: string): Pass {
    const pass = token === this.token ? this.pass : this.game.redeem(token);
    if (!pass || pass.account_id !== account_id) throw new Refusal(ErrorCode.NOT_LOGGED_IN);
    this.token = token;
    this.pass = pass;
    return pass;
  }

  /** Goes on as this player; another connection of the same player ends. */
  play({ role_id }: PlayerRecord): void {
    const other = this.game.clientOf(role_id);
    if (other && other !== this) {
      other.push(10010004, {});
      other.close();
      this.game.afterwards(() => {
        other.role_id = undefined;
      });
    }
    this.role_id = role_id;
  }

  /** Goes out before the reply, and only if the request succeeds. */
  push<Id extends PushId>(id: Id, body: Payload<Replies[Id]>): void {
    const frame = encode({ id, reqId: 0 }, body);
    this.game.afterwards(() => this.send(frame));
  }

  /** Ends the connection once the reply is out. */
  close(): void {
    this.game.afterwards(() => setImmediate(() => this.socket.close()));
  }

  /** A message that is no request ends the connection, since nothing can answer it. */
  receive(message: Uint8Array, isBinary: boolean): void {
    const frame = isBinary ? readFrame(message) : undefined;
    const type = frame && types[`Cs_${frame.id}`];
    if (!type) {
      this.socket.close(1008, 'not a request');
      return;
    }
    const reply = this.answer(frame, type);
    if (frame.reqId !== 0) this.send(reply);
  }

  private answer(frame: Frame, type: MessageType): Uint8Array | undefined {
    const { role_id } = this;
    try {
      return this.game.change(() => {
        const reply = this.game.handle(frame.id, decode(type, frame.body), this);
        return encode(frame, { res: { result: 1 }, ...reply });
      });
    } catch (error) {
      this.role_id = role_id;
      if (!(error instanceof Refusal)) console.error(`Request ${frame.id}:`, error);
      const code = error instanceof Refusal ? error.code : ErrorCode.SERVER_FAULT;
      return encode(frame, refusal(frame.id, code));
    }
  }

  private send(bytes: Uint8Array | undefined): void {
    if (bytes) this.socket.send(bytes);
    if (this.socket.bufferedAmount > maxBacklog) this.socket.terminate();
  }
}

function decode(type: MessageType, body: Uint8Array): object {
  try {
    const request = type.decode(body);
    if (type.verify(request) === null) return request;
  } catch {
    // refused below
  }
  throw new Refusal(ErrorCode.BAD_REQUEST);
}

/** A reply whose type has no header can only say nothing. */
function refusal(id: number, code: ErrorCode): object {
  const reply = { res: { result: code } };
  return types[`Sc_${id}`]?.verify(reply) ? {} : reply;
}

/** Undefined for the few requests that have no reply. */
function encode({ id, reqId }: Pick<Frame, 'id' | 'reqId'>, message: object): Uint8Array | undefined {
  const type = types[`Sc_${id}`];
  if (!type) return undefined;
  const fault = type.verify(message);
  if (fault) throw new Error(`Sc_${id}: ${fault}`);
  return writeFrame({ id, reqId, body: type.encode(message).finish() });
}
