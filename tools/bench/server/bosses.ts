import { readTables } from '../../../server/common/tables';
import jungle from '../../../server/features/jungle';
import neutral from '../../../server/features/neutral';
import worldBoss from '../../../server/features/worldBoss';
import type { Feature } from '../../../server/game/Feature';
import { openEmptyGame, SilentClient } from '../../openEmptyGame';
import type { Bench } from '../Bench';

const seconds = 50;

/** Somebody who may go anywhere. */
class Fighter extends SilentClient {
  override mayUse(): boolean {
    return true;
  }
}

/** A request that lets somebody fight. */
type Entry = readonly [id: number, request: object];

/** What a second of the shared bosses costs the server, with many who fight them. */
export async function measureBosses(bench: Bench): Promise<void> {
  const { cfg_instanceBossWorld, cfg_instanceBossRadiation } = readTables().table;
  const entries = [
    ...[...cfg_instanceBossWorld.rows.values()].map(({ id }) => [10120005, { ser_num: 1, id }] as const),
    ...[...cfg_instanceBossRadiation.rows.values()].map(({ id }) => [10140005, { fuben_id: id }] as const),
  ];
  await measureSeconds(bench, `${entries.length} bosses`, [worldBoss, jungle], entries, 40);
  await measureSeconds(bench, 'one neutral boss', [neutral], [[10180005, { fuben_id: 224020 }]], 20);
}

async function measureSeconds(
  bench: Bench,
  what: string,
  features: readonly Pick<Feature, 'everySecond'>[],
  entries: readonly Entry[],
  fighters: number,
): Promise<void> {
  const { game, close } = openEmptyGame(readTables());
  const { now } = Date;
  let time = now();
  Date.now = () => time;
  const heroes = [1, 2, 3, 4, 5].map((hero_id) => ({ id: hero_id, hero_id, hero_name: '', grade: 120 }));
  for (let index = 0; index < fighters; index++) {
    const client = new Fighter(game);
    game.clients.add(client);
    const [id, request] = entries[index % entries.length] ?? [0, {}];
    game.change(() => {
      const stay = { jungle: { isInside: true, radiation: 0 } };
      client.play(game.players.add({ account_id: index + 1, server_id: 1, heroes, ...stay }));
    });
    game.change(() => game.handle(id, request, client));
  }
  const times: number[] = [];
  for (let second = 0; second < seconds; second++) {
    time += 1000;
    const start = performance.now();
    game.change(() => {
      for (const feature of features) feature.everySecond?.(game);
    });
    times.push(performance.now() - start);
  }
  Date.now = now;
  const usual = times.sort((a, b) => a - b)[seconds >> 1] ?? Number.NaN;
  bench.print(`a second of ${what}, ${fighters} fighters`, usual.toFixed(2), 'ms, at most 1');
  await close();
}
