import type { MessageType, Payload, Replies, Requests } from '#messages';
import type { AccountApi, AccountRoute } from './AccountApi';

/** Protocol ids that the client sends, and those that it receives. */
export type SentId = keyof Requests;
export type HeardId = keyof Replies;

/** Where a request goes: a protocol id to the game server, a path to the account API. */
export type Route = SentId | `${SentId}` | AccountRoute;

/** What can be listened to. */
export type PushRoute = HeardId | `${HeardId}`;

type IdOf<R> = R extends `${infer Id extends number}` ? Id : R;

/** What is sent on a route. */
export type RequestOf<R extends Route> = R extends AccountRoute
  ? AccountApi[R]['request']
  : IdOf<R> extends SentId
    ? Payload<Requests[IdOf<R>]>
    : never;

/** What comes back on a route; the account API may answer nothing. */
export type ReplyOf<R extends Route> = R extends AccountRoute
  ? AccountApi[R]['reply'] | undefined
  : ReceivedOn<R>;

/** What the game server sends on a route. */
export type ReceivedOn<R> = IdOf<R> extends HeardId ? Replies[IdOf<R>] : never;

/** The message types of one protocol id. */
export interface RouteEntry {
  readonly id: number;
  /** Absent for ids that only arrive. */
  readonly encoder?: MessageType;
  /** Absent for ids that are only sent. */
  readonly decoder?: MessageType;
}

/** A received frame of the game socket. */
export interface NetFrame<Data = object> {
  /** The protocol id in decimal. */
  route: string;
  /** 0 marks a push. */
  reqId: number;
  data: Data;
}

/** What a request's callback receives first. */
export interface NetReply<Data = unknown> {
  route: string;
  data: Data;
}

/** `error` is the account API's text for the player, `event` its transport's event. */
export type ReplyCallback<Data = unknown> = (reply: NetReply<Data>, error?: string, event?: Event) => void;

/** One request on its way. */
export interface ReqInfo {
  /** Numbers the records, not the frames on the wire. */
  readonly reqId: number;
  readonly route: string;
  readonly data: object;
  readonly isHttp: boolean;
  readonly cb: ReplyCallback | undefined;
  /** Account errors go to the callback only. */
  readonly notShowErr: boolean;
}
