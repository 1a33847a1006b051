import type { Message, PushId } from '../game/Feature';
import type { Person } from './Person';

/** What the server's people do in one feature: the default export of a file in `habits/`. */
export interface Habit {
  /** What somebody makes of a push, at his next beat. */
  readonly hears?: { readonly [Id in PushId]?: (push: Message<Id>, self: Person) => void };
  /** Comes about once a minute while somebody is awake; every ten minutes when no player is on his game server. */
  readonly idles?: (self: Person) => void;
  /** Asked each minute once his time is over: false while something keeps him up, such as a fight with others. */
  readonly mayRest?: (self: Person) => boolean;
}
