import { Deed, happened } from '../../../server/common/deeds';
import { followGoals, type OpenGoal } from '../../../server/common/goals';
import { readTables } from '../../../server/common/tables';
import { features } from '../../../server/features';
import type { Feature } from '../../../server/game/Feature';
import { openEmptyGame, SilentClient } from '../../openEmptyGame';
import type { Bench } from '../Bench';
import { measureBosses } from './bosses';
import { measurePeople } from './people';

const [kills, goals] = [200, 200];
/** Far enough away that none is reached. */
const needed = 1e9;

/** What a kill costs the server when many goals wait for it, against one that nobody counts; and its people. */
export default async function measureServer(bench: Bench): Promise<void> {
  const st = readTables();
  const opened: (() => Promise<void>)[] = [];
  const open = (more: readonly Feature[]) => {
    const { game, close } = openEmptyGame(st, [...features, ...more]);
    opened.push(close);
    const client = new SilentClient(game);
    game.clients.add(client);
    const heroes = [{ id: 7, hero_id: 1, hero_name: '', grade: 1 }];
    game.change(() => client.play(game.players.add({ account_id: 1, server_id: 1, heroes })));
    game.change(() => {
      for (const feature of game.features) feature.arrived?.(client);
    });
    return (): number => {
      const start = performance.now();
      for (let i = 0; i < kills; i++) game.change(() => happened(client, Deed.kill));
      return (performance.now() - start) / kills;
    };
  };
  const awaited = Array.from(
    { length: goals },
    (_, id): OpenGoal => ({ id, needed: needed + id, deed: Deed.kill, daily: id % 2 === 0, from: id }),
  );
  await bench.compare({
    name: `a kill that ${goals} goals wait for`,
    ours: open([followGoals(() => awaited)]),
    baseline: open([]),
    limit: 3,
  });
  for (const close of opened) await close();
  await measureBosses(bench);
  await measurePeople(bench);
}
