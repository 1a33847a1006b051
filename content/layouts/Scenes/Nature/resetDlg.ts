import { itemCell, plainButton, popupView, primaryButton, richText } from '../../kit';

/** Asks before a hero forgets what he has learned. */
export default popupView({ title: '重置天赋', width: 610, height: 470 }, [
  richText('desc', '将消耗一个天赋重置书，重置所选角色的所有天赋加点，并返还所有天赋点数', {
    centerX: 0,
    top: 104,
    width: 500,
  }),
  itemCell('wood', { centerX: 0, top: 218 }),
  plainButton('btn_cancel', '取 消', { left: 52, bottom: 40, width: 230 }),
  primaryButton('btn_confirm', '重 置', { right: 52, bottom: 40, width: 230 }),
]);
