import { box, caption, color, groupTitle, label, list, page, panel, plainButton, receiver } from '../../kit';

const attribute = box('', { width: 380, height: 38 }, [
  caption('', '', { name: 'attr_name', left: 0, centerY: 0, fontSize: 22 }),
  label('', '', { name: 'attr_num', right: 0, centerY: 0, color: color.value }),
]);

/** The stones of one hero, and what they give together. */
export default page([
  box('', { left: 0, right: 0, top: 106, bottom: 566 }, [receiver({ centerY: 0 })]),
  panel('', { left: 24, right: 24, bottom: 280, height: 286 }, [
    groupTitle('属性加成', { left: 28, top: 20 }),
    list('list', attribute, { left: 32, top: 66, width: 380, bottom: 18, gapY: 0 }),
    caption('', '评分', { right: 98, top: 28, fontSize: 22 }),
    label('rating', '', { right: 24, top: 58, width: 190, align: 'center', font: 'power' }),
    plainButton('all_reward', '套装加成', { right: 24, bottom: 28, width: 190, height: 80 }),
  ]),
  box('role_parent', { left: 24, right: 24, bottom: 136, height: 124 }),
]);
