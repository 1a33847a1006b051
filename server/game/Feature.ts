import type { Payload, Replies, Requests } from '#messages';
import type { Client } from './Client';

export type PushId = keyof Replies;

type WithFreeHeader<Reply> = Reply extends { res: infer Header }
  ? Omit<Reply, 'res'> & { res?: Header }
  : Reply;

/** What a handler answers; without a header it reports success. */
type Answer<Id> = Id extends PushId ? WithFreeHeader<Payload<Replies[Id]>> : undefined;

export type Handlers = {
  readonly [Id in keyof Requests]?: (request: Requests[Id], client: Client) => Answer<Id>;
};

/** One feature of the game server. */
export interface Feature {
  readonly handlers: Handlers;
  /** Pushes what the client must hold before its login is answered. */
  welcome?(client: Client): void;
}
