import { box, caption, color, image, label, list, listRow, page, richText, ui } from '../../kit';

/** What a hero has for a time: its sign, what it does, and how long it still lasts. */
const buff = listRow({ width: 702, height: 132 }, [
  image('', ui.pill, { left: 18, top: 18, width: 96, height: 96 }, []),
  image('', 'uiRes/main-view/play_rank.png', { name: 'icon', left: 26, top: 26, width: 80, height: 80 }),
  richText('', '', {
    name: 'name',
    left: 136,
    top: 24,
    style: { fontSize: 28, bold: true, color: color.value },
  }),
  richText('', '', { name: 'desc', left: 136, top: 74, style: { fontSize: 22 } }),
  caption('', '持续时间:', { name: 'timeLab', right: 150, top: 30, visible: false }),
  label('', '', { name: 'time', right: 24, top: 28, color: color.gold }),
]);

/** What one hero has outside fights. */
export default page([
  list('buffList', buff, { left: 24, top: 112, width: 702, bottom: 284, gapY: 12 }),
  box('role_box', { left: 24, right: 24, bottom: 136, height: 124 }),
]);
