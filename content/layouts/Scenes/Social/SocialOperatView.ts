import { box, fill, grid, image, plainButton, prefab, primaryButton, ui, view } from '../../kit';

const size = { width: 220, height: 72, labelStyle: { fontSize: 26 } };

/** One of the two shows. */
const choice = prefab({ width: size.width, height: size.height }, [
  primaryButton('', '', { name: 'main', ...size }),
  plainButton('', '', { name: 'plain', ...size }),
]);

/** What one can do with the thing under the finger; code sets its height and puts it there. */
export default view([
  box('social_operat', { ...fill, hit: 'area' }),
  image('vbox_bg', ui.popup, { width: size.width + 28, hit: 'area' }, [
    grid('vbox', choice, { left: 14, top: 14, repeatX: 1, gapY: 10 }),
  ]),
]);
