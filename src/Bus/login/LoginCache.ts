import type { GameServerEntry } from '#src/Torv/TorvCore/Net/AccountApi';
import { ServerStatus } from './ServerStatus';

/** One entry of the server list's groups. */
export interface ServerGroupItem {
  readonly name: string;
  /** From 1; `historyPage` for the servers that the account has played on. */
  readonly page: number;
}

export const historyPage = -1;

/** The game servers as far as they are known, and the one that is selected. */
export class LoginCache {
  private readonly _serverListMap = new Map<number, readonly GameServerEntry[]>();
  private _groupList: readonly ServerGroupItem[] = [];
  private _serverListHist: readonly GameServerEntry[] | undefined;
  private _selected: GameServerEntry | undefined;

  get selected(): GameServerEntry | undefined {
    return this._selected;
  }

  /** Servers that the account has played on, the last one first; absent for a new account. */
  get serverListHist(): readonly GameServerEntry[] | undefined {
    return this._serverListHist;
  }

  get groupList(): readonly ServerGroupItem[] {
    return this._groupList;
  }

  /** Whether a server is selected that can be entered. */
  get isSevOpen(): boolean {
    return this._selected !== undefined && ServerStatus.isOpen(this._selected.status);
  }

  getServerList(page: number): readonly GameServerEntry[] | undefined {
    return this._serverListMap.get(page);
  }

  /** Keeps a page, and takes the new states over into the history. */
  updateServerList(page: number, list: readonly GameServerEntry[]): void {
    const sorted = [...list].sort((a, b) => b.sorting - a.sorting);
    this._serverListMap.set(page, sorted);
    for (const played of this._serverListHist ?? []) {
      const present = sorted.find((server) => server.game_server_id === played.game_server_id);
      if (present) played.status = present.status;
    }
  }

  /** Takes the servers of a login reply. `total` counts all there are, `limit` those of a page. */
  updateHistServerList(
    list: readonly GameServerEntry[],
    total: number,
    limit: number,
    isHistory: boolean,
  ): void {
    this._serverListHist = isHistory ? list : undefined;
    this._selected = list[0];
    const pages = limit > 0 ? Math.ceil(total / limit) : 0;
    const groups = Array.from({ length: pages }, (_, i) => ({
      name: `${i * limit + 1}-${(i + 1) * limit}服`,
      page: i + 1,
    }));
    this._groupList =
      isHistory && list.length > 0 ? [{ name: '最近登录', page: historyPage }, ...groups] : groups;
  }

  updateSelect(server: GameServerEntry): void {
    this._selected = server;
  }
}
