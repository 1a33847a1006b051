/*
 * Checks the rules for adding, removing and failing that Signal, the event bus, the message
 * functions and Handlers have to keep. Hearers write their name and the value to the shared list
 * of what was seen, so one comparison shows owner, order and number of calls.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { CustomEventType } from '#src/Const/CustomEventType';
import { EventListener } from '#src/Sys/EventListener';
import { LEventMgr } from '#src/Torv/TorvEngine/Event/LEventMgr';
import { Handlers } from './Handlers';
import { Signal } from './Signal';

let seen: string[];

class Hearer {
  constructor(readonly name: string) {}

  hear(value: unknown): void {
    seen.push(`${this.name} ${value}`);
  }
}

const a = new Hearer('a');
const b = new Hearer('b');

beforeEach(() => {
  seen = [];
});

it('calls listeners on their owners, in order, the same pair once', () => {
  const signal = new Signal<number>();
  signal.add(a.hear, a);
  signal.addOnce(b.hear, b);
  // The pair is already known, so value 1 reaches it once and it keeps its place before b.
  signal.add(a.hear, a);
  signal.dispatch(1);
  signal.dispatch(2);
  expect(seen).toEqual(['a 1', 'b 1', 'a 2']);
});

it('lets listeners come, go and fail while it runs', () => {
  const error = vi.spyOn(globalThis, 'reportError').mockImplementation(() => {});
  const bus = new LEventMgr();
  // Changes the bus in the middle of a run: it removes itself and a listener still waiting its
  // turn, adds a new one, then throws.
  const first = () => {
    bus.off('x', first);
    bus.off('x', a.hear);
    bus.on('x', b.hear, b);
    throw new Error('broken');
  };
  bus.on('x', first);
  bus.on('x', a.hear, a);
  bus.on('x', (value: number) => void seen.push(`last ${value}`));
  bus.event('x', 1);
  // a was removed before its turn and b came too late for this run; the error did not keep the
  // last listener from its call.
  expect(seen).toEqual(['last 1']);
  expect(error).toHaveBeenCalledOnce();
  bus.event('x', 2);
  // b was added last, so it hears the second value after the older listener.
  expect(seen).toEqual(['last 1', 'last 2', 'b 2']);
});

it('removes a listener of one owner, of every owner, or all of a name', () => {
  const bus = new LEventMgr();
  const listen = () => {
    bus.on('x', a.hear, a);
    bus.on('x', a.hear, b);
    // Each round starts with an empty list, so only what follows the removal counts.
    seen = [];
  };
  listen();
  bus.off('x', a.hear, a);
  bus.event('x', 1);
  expect(seen).toEqual(['b 1']);
  listen();
  // The listener is registered for both a and b again, and leaving out the owner has to remove
  // both.
  bus.off('x', a.hear);
  bus.event('x', 2);
  expect(seen).toEqual([]);
  listen();
  bus.off('x');
  bus.event('x', 3);
  bus.event('nobody listens');
  expect(seen).toEqual([]);
});

it('spreads the list of a message over the arguments', () => {
  const dot = CustomEventType.SUIT_ELITE_BUTTON_ROD_DOT;
  const handler = vi.fn();
  EventListener.registMsg(dot, a, handler);
  EventListener.sendMsg(dot, [true]);
  EventListener.delMsg(dot, a, handler);
  EventListener.sendMsg(dot, [false]);
  // The handler gets true itself, not the list around it, and nothing after its removal.
  expect(handler.mock.calls).toEqual([[true]]);
});

it('runs callbacks with their bound arguments first', () => {
  // The reset clears the call that an earlier test may have left on the same spy.
  const error = vi
    .spyOn(globalThis, 'reportError')
    .mockReset()
    .mockImplementation(() => {});
  const handlers = Handlers.create();
  const gone = () => seen.push('gone');
  handlers.add(() => {
    throw new Error('broken');
  });
  handlers.add(gone);
  // The bound "x" comes before the value 1 of the run, which gives "x1".
  handlers.add(((bound: string, value: number) => seen.push(bound + value)).bind(null, 'x'));
  handlers.remove(gone);
  handlers.run(1);
  expect(seen).toEqual(['x1']);
  expect(error).toHaveBeenCalledOnce();
});
