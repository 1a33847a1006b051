import {
  caption,
  color,
  cover,
  emptyNote,
  grid,
  groupTitle,
  heading,
  image,
  itemCell,
  number,
  popWindow,
  prefab,
  primaryButton,
  ui,
  view,
} from '../../kit';

const thing = prefab({ width: 102, height: 136 }, [
  itemCell('', { name: 'cell', width: 102, height: 102 }),
  caption('', '', {
    name: 'name',
    left: 0,
    right: 0,
    top: 108,
    align: 'center',
    fontSize: 18,
    overflow: 'ellipsis',
  }),
]);

/** What the squad has brought in while it fought by itself. */
export default view([
  cover('UImask'),
  popWindow('popView', { width: 654, height: 880, title: '挂机结算' }, [
    heading('v_title', '挂机点', { left: 32, top: 100, color: color.gold }),
    caption('', '挂机时长 ：', { right: 170, top: 106 }),
    number('time', '00:00:00', { right: 32, top: 102 }),
    image('', ui.glass, { left: 32, right: 32, top: 156, height: 96 }, [
      caption('', '经 验：', { left: 28, centerY: 0 }),
      number('exp_speed', '0', { left: 112, centerY: 0, fontSize: 34, color: color.value }),
      caption('', '金 币：', { left: 318, centerY: 0 }),
      number('coin_speed', '0', { left: 402, centerY: 0, fontSize: 34, color: color.gold }),
    ]),
    groupTitle('挂机收益', { left: 32, right: 32, top: 284 }),
    grid('goods_list', thing, {
      left: 38,
      top: 340,
      width: 580,
      height: 400,
      repeatX: 5,
      gapX: 16,
      gapY: 14,
      scroll: 'vertical',
    }),
    emptyNote('no_item_tips', '无道具获得', { centerY: null, top: 470 }),
    primaryButton('close2_btn', '确 认', { centerX: 0, bottom: 36, width: 290, height: 84 }),
  ]),
]);
