import { box, image, input, label, plainButton, primaryButton, signButton, view } from '../../kit';

/** The chosen one gets a name. */
export default view([
  image('role_type', '', { left: 40, top: 90, width: 64, height: 64 }),
  image('role_title', '', { left: 120, top: 82 }),
  label('role_name', '', { left: 124, top: 168 }),
  box('', { centerX: 0, bottom: 190, width: 480, height: 76 }, [
    input('name_input', '请输入您的昵称', { left: 0, right: 88, top: 2, maxLength: 8 }),
    signButton('btn_random', 'uiRes/createRole/dice.png', { right: 0, top: 0 }),
  ]),
  plainButton('btn_back', '返回', { left: 80, bottom: 70, width: 220, height: 84 }),
  primaryButton('btn_sure', '进入游戏', { right: 80, bottom: 70, width: 320, height: 84 }),
]);
