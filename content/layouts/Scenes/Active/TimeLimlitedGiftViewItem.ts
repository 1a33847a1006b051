import { image, label, middle, prefab, redDot, ui } from '../../kit';

/** Number of a gift's page. */
export default prefab({ width: 41, height: 41 }, [
  image('', ui.pill, { left: 2, right: 2, top: 2, bottom: 2 }),
  label('txt_name', '', { ...middle, fontSize: 22, bold: true }),
  redDot('img_dot', { right: -4, top: -4 }),
]);
