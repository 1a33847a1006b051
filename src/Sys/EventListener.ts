import { LEventMgr } from '#src/Torv/TorvEngine/Event/LEventMgr';
import type { Listener } from '#src/Torv/TorvEngine/Event/Listeners';

const bus = new LEventMgr();

/** A second bus, for events of the game rules; it needs no module. */
export class EventListener {
  static registMsg(event: string, owner: object | null, handler: Listener): void {
    bus.on(event, handler, owner);
  }

  static delMsg(event: string, owner: object | null, handler: Listener): void {
    bus.off(event, handler, owner);
  }

  /** The elements of the list become the handler's arguments. */
  static sendMsg(event: string, args: readonly unknown[] = []): void {
    bus.event(event, ...args);
  }
}
