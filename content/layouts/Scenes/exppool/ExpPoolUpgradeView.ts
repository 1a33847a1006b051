import {
  caption,
  color,
  emptyNote,
  heading,
  itemCell,
  list,
  listRow,
  plainButton,
  popupView,
  priceTag,
  primaryButton,
} from '../../kit';

const card = listRow({ width: 610, height: 132 }, [
  itemCell('', { name: 'thing', left: 16, centerY: 0, width: 108, height: 108 }),
  heading('', '', { name: 'name', left: 144, top: 30, fontSize: 26 }),
  caption('', '经验效率', { left: 144, top: 76 }),
  caption('', '', { name: 'gain', left: 238, top: 76, color: color.gain }),
  priceTag({ right: 16, top: 10, width: 190 }),
  plainButton('', '使  用', { name: 'btn_use', right: 16, centerY: 0, width: 190 }),
  primaryButton('', '购  买', { name: 'btn_buy', right: 16, bottom: 12, width: 190 }),
]);

export default popupView({ title: '', width: 674, height: 470 }, [
  list('list_card', card, { left: 32, width: 610, top: 106, bottom: 32 }),
  emptyNote('txt_empty', '没有经验卡'),
]);
