import {
  box,
  closeHint,
  cover,
  grid,
  groupTitle,
  hbox,
  heading,
  image,
  label,
  middle,
  number,
  primaryButton,
  ui,
  view,
} from '../../kit';

const award = box('', { width: 112, height: 138 }, [
  image('', '', { name: 'bg', left: 5, top: 0, width: 102, height: 102 }),
  image('', '', { name: 'icon', left: 8, top: 3, width: 96, height: 96 }, [
    number('', '', { name: 'num', right: 5, bottom: 4 }),
    label('', '', { name: 'name', centerX: 0, top: 104, fontSize: 20 }),
  ]),
]);

/** A regular has reached a new level. */
export default view([
  cover('img_mask', { alpha: 0.84 }),
  box('main_box', { width: 750, height: 1334, hit: 'through' }, [
    box('box_grade', { centerX: 0, y: 406, anchorY: 0.5, width: 480, height: 324, hit: 'through' }, [
      image('', 'uiRes/shop/vip_rays.png', { ...middle, touchable: false }),
      image('', 'uiRes/shop/vip_emblem_2.png', { touchable: false }),
      hbox('', { centerX: 0, top: 96, height: 116, gap: -18 }, [
        image('img_grade', ''),
        image('img_grade1', '', { visible: false }),
      ]),
    ]),
    box('ue_title', { centerX: 0, top: 170, width: 280, height: 80, hit: 'through' }),
    heading('lab_more', '阿满又多留了一盒', { centerX: 0, top: 590 }),
    image('box_award', ui.popup, { centerX: 0, top: 650, width: 654, height: 244 }, [
      groupTitle('这一级的升级礼', { left: 32, top: 24 }),
      grid('list_award', award, {
        left: 32,
        right: 32,
        top: 80,
        height: 138,
        repeatY: 1,
        gapX: 7,
        scroll: 'horizontal',
      }),
    ]),
    primaryButton('btn_check', '看看特权', { centerX: 0, top: 926, width: 290, height: 84 }),
    closeHint('', { bottom: null, top: 1030 }),
  ]),
]);
