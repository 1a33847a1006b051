import { afterEach, expect, it, vi } from 'vitest';
import { startGame } from '../../test/testGame';
import { type Campaign, onDays, orderCampaign, takePart } from '../common/campaigns';
import { serverDays } from '../common/serverDays';
import { ErrorCode } from '../game/ErrorCode';
import campaigns from './campaigns';

afterEach(() => void vi.useRealTimers());

const at = (day: number, hour: number) => vi.setSystemTime(new Date(2026, 5, day, hour));

function start(grade = 31) {
  vi.useFakeTimers({ toFake: ['Date'] });
  at(1, 12);
  const told: unknown[] = [];
  const campaign: Campaign = {
    id: 9,
    level: 31,
    runs: onDays([2, 4], [9, 11]),
    greet: () => void told.push('hello'),
    settle: () => void told.push('settled'),
  };
  const client = startGame(
    { heroes: [{ id: 1, hero_id: 1, grade }] },
    {
      features: [campaigns, { campaigns: [campaign] }],
    },
  );
  const { game } = client;
  game.change(() => serverDays(game).set(1, { server_id: 1, since: Date.now() / 1000 }));
  const beat = () => {
    game.beat();
    game.beat();
    const switches = client.told.splice(0).map(({ message }) => message);
    return [...told.splice(0), ...switches.map((message) => Reflect.get(message, 'is_open'))];
  };
  const order = (isOpen: boolean) => game.change(() => orderCampaign(game, 9, isOpen));
  return { client, campaign, beat, order };
}

it('begins and ends by the calendar at five, and is settled once, also for who comes later', () => {
  const { client, campaign, beat } = start();
  expect(beat()).toEqual([]);
  at(2, 4);
  expect(beat()).toEqual([]);
  at(2, 5);
  expect(beat()).toEqual(['hello', 1]);
  at(5, 4);
  expect(beat()).toEqual([]);
  expect(takePart(client, campaign).until).toBe(new Date(2026, 5, 5, 5).getTime() / 1000);
  at(9, 12);
  expect(beat()).toEqual(['settled', 'hello', 1]);
  at(12, 5);
  expect(beat()).toEqual(['settled', 0]);
  expect(() => takePart(client, campaign)).toThrow(`${ErrorCode.CAMPAIGN_OVER}`);
  at(16, 5);
  expect(beat()).toEqual(['hello', 1]);
});

it('opens and closes by order, each time as a run of its own', () => {
  const { beat, order } = start();
  order(true);
  expect(beat()).toEqual(['hello', 1]);
  order(false);
  expect(beat()).toEqual(['settled', 0]);
  order(true);
  expect(beat()).toEqual(['hello', 1]);
  at(9, 12);
  expect(beat()).toEqual(['settled', 'hello', 1]);
});

it('waits until a player has the level for it', () => {
  const { client, beat, order } = start(30);
  order(true);
  expect(beat()).toEqual([]);
  client.game.change(() => Object.assign(client.player.heroes[0] ?? {}, { grade: 31 }));
  expect(beat()).toEqual(['hello', 1]);
});
