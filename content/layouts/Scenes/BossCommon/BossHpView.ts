import { box, color, image, number, segmentBar, ui, view } from '../../kit';

/** The life of a boss: several bars one over the other, and how many are left. It fits between the buttons. */
export default view([
  box('bossHpBox', { centerX: 0, bottom: 1030, width: 500, height: 92 }, [
    image('', ui.heroFrame, { left: 0, top: 0, width: 92, height: 92 }, [
      image('icon', '', { left: 3, right: 3, top: 3, bottom: 3 }),
    ]),
    number('lab_lv_and_name', '', { left: 108, top: 8, fontSize: 26 }),
    image('', ui.lifeGround, { left: 104, right: 0, top: 48, height: 34 }),
    segmentBar('hpBar', { left: 108, top: 52, width: 388, height: 26 }),
    number('lab_max', '', { right: 8, top: 4, fontSize: 30, color: color.gold }),
  ]),
]);
