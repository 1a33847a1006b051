import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import { readTables } from '../server/common/tables';
import { features as allFeatures } from '../server/features';
import { Client } from '../server/game/Client';
import type { Message, PushId } from '../server/game/Feature';
import { Game } from '../server/game/Game';
import type { PlayerData } from '../server/game/Players';
import { Store } from '../server/game/Store';

/** A client without a socket, which notes what it is told. */
export class TestClient extends Client {
  readonly told: { readonly id: PushId; readonly message: object }[] = [];

  override push<Id extends PushId>(id: Id, message: Message<Id>): void {
    // as it is now: records go on changing
    const copy: object = JSON.parse(JSON.stringify(message));
    this.game.afterwards(() => this.told.push({ id, message: copy }));
  }

  override close(): void {}
}

/** Somebody who has just come to an empty server, with the game's own features and tables unless told otherwise. */
export function startGame(data: PlayerData, features = allFeatures, st = readTables()): TestClient {
  const folder = mkdtempSync(join(tmpdir(), 'vorlane-'));
  const store = new Store(folder);
  onTestFinished(async () => {
    await store.close();
    rmSync(folder, { recursive: true });
  });
  const game = new Game(store, st, features, { givesFirstHero: false, allowsOrders: false });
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
