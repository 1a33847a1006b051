import { onTestFinished } from 'vitest';
import type { Payload, Requests } from '#messages';
import { alloy, diamonds, gold } from '../content/tables/kit/goods';
import { features as allFeatures } from '../server/features';
import { Client } from '../server/game/Client';
import { requestOf } from '../server/game/encoding';
import type { Message, PushId } from '../server/game/Feature';
import type { Game } from '../server/game/Game';
import type { PlayerData } from '../server/game/Players';
import { openEmptyGame } from '../tools/openEmptyGame';
import { smallStore } from './smallStore';

/** A client without a socket, which notes what it is told. */
export class TestClient extends Client {
  readonly told: { readonly id: PushId; readonly message: object }[] = [];

  override push<Id extends PushId>(id: Id, message: Message<Id>): void {
    // as it is now: records go on changing
    const copy: object = JSON.parse(JSON.stringify(message));
    this.game.afterwards(() => this.told.push({ id, message: copy }));
  }

  override close(): void {}

  /** What came last under an id. */
  heard(id: PushId): object | undefined {
    return this.told.findLast((one) => one.id === id)?.message;
  }

  /** Sends a request as a player's client does; a refusal is thrown. */
  ask<Id extends keyof Requests>(id: Id, request?: Payload<Requests[Id]>): Message<Id> | undefined;
  ask(id: number, request?: object): object | undefined;
  ask(id: number, request: object = {}): object | undefined {
    return this.game.change(() => this.game.handle(id, requestOf(id, request), this));
  }
}

/** Things that the small tables have, beside diamonds, gold and alloy. */
export const blade = 401106;
export const gene = 1001;

/** A few things to have, and room for them. */
const smallTables = smallStore({
  cfg_item: { [diamonds]: {}, [gold]: {}, [alloy]: {}, [blade]: {} },
  cfg_itemequip: { [blade]: { base_attribute: [[11011, 12]], high_attribute: [[12019, 100]], high_num: 1 } },
  cfg_gene: { [gene]: {} },
  cfg_instanceplot: { 200001: {} },
  cfg_general: { 1: { value: 200 }, 3: { value: 200 }, 8: { value: 100 } },
});

/** Somebody who has just come to an empty server, with all features and a small part of the tables. */
export function startGame(
  data: PlayerData,
  { features = allFeatures, st = smallTables }: Partial<Pick<Game, 'features' | 'st'>> = {},
): TestClient {
  const { game, close } = openEmptyGame(st, features);
  onTestFinished(close);
  const client = new TestClient(game);
  game.clients.add(client);
  game.change(() => client.play(game.players.add({ account_id: 1, server_id: 1, ...data })));
  game.change(() => {
    for (const feature of features) feature.welcome?.(client);
    for (const feature of features) feature.arrived?.(client);
  });
  client.told.length = 0;
  return client;
}
