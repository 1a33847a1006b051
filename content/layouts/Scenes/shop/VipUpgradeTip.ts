import {
  caption,
  closeButton,
  color,
  cover,
  divider,
  fill,
  hbox,
  heading,
  image,
  label,
  list,
  number,
  plainButton,
  popup,
  prefab,
  progressBar,
  redDot,
  richText,
  ui,
  view,
} from '../../kit';

const centred = { centerY: 0 } as const;

/** Something that teaches the counter who one is. */
const card = prefab({ width: 638, height: 132 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', '', { name: 'rare', left: 16, ...centred, width: 100, height: 100 }),
  image('', '', { name: 'icon', left: 20, ...centred, width: 92, height: 92 }),
  heading('', '', { name: 'title', left: 136, top: 28, fontSize: 26 }),
  caption('', '已拥有 ：', { left: 136, top: 74 }),
  label('', '', { name: 'hasNum', left: 226, top: 72, fontSize: 22, color: color.value }),
  plainButton('', '', { name: 'btn_action', right: 18, ...centred, width: 176 }, [
    redDot('', { name: 'dot' }),
  ]),
]);

/** A way to more of it: its sign, its name, and a mark that it leads away. */
const way = (ref: string, textRef: string, text: string, icon: string, place: object) =>
  image(ref, ui.row, { bottom: 32, width: 311, height: 92, hit: 'area', ...place }, [
    image('', icon, { left: 18, ...centred, width: 60, height: 60 }),
    label(textRef, text, { left: 94, ...centred, fontSize: 26, color: color.value }),
    image('', 'uiRes/common2/ty_btn_arrow_01.png', { right: 18, ...centred, width: 18, height: 28 }),
  ]);

/** How one becomes a regular: by what lies in the bag, and by what one does. */
export default view([
  cover('maskBg'),
  popup('', { width: 702, height: 820 }, [
    heading('txt_panelTitle', '升级VIP', { left: 32, top: 30, fontSize: 34 }),
    closeButton('btn_close', { right: 8, top: 8 }),
    image('', 'uiRes/shop/vip_emblem.png', { left: 24, top: 92, width: 208, height: 140 }),
    label('lab_grade', '', { left: 78, top: 124, width: 100, align: 'center', font: 'y_power' }),
    progressBar('pro_cur', 'amber', { left: 250, width: 416, top: 124, height: 22 }),
    number('pro_vaule', '', { left: 250, width: 416, top: 121, align: 'center' }),
    richText('title', '', { left: 250, top: 164, width: 430 }),
    list('list_cost', card, { left: 32, top: 252, width: 638, height: 348, gapY: 12 }),
    divider({ left: 32, right: 32, top: 622 }),
    hbox('', { left: 32, top: 640, height: 30 }, [caption('', 'VIP经验获取方式 ：', centred)]),
    way('img_pay', 'txt_pay', '充 值', 'uiRes/main-view/recharge.png', { left: 32 }),
    way('img_sect', 'txt_sect', '兵团宝箱', 'uiRes/main-view/icon_sys_cangku.png', { right: 32 }),
  ]),
]);
