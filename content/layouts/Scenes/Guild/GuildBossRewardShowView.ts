import { color, grid, heading, image, itemCell, popupView, ui } from '../../kit';

/** What a guild's place brings each of its members who were there. */
const place = (row: number, name: string, list: string) =>
  image('', ui.row, { left: 32, right: 32, top: 100 + row * 130, height: 120 }, [
    heading('', name, { left: 24, centerY: 0, color: color.gold }),
    grid(list, itemCell('', { width: 92, height: 92 }), {
      left: 210,
      right: 16,
      centerY: 0,
      height: 92,
      repeatY: 1,
      gapX: 12,
      scroll: 'horizontal',
    }),
  ]);

/** What a boss leaves to the best guilds, and to whoever hits him last. */
export default popupView({ title: '全部奖励', width: 654, height: 652 }, [
  place(0, '第一名兵团', 'list_first'),
  place(1, '第二名兵团', 'list_second'),
  place(2, '第三名兵团', 'list_third'),
  place(3, '最后一击', 'list_killer'),
]);
