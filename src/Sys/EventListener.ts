import { type DataOf, LEventMgr, type ListenerOf } from '#src/Torv/TorvEngine/Event/LEventMgr';

const bus = new LEventMgr();

type Event = keyof RuleEvents;

/** A second bus, for events of the game rules; it needs no module. */
export class EventListener {
  static registMsg<E extends Event>(
    event: E,
    owner: object | null,
    handler: ListenerOf<RuleEvents[E]>,
  ): void {
    bus.on(event, handler, owner);
  }

  static delMsg<E extends Event>(event: E, owner: object | null, handler: ListenerOf<RuleEvents[E]>): void {
    bus.off(event, handler, owner);
  }

  /** The list holds what the event carries. */
  static sendMsg<E extends Event>(
    event: E,
    ...[args]: RuleEvents[E] extends undefined ? [] : [args: DataOf<RuleEvents[E]>]
  ): void {
    bus.event(event, ...(args ?? []));
  }
}

declare global {
  /** What each event on `EventListener` carries, `undefined` for nothing. Who raises an event declares its line. */
  interface RuleEvents {}
}
