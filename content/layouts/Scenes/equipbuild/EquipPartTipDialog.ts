import { grid, itemCell, label, plainButton, popupView, primaryButton } from '../../kit';

/** Asks whether a piece is to be taken apart, and shows what comes back. */
export default popupView({ ref: 'popWin', title: '提示', width: 610, height: 460, close: 'btn_close' }, [
  label('', '拆解成功后, 当前部位会重置为初始状态\n并返还全部升级消耗材料', {
    centerX: 0,
    top: 108,
    width: 530,
    align: 'center',
    leading: 12,
  }),
  grid('list_cost', itemCell(''), { centerX: 0, top: 206, width: 400, height: 92, repeatX: 4, gapX: 10 }),
  plainButton('btn_cancel', '取 消', { left: 44, bottom: 36, width: 240, height: 84 }),
  primaryButton('btn_ok', '确 认', { right: 44, bottom: 36, width: 240, height: 84 }),
]);
