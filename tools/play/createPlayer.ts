import type { Player } from './Player';

/** Has a newcomer answer the call, under the name that he is offered. */
export async function createPlayer(player: Player): Promise<void> {
  // the files of his story come first, and may take as long as all that follows
  await player.page.waitForFunction(() => m.YMain?.isNewPlayer() && !m.preLoad.isShowLoading());
  await player.tap('pick.png');
  await player.tap('btn_sure');
  await player.page.waitForFunction(() => m.YMain?.isLoginEnd);
}
