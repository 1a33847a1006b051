import { longestName } from '#src/Const/nameLengths';
import { cover, input, popup, primaryButton, signButton, view } from '../../kit';

export default view([
  cover('black'),
  popup('main_box', { title: '修改名字', width: 610, height: 330 }, [
    input('name_input', `最多${longestName.hero}个字`, { left: 40, right: 128, top: 108 }),
    signButton('change_btn', 'uiRes/createRole/dice.png', { right: 40, top: 106 }),
    primaryButton('name_sure', '确 认', { centerX: 0, bottom: 40 }),
  ]),
]);
