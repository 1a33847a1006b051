import { caption, color, emptyNote, itemCell, label, list, listRow, plainButton, popupView } from '../../kit';

const gem = listRow({ width: 600, height: 116 }, [
  itemCell('', { name: 'cell', left: 14, centerY: 0 }),
  label('', '', { name: '_name', left: 124, top: 12, color: color.value }),
  caption('', '', { name: '_pace', right: 190, top: 14 }),
  caption('', '', { name: 'gain', left: 124, top: 46, color: color.gain }),
  caption('', '', { name: 'in_panel', left: 124, bottom: 12, color: color.gold }),
  plainButton('', '', { name: 'btnChoose', right: 14, centerY: 0, width: 150 }),
]);

/** Gems for a talent. */
export default popupView({ title: '镶嵌晶片', width: 660, height: 780 }, [
  list('eqp_list', gem, { left: 30, top: 104, width: 600, height: 640 }),
  emptyNote('nothing', '还没有晶片，挂机能捡到，商店也有卖', { centerY: 20 }),
]);
