import {
  caption,
  color,
  emptyNote,
  heading,
  heroCell,
  list,
  listRow,
  plainButton,
  popupView,
  priceTag,
} from '../../kit';

const hero = listRow({ width: 610, height: 132 }, [
  heroCell('', { name: 'head', size: 108, left: 12, centerY: 0 }),
  heading('', '', { name: 'name', left: 138, top: 30, fontSize: 26 }),
  caption('', '', { name: 'gain', left: 138, top: 76, color: color.gain }),
  priceTag({ right: 16, top: 10, width: 190 }),
  plainButton('', '', { name: 'btn', right: 16, bottom: 12, width: 190, labelStyle: { fontSize: 26 } }),
]);

export default popupView({ title: '', width: 674, height: 840 }, [
  list('list_hero', hero, { left: 32, width: 610, top: 106, bottom: 32 }),
  emptyNote('txt_empty', '每个角色都带着宠物'),
]);
