import { color, grid, groupTitle, heading, image, label, popupView, rewardCell, ui } from '../../kit';

const things = { left: 32, width: 590, height: 102, repeatY: 1, gapX: 16, scroll: 'horizontal' } as const;

/** What a place in the ranking brings. */
const tier = (place: number, name: string, ref: string) =>
  image('', ui.row, { left: 32, top: 112 + place * 104, width: 590, height: 94 }, [
    heading('', name, { left: 20, centerY: 0, width: 130, color: color.gold }),
    label(ref, '', {
      left: 158,
      centerY: 0,
      width: 416,
      wordWrap: true,
      fontSize: 22,
      leading: 6,
      color: color.text,
    }),
  ]);

/** What a boss may leave, and to whom. */
export default popupView({ title: '大奖介绍', width: 654, height: 790, close: 'btn_close' }, [
  tier(0, '伤害第一', 'txt_content0'),
  tier(1, '伤害第二', 'txt_content1'),
  tier(2, '参与奖', 'txt_content2'),
  groupTitle('可能掉落基因', { left: 32, top: 440, width: 300 }),
  grid('list_gene', rewardCell(), { ...things, top: 484 }),
  groupTitle('奖 励', { left: 32, top: 602, width: 300 }),
  grid('list_award', rewardCell(), { ...things, top: 646 }),
]);
