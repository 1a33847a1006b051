import { talents } from '../../../art/talents';
import { box, image, prefab } from '../../kit';

/** Half the thickness of a conduit, and where those of a cell meet: in the middle of its talent. */
const [half, x, y] = [6, 111, 80];
const [width, height] = [222, 212];
/** An arm reaches to where those of the next cell meet. */
const [above, below, beside] = [y - height, y + height, width / 2];

const across = (ref: string, from: number, to: number) =>
  image(ref, talents.line_across, { left: from, top: y - half, width: to - from, visible: ref === '' });
const down = (ref: string, from: number, to: number) =>
  image(ref, talents.line_down, { left: x - half, top: from, height: to - from, visible: ref === '' });

/** An arm to each side; two of them make a bend, or a way straight through. */
const arms = {
  l: (ref = '') => across(ref, -beside, x + half),
  r: (ref = '') => across(ref, x - half, width + beside),
  u: (ref = '') => down(ref, above, y + half),
  d: (ref = '') => down(ref, y - half, below),
};
const bend = (ref: string, one: keyof typeof arms, other: keyof typeof arms) =>
  box(ref, { width, height, visible: false }, [arms[one](), arms[other]()]);

export default prefab({ width, height, hit: 'through' }, [
  arms.u('_u'),
  arms.d('_d'),
  arms.l('_l'),
  arms.r('_r'),
  bend('_lu', 'l', 'u'),
  bend('_ld', 'l', 'd'),
  bend('_ru', 'r', 'u'),
  bend('_rd', 'r', 'd'),
  bend('ctx', 'l', 'r'),
  bend('cty', 'u', 'd'),
]);
