import { cover, divider, heading, image, popup, scrollText, ui, view } from '../../kit';

/** A skill: its picture, its name and what it does. */
export default view([
  cover('bg'),
  popup('main_box', { width: 560, height: 320, close: 'btn_close' }, [
    image('', ui.emptyCell, { left: 36, top: 40, width: 100, height: 100 }),
    image('icon', '', { left: 44, top: 48, width: 84, height: 84 }),
    heading('lab_name', '', { left: 160, top: 72, fontSize: 30 }),
    divider({ left: 36, right: 36, top: 166 }),
    scrollText('desc', { left: 36, right: 36, top: 190, bottom: 32 }),
  ]),
]);
