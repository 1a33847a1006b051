import { box, color, label, title, view } from '../../kit';

/** One candidate's name, under his feet. */
const name = (ref: string, x: number, y: number) =>
  label(ref, '', { centerX: x, top: y, fontSize: 30, color: color.gold, stroke: 4, strokeColor: color.ink });

/** Who answers the call? */
export default view([
  title('', '谁来回答？', { centerX: 0, top: 120, fontSize: 44, stroke: 5, strokeColor: color.ink }),
  box('labels', { left: 0, right: 0, top: 0, bottom: 0, hit: 'through' }, [
    name('name1', -250, 900),
    name('name2', -125, 900),
    name('name3', 0, 900),
    name('name4', 125, 900),
    name('name5', 250, 900),
  ]),
]);
