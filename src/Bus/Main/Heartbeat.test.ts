import { expect, it, vi } from 'vitest';
import { realClock } from '#engine';
import { Heartbeat } from './Heartbeat';

// The rest of the engine needs a page.
vi.mock('#engine', () => vi.importActual('../../../engine/time/clocks'));

// Time passes in frames alone, however long the machine takes.
vi.useFakeTimers({ toFake: ['performance'] });

it.each([
  [15, 15_000],
  [undefined, 29_000],
])('with an interval of %s seconds from the server, the heart beats every %i ms', (interval, ms) => {
  const request = vi.fn((_id, _data, onReply) => onReply?.({ data: { interval } }));
  Object.assign(m, { netMgr: { request } });
  const heartbeat = new Heartbeat();
  heartbeat.loop(true);
  heartbeat.start();
  expect(request).toHaveBeenCalledTimes(1);
  realClock.advance(ms - 1);
  expect(request).toHaveBeenCalledTimes(1);
  realClock.advance(1);
  expect(request).toHaveBeenCalledTimes(2);
  heartbeat.stop();
  realClock.advance(60_000);
  expect(request).toHaveBeenCalledTimes(2);
});
