import { box, color, grid, heading, image, label, page, plainButton, ui } from '../../kit';

/** A rail with the drone that stands on it, and below what it is. */
const rail = box('', { width: 224, height: 600 }, [
  image('', '', { name: 'icon', centerX: 0, top: 25, width: 196, height: 196, hit: 'through' }),
  image('', 'uiRes/assassin/berth_shut.png', { name: 'lock', centerX: 0, top: 15, visible: false }),
  image('', ui.panel, { left: 0, right: 0, top: 276, bottom: 0 }),
  image('', 'uiRes/assassin/tab_weapon_04.png', { name: 'titleBg', left: 0, top: 236 }, [
    label('', '', { name: 'title', left: 52, right: 8, centerY: 0, align: 'center', bold: true }),
  ]),
  heading('', '', { name: 'name', centerX: 0, top: 304 }),
  label('', '', {
    name: 'detail',
    left: 20,
    top: 350,
    width: 184,
    height: 134,
    wordWrap: true,
    leading: 10,
    align: 'center',
    fontSize: 22,
    color: color.caption,
  }),
  plainButton('', '', { name: 'btn', left: 14, right: 14, bottom: 16, height: 84 }),
]);

/** The three rails on the gunship's wing: drones leave in their order. */
export default page([
  image('', 'uiRes/assassin/deck.png', { left: 0, bottom: 136, hit: 'through' }),
  grid('slotList', rail, {
    left: 24,
    bottom: 148,
    width: 702,
    height: 600,
    repeatX: 3,
    repeatY: 1,
    gapX: 15,
  }),
]);
