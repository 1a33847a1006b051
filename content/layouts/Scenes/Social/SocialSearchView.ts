import { emptyNote, input, list, personRow, popupView, primaryButton } from '../../kit';

export default popupView({ title: '好友搜索', width: 690, height: 980 }, [
  input('input_name', '输入玩家名字', { left: 28, top: 104, width: 456, maxLength: 12 }),
  primaryButton('btn_search', '搜 索', { right: 28, top: 104, width: 164 }),
  list('list', personRow({ width: 634 }), { left: 28, top: 200, width: 634, bottom: 28, gapY: 12 }),
  emptyNote('box_none', '没有找到，换个名字试试'),
]);
