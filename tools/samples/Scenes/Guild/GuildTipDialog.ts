import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import guilds from './GuildListView';

/** Somebody founds a guild. */
export default async function sample(): Promise<Node> {
  const view = await show('Scenes/Guild/GuildTipDialog.scene', {
    box_create: true,
    input_name: '长夜车队',
    cost_num: '200',
  });
  return stack(await guilds(), view);
}
