import type { GameServerEntry } from '#src/Torv/TorvCore/Net/AccountApi';

/** Servers on one page of the list. */
export const pageSize = 10;

const names = '晨曦 铁壁 荒原 烈焰 极光 孤塔 灰烬 长夜 雷鸣 深港 断桥 远征 赤潮 归途'.split(' ');

/** Codes of the servers that are not simply open: 0 closed, 2 busy, 3 very busy, 4 full. */
const states: Readonly<Record<number, number>> = { 3: 2, 5: 3, 6: 0, 8: 4 };

/** Every game server; all are served by this one process, each with players of its own. */
export const gameServers: readonly GameServerEntry[] = names.map((name, index) => ({
  game_server_id: index + 1,
  name: `${index + 1}服 ${name}`,
  status: states[index + 1] ?? 1,
  sorting: names.length - index,
}));

export function isOpen({ status }: GameServerEntry): boolean {
  return status >= 1 && status <= 4;
}

/** `page` counts from 1. */
export function serversOnPage(page: number): GameServerEntry[] {
  return gameServers.slice((page - 1) * pageSize, page * pageSize);
}
