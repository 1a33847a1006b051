import type { WebSocket } from 'ws';
import { type Frame, readFrame } from '#src/Torv/TorvCore/Net/frame';
import { RateLimit } from '../RateLimit';
import { Client } from './Client';
import { ErrorCode, Refusal } from './ErrorCode';
import { decode, encode, encodeRefusal, isFight, isRequest } from './encoding';
import type { Message, PushId } from './Feature';
import type { Game } from './Game';

/** Bytes that may wait for a client that does not read them. */
const maxBacklog = 16_000_000;

/** Ten times what a client sends in a second. */
const most = 150;
const requests = new RateLimit<Connection>(most, 1000);
/** A fight costs as much as many other requests, and takes its time to watch. */
const fights = new RateLimit<Connection>(10, 10_000);
/** A login sends everything that a player has; it is repeated once he is created. */
const login = 10010001;
const logins = new RateLimit<Connection>(5, 10_000);

/** A client at a socket: answers its requests one after the other, and others in between. */
export class Connection extends Client {
  /** Takes no further message. */
  private isClosed = false;
  /** Requests whose turn has not come yet. */
  private readonly waiting: Frame[] = [];

  constructor(
    game: Game,
    private readonly socket: WebSocket,
  ) {
    super(game);
  }

  override push<Id extends PushId>(id: Id, message: Message<Id>): void {
    const frame = encode({ id, reqId: 0 }, message);
    this.game.afterwards(() => this.send(frame));
  }

  override close(): void {
    this.game.afterwards(() => {
      this.isClosed = true;
      // the reply goes out first
      setImmediate(() => this.socket.close());
    });
  }

  /** A message that is no request ends the connection, since nothing can answer it. */
  receive(message: Uint8Array, isBinary: boolean): void {
    if (this.isClosed) return;
    const frame = isBinary ? readFrame(message) : undefined;
    if (!frame || !isRequest(frame.id)) {
      this.isClosed = true;
      this.socket.close(1008, 'not a request');
      return;
    }
    if (!this.mayAsk(frame)) this.reply(frame, encodeRefusal(frame, ErrorCode.TOO_MANY_REQUESTS));
    else if (this.waiting.push(frame) === 1) setImmediate(this.answerNext);
  }

  private mayAsk({ id }: Frame): boolean {
    if (!requests.take(this) || this.waiting.length >= most) return false;
    return (!isFight(id) || fights.take(this)) && (id !== login || logins.take(this));
  }

  private readonly answerNext = (): void => {
    const [frame] = this.waiting;
    if (!frame || this.isClosed || !this.game.clients.has(this)) return;
    this.reply(frame, this.answer(frame));
    this.waiting.shift();
    if (this.waiting.length > 0) setImmediate(this.answerNext);
  };

  private reply({ reqId }: Frame, bytes: Uint8Array | undefined): void {
    if (reqId !== 0) this.send(bytes);
  }

  private answer(frame: Frame): Uint8Array | undefined {
    try {
      return this.game.change(() => encode(frame, this.game.handle(frame.id, decode(frame), this)));
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(`Request ${frame.id}:`, error);
      return encodeRefusal(frame, error instanceof Refusal ? error.code : ErrorCode.SERVER_FAULT);
    }
  }

  private send(bytes: Uint8Array | undefined): void {
    if (bytes) this.socket.send(bytes);
    if (this.socket.bufferedAmount > maxBacklog) this.socket.terminate();
  }
}
