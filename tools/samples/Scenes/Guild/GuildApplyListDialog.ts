import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import members from './GuildInfoView';

const applicant = (item_name: string, item_power: string, index: number) => ({
  item_name,
  item_power,
  item_bg: index % 2 === 0,
});

export default async function sample(): Promise<Node> {
  const window = await show('Scenes/Guild/GuildApplyListDialog.scene', {
    list_apply: [
      applicant('断桥阿九', '9.2万', 0),
      applicant('半罐豆子', '8.7万', 1),
      applicant('听雨', '8.1万', 2),
      applicant('迟到的人', '7.9万', 3),
    ],
  });
  return stack(await members(), window);
}
