import { box, color, image, input, label, plainButton, primaryButton, signButton, ui, view } from '../../kit';

/** The chosen one gets a name. */
export default view([
  image('', ui.title, { left: 0, top: 84, width: 420, height: 148, touchable: false }, [
    image('role_type', '', { left: 36, centerY: 0, width: 72, height: 72 }),
    image('role_title', '', { left: 124, top: 12 }),
    label('role_name', '', { left: 128, bottom: 14, color: color.gold }),
  ]),
  image('', ui.panel, { left: 24, right: 24, bottom: 48, height: 268 }, [
    image('', ui.title, { left: 24, top: -30, width: 200, height: 56 }, [
      label('', '你的名字', { left: 28, centerY: 0, color: color.gold, fontSize: 28 }),
    ]),
    box('', { left: 32, right: 32, top: 50, height: 76 }, [
      input('name_input', '请输入您的昵称', { left: 0, right: 88, top: 2, maxLength: 8 }),
      signButton('btn_random', 'uiRes/createRole/dice.png', { right: 0, top: 0 }),
    ]),
    plainButton('btn_back', '返回', { left: 32, bottom: 28, width: 216, height: 84 }),
    primaryButton('btn_sure', '进入游戏', { right: 32, bottom: 28, width: 400, height: 84 }),
  ]),
]);
