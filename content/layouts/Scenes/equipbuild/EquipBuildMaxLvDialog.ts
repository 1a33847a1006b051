import { color, heading, label, namedPiece, placed, popupView } from '../../kit';

/** A piece that can't get any better, with its set. */
export default popupView({ ref: 'popWin', title: '升 阶', width: 610, height: 880, close: 'btn_close' }, [
  namedPiece('box_part', '当前装备', { centerX: 0, top: 100 }),
  label('', '升阶达到上限', { centerX: 0, top: 312, color: color.loss }),
  heading('txt_suitname', '', { left: 96, top: 364 }),
  placed('vbox', 'Scenes/equipbuild/ScrollSubPanel.scene', { left: 96, top: 414, height: 430 }),
]);
