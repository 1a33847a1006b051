import { namedPiece, popupView, suitStep } from '../../kit';

/** A piece that is still to be made. */
export default popupView({ ref: 'popWin', title: '升 阶', width: 610, height: 700, close: 'btn_close' }, [
  namedPiece('box_part2', '目标装备', { centerX: 0, top: 100 }),
  ...suitStep('升 级'),
]);
