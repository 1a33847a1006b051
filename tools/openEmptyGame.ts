import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { features as allFeatures } from '../server/features';
import { Client } from '../server/game/Client';
import type { Feature } from '../server/game/Feature';
import { Game } from '../server/game/Game';
import { Store } from '../server/game/Store';

interface EmptyGame {
  readonly game: Game;
  /** Takes its records away too. */
  close(): Promise<void>;
}

/** A game server without a socket, on which nobody has played yet. */
export function openEmptyGame(st: Lookups, features: readonly Feature[] = allFeatures): EmptyGame {
  const folder = mkdtempSync(join(tmpdir(), 'vorlane-'));
  const store = new Store(folder);
  return {
    game: new Game(store, st, features, { allowsOrders: false, testPayments: true }),
    async close() {
      await store.close();
      rmSync(folder, { recursive: true });
    },
  };
}

/** Somebody who plays without a line, and hears nothing. */
export class SilentClient extends Client {
  override push(): void {}
  override close(): void {}
}
