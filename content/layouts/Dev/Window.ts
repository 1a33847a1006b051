import { caption, heading, image, panel, primaryButton, ui, view } from '../kit';

export default view([
  panel('', { left: 24, right: 24, top: 108, height: 330 }, [
    heading('', '游戏里的页面', { left: 36, top: 28 }),
    image('', ui.divider, { left: 36, right: 36, top: 82, height: 2 }),
    caption('', '标题、货币、标签和返回，都由同一个框架给出', { left: 36, top: 108 }),
    caption('', '页面只画自己的内容', { left: 36, top: 144 }),
    primaryButton('btn_open', '打 开', { right: 36, bottom: 32 }),
  ]),
]);
