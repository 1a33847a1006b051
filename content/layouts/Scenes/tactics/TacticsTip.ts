import {
  caption,
  grid,
  heading,
  heroCell,
  image,
  itemCell,
  label,
  plainButton,
  popupView,
  primaryButton,
} from '../../kit';

/** What a break-through unlocks, for whom, and what it costs. */
export default popupView({ title: '', width: 610, height: 600 }, [
  caption('txt_unlockHead', '', { left: 40, top: 108 }),
  heroCell('head', { left: 40, top: 146 }),
  image('img_skillIcon', '', { left: 52, top: 158, width: 100, height: 100 }),
  heading('txt_name', '', { left: 190, top: 156 }),
  label('html_info', '', { left: 190, top: 204, width: 380, wordWrap: true, leading: 8 }),
  caption('txt_costHead', '', { left: 40, top: 304 }),
  grid('list_item', itemCell(''), { left: 40, top: 342, repeatX: 3, repeatY: 1 }),
  plainButton('btn_no', '', { left: 52, bottom: 40, width: 230 }),
  primaryButton('btn_ok', '', { right: 52, bottom: 40, width: 230 }),
]);
