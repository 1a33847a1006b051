import type { Player } from './Player';

/** Has a newcomer answer the call, under the name that he is offered. */
export async function createPlayer(player: Player): Promise<void> {
  await player.tap('pick.png');
  await player.tap('btn_sure');
  await player.page.waitForFunction(() => m.YMain?.isLoginEnd);
}
