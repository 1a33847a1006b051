import { box, caption, image, label, peoplePage, personRow, ui } from '../../kit';

/** The tag of who is no friend stands over the time of the last line. */
const contact = personRow({}, [
  box('', { name: 'stranger', right: 20, top: 18, width: 84, height: 34, visible: false }, [
    image('', ui.pill, { left: 0, right: 0, top: 0, bottom: 0 }),
    label('', '陌生人', { centerX: 0, centerY: 0, fontSize: 20 }),
  ]),
  caption('', '', { name: 'time', right: 20, bottom: 20 }),
]);

export default peoplePage(contact, { none: '暂无联系人' });
