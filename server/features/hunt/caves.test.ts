import { expect, it } from 'vitest';
import { diamonds, huntTicket } from '../../../content/tables/kit/goods';
import { startGame } from '../../../test/testGame';
import { orderCampaign } from '../../common/campaigns';
import { lettersOf } from '../../common/letters';
import { owned } from '../../common/purse';
import { readTables } from '../../common/tables';
import { ErrorCode } from '../../game/ErrorCode';

function start() {
  const heroes = [1, 2, 3, 4, 5].map((hero_id) => ({ id: hero_id, hero_id, hero_name: '', grade: 110 }));
  const st = readTables();
  const caves = st.table.cfg_treasurecaves.rows;
  // one whom heroes without gear can beat, and a crowd that nobody can
  Object.assign(caves.get('1') ?? {}, { boss_id: [[600103, 1]] });
  Object.assign(caves.get('2') ?? {}, { boss_id: [[790012, 20]] });
  const client = startGame({ heroes, exper_pool: 0 }, { st });
  const order = (isOpen: boolean) => {
    client.game.change(() => orderCampaign(client.game, 10, isOpen));
    client.game.beat();
    client.game.beat();
  };
  const fight = (instance_id: number) => {
    client.ask(10500006, { instance_id });
    return client.ask(10500007, { instance_id })?.war_command?.war_res;
  };
  const tickets = () => owned(client.player, huntTicket);
  order(true);
  return { client, order, fight, tickets };
}

it('pays a cave once, with a ticket for the first of the day, and leads to the next', () => {
  const { client, fight, tickets } = start();
  expect(() => client.ask(10500006, { instance_id: 2 })).toThrow();
  expect(fight(1)).toBe(1);
  const paid = client.ask(10500008, { instance_id: 1 });
  expect(paid).toMatchObject({ instance_id: 2 });
  const owns = owned(client.player, diamonds);
  expect(client.ask(10500008, { instance_id: 1 })).toEqual(paid);
  expect([owned(client.player, diamonds), tickets()]).toEqual([owns, 1]);

  expect(fight(2)).toBe(2);
  expect(() => client.ask(10500008, { instance_id: 2 })).toThrow(`${ErrorCode.NO_VICTORY}`);
  client.game.beat();
  expect(client.heard(10500001)).toMatchObject({ instance_id: 2 });
});

it('lets whoever is in a cave at the end fight on and be paid, and buys the tickets that are left', () => {
  const { client, order, fight, tickets } = start();
  fight(1);
  client.ask(10500008, { instance_id: 1 });
  order(false);
  expect(tickets()).toBe(0);
  expect(lettersOf(client.player)).toMatchObject([{ content: ['1'], goods: { items: [[diamonds, 5]] } }]);
  expect(() => fight(2)).toThrow(`${ErrorCode.CAMPAIGN_OVER}`);

  order(true);
  fight(1);
  order(false);
  expect(client.ask(10500008, { instance_id: 1 })?.total_award?.length).toBeGreaterThan(0);
  // the next hunt begins with the first cave all the same
  order(true);
  client.game.beat();
  expect(client.heard(10500001)).toMatchObject({ instance_id: 1 });
});

it('pays who was cut off in a cave that he can no longer go back to', () => {
  const { client, order, fight } = start();
  fight(1);
  const { features } = client.game;
  const comeBack = () =>
    client.game.change(() => {
      for (const feature of features) feature.arrived?.(client);
    });
  const owns = owned(client.player, diamonds);
  comeBack();
  expect(owned(client.player, diamonds)).toBe(owns);
  order(false);
  comeBack();
  const paid = owned(client.player, diamonds);
  expect(paid).toBeGreaterThan(owns);
  comeBack();
  expect(owned(client.player, diamonds)).toBe(paid);
});
