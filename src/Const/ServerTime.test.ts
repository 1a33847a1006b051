import { expect, it, vi } from 'vitest';
import { realClock } from '#engine';
import { ServerTime } from './ServerTime';

// The rest of the engine needs a page.
vi.mock('#engine', () => vi.importActual('../../engine/time/clocks'));

it('asks for the time once at the start and every ten minutes, and beats each second', () => {
  const request = vi.fn((_id, _payload, onReply) => onReply({ data: { time: 1_700_000_000 } }));
  Object.assign(m, { netMgr: { request } });
  const beat = vi.fn();
  ServerTime.on(beat);
  ServerTime.init();
  ServerTime.init();
  expect(request).toHaveBeenCalledTimes(1);
  expect(Math.abs(ServerTime.serverTime - 1_700_000_000_000)).toBeLessThan(1000);
  for (let second = 0; second < 610; second++) realClock.advance(1000);
  expect(request).toHaveBeenCalledTimes(2);
  ServerTime.off(beat);
  const { length } = beat.mock.calls;
  expect(length).toBeGreaterThanOrEqual(600);
  realClock.advance(1000);
  expect(beat).toHaveBeenCalledTimes(length);
});
