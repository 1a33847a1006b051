import { cast } from '../../../content/people/cast';
import { firstAccount } from '../../../server/common/characterOf';
import { readTables } from '../../../server/common/tables';
import { habits } from '../../../server/people/habits';
import { Person } from '../../../server/people/Person';
import { openEmptyGame } from '../../openEmptyGame';
import type { Bench } from '../Bench';

const day = 86_400;

/** How long the server works for its people in a day on which none of them sleeps; they rest while nobody plays. */
export async function measurePeople(bench: Bench): Promise<void> {
  bench.print('a day of forty people while nobody plays', await timeDay(false), 'ms, at most 1000');
  bench.print('the same while somebody plays', await timeDay(true), 'ms');
}

/** In ms of one core. */
async function timeDay(isVisited: boolean): Promise<number> {
  const { game, close } = openEmptyGame(readTables());
  const { now } = Date;
  let time = now();
  Date.now = () => time;
  const people = cast.map((character, index) => {
    const account = { account_id: firstAccount + index, server_id: 1 };
    const heroes = [{ id: game.store.newId(), hero_id: character.classes[0] ?? 1, grade: character.level }];
    game.change(() => game.players.add({ ...account, nickname: character.name, heroes }));
    const person = new Person(game, character, habits);
    game.clients.add(person);
    person.ask(10010001, { ...account, token: game.admit(account.account_id, 1) });
    person.ask(10010003, {});
    return person;
  });
  const start = process.cpuUsage();
  for (let second = 0; second < day; second++) {
    time += 1000;
    game.change(() => {
      for (const person of people) person.beat(time / 1000, isVisited);
    });
  }
  const { user, system } = process.cpuUsage(start);
  Date.now = now;
  await close();
  return Math.round((user + system) / 1000);
}
