import { expect, it, vi } from 'vitest';
import { startGame } from '../../../test/testGame';
import { readTables } from '../../common/tables';
import { mapsOf } from '../../features/city/Maps';

it('people walk from one to the next in the city, step by step', () => {
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'], now: new Date(2026, 5, 10, 20, 30) });
  const client = startGame({ nickname: '新兵', heroes: [{ id: 1, hero_id: 2 }] }, { st: readTables() });
  const { game } = client;
  client.ask(10130001, { map_id: 401001 });
  const places = () =>
    new Map(
      [...game.clients].flatMap((one) => {
        const place = mapsOf(game).placeOf(one);
        return place ? [[place, { ...place.walker.at }] as const] : [];
      }),
    );

  let steps = 0;
  const jumps: object[] = [];
  for (let tenth = 0; tenth < 4000; tenth++) {
    const before = places();
    vi.advanceTimersByTime(100);
    for (const [place, { x, y }] of places()) {
      const from = before.get(place);
      if (!from || (from.x === x && from.y === y)) continue;
      steps++;
      if (Math.max(Math.abs(from.x - x), Math.abs(from.y - y)) > 1) jumps.push({ from, to: { x, y } });
    }
    if (tenth % 10 === 0) game.beat();
  }
  expect(steps).toBeGreaterThan(100);
  expect(jumps).toEqual([]);
});
