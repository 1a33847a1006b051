import { image, namedPiece, popupView, suitStep } from '../../kit';

/** A piece as it is and as the next step makes it. */
export default popupView({ ref: 'popWin', title: '提 示', width: 610, height: 700, close: 'btn_close' }, [
  namedPiece('box_part1', '当前装备', { left: 44, top: 100 }),
  image('', 'uiRes/common2/ty_btn_arrow_01.png', { centerX: 0, top: 172, width: 24, height: 36 }),
  namedPiece('box_part2', '目标装备', { right: 44, top: 100 }),
  ...suitStep('升 阶'),
]);
