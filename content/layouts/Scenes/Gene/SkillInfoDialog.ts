import {
  closeButton,
  color,
  cover,
  divider,
  heading,
  itemCell,
  label,
  popup,
  scrollText,
  view,
} from '../../kit';

/** A skill: its name, its kind, and what it does. */
export default view([
  cover('closeBg'),
  popup('infoBox', { width: 560, height: 420 }, [
    closeButton('closeBtn', { right: 8, top: 8 }),
    itemCell('itemIcon', { left: 36, top: 44 }),
    heading('nameL', '', { left: 152, top: 52, fontSize: 30 }),
    label('skillTypeL', '', { left: 152, top: 102, color: color.gain }),
    divider({ left: 36, right: 36, top: 174 }),
    scrollText('descBox', { left: 36, right: 36, top: 198, bottom: 36 }),
  ]),
]);
