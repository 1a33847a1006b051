import { box, color, fill, label, title, view } from '../../kit';

/** One candidate's name; code puts it under his feet. */
const name = (ref: string, x: number, y: number) =>
  label(ref, '', {
    x,
    y,
    anchorX: 0.5,
    fontSize: 32,
    bold: true,
    color: color.gold,
    stroke: 4,
    strokeColor: color.ink,
  });

/** Who answers the call? */
export default view([
  title('', '谁来回答？', { centerX: 0, top: 96, fontSize: 44, stroke: 5, strokeColor: color.ink }),
  box('labels', { ...fill, hit: 'through' }, [
    name('name1', 125, 900),
    name('name2', 250, 900),
    name('name3', 375, 900),
    name('name4', 500, 900),
    name('name5', 625, 900),
  ]),
]);
