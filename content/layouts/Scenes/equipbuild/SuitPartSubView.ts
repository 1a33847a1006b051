import { box, caption, fill, image, label, plainButton, prefab, redDot, suitCell } from '../../kit';

/** A piece of the suit: its silhouette until it is made, then its picture in the frame of its step. */
const piece = (name: string, init: string, column: number, row: number) =>
  suitCell(name, { left: column ? 592 : 6, top: 76 + 130 * row }, [
    image('', `uiRes/equipbuild/empty_${init}.png`, {
      name: 'init',
      centerX: 0,
      centerY: -4,
      width: 72,
      height: 72,
    }),
    redDot('', { name: 'dot' }),
  ]);

/** Ground of the pieces that make a set; `lit` lies over it once they are of one step. */
const group = (ref: string, column: number, row: number, rows: number) => {
  const ground = (name: string, picture: string, visible = true) =>
    image('', `uiRes/equipbuild/${picture}.png`, {
      name,
      grid: '22,22,22,22',
      ...fill,
      visible,
    });
  return box(
    ref,
    { left: column ? 584 : -2, top: 68 + 130 * row, width: 120, height: rows * 130 - 4, hit: 'through' },
    [ground('', 'group'), ground('lit', 'group_lit', false)],
  );
};

/** The ten pieces of a suit around the locker in which it hangs. */
export default prefab({ width: 702, height: 850 }, [
  image('', 'uiRes/equipbuild/locker.png', { left: 0, top: 0 }),
  group('set_jewellery', 0, 0, 3),
  group('set_weapons', 0, 3, 2),
  group('set_armour', 1, 0, 5),
  piece('equip_02', 'earrings', 0, 0),
  piece('equip_00', 'necklace', 0, 1),
  piece('equip_01', 'ring', 0, 2),
  piece('equip_next', 'pistol', 0, 3),
  piece('equip_main', 'blade', 0, 4),
  piece('equip_10', 'helmet', 1, 0),
  piece('equip_11', 'vest', 1, 1),
  piece('equip_13', 'gloves', 1, 2),
  piece('equip_12', 'greaves', 1, 3),
  piece('equip_14', 'boots', 1, 4),
  box('box_score', { centerX: 0, top: 758, width: 280, height: 84, visible: false }, [
    caption('', '战力', { centerX: 0, top: 0, fontSize: 22 }),
    label('score', '', { centerX: 0, top: 28, font: 'power' }),
  ]),
  plainButton('box_attr_btn', '套装属性', { right: 0, top: 760, width: 190, height: 80 }),
]);
