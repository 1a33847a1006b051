import { gaugeMiddle, grades, lamps } from '../../../art/armoury';
import {
  box,
  caption,
  clip,
  color,
  fill,
  grid,
  groupTitle,
  heading,
  image,
  itemCell,
  label,
  list,
  modelBox,
  panel,
  redDot,
  richText,
  ui,
  view,
} from '../../kit';

const [x, y] = gaugeMiddle;

/** An attribute with what it has gained, and what the next refining can add. */
const attribute = box('', { width: 646, height: 36 }, [
  label('', '', { name: 'attr', left: 0, centerY: 0, color: color.value }),
  richText('', '', { name: 'range', right: 0, top: 6, width: 300, style: { fontSize: 22, align: 'right' } }),
]);

const skill = box('', { width: 500, height: 34 }, [
  richText('', '', { name: 'skill', left: 0, right: 0, top: 2, style: { fontSize: 22 } }),
]);

/** Ground and picture of a way to new armour; the text leads there. */
const way = (ref: string, text: string, picture: string, left: number) =>
  box(ref, { left, bottom: 410, width: 319, height: 84, hit: 'area' }, [
    image('', ui.row, fill),
    image('', picture, { left: 18, centerY: 0, width: 48, height: 48 }),
    richText('', '', { name: text, left: 86, top: 28, width: 200, height: 40, style: { fontSize: 22 } }),
    image('', 'uiRes/common2/ty_btn_arrow_01.png', { right: 20, centerY: 0, width: 18, height: 28 }),
  ]);

const whole = { ...fill, hit: 'through' } as const;

/** The stage keeps to the middle between the strip and the panels; places count from the picture's upper edge. */
const onStage = (left: number, top: number, width: number, height: number) => ({
  centerX: left + width / 2 - 375,
  centerY: top + height / 2 - 280 - 205,
  width,
  height,
});

const ground = { left: 24, right: 24, bottom: 392, height: 226 };

/** The armour in its gantry: the gauge behind it runs through four colours. */
export default view([
  image('img_bg', 'uiRes/mecha/img_mecha_bg.png', { ...onStage(0, -150, 750, 860), hit: 'through' }),
  image('', ui.panel, { left: 24, right: 24, bottom: 276, height: 108 }),
  box('box_normal', whole, [
    box(
      'lamps',
      { ...onStage(0, 0, 750, 560), hit: 'through' },
      lamps.map(({ picture, ...place }) =>
        image('', picture ?? '', { anchorX: 0.5, anchorY: 0.5, hit: 'through', ...place }),
      ),
    ),
    box('gantry', { ...onStage(x - 230, y - 180, 460, 360), hit: 'through' }, [
      modelBox('model', 'model_texture', { ...fill, hit: 'area' }, { size: 800, y: -142, turn: 196 }),
    ]),
    clip('img_grade', grades, { ...onStage(x - 130, y + 168, 260, 60), hit: 'through' }),
    richText('progress', '', {
      ...onStage(x - 130, y + 183, 260, 40),
      style: { fontSize: 26, bold: true, align: 'center' },
    }),
    panel('', ground, [groupTitle('基础属性 ：', { left: 24, top: 14 })]),
    list('list_desc', attribute, {
      left: 52,
      bottom: 456,
      width: 646,
      height: 108,
      gapY: 0,
      scroll: 'none',
    }),
    caption('lab_skill', '特殊技能 ：', { left: 52, bottom: 425, fontSize: 22 }),
    list('list_skill', skill, { left: 184, bottom: 400, width: 514, height: 50, gapY: 0 }),
    label('maxLv', '已达到最高阶', { right: 52, bottom: 574, color: color.gain, visible: false }),
    caption('', '消耗材料 ：', { left: 48, bottom: 318, fontSize: 22 }),
    grid('list_cost', itemCell('', { hit: 'area' }), {
      left: 166,
      bottom: 284,
      width: 308,
      height: 92,
      repeatY: 1,
      gapX: 14,
      scroll: 'horizontal',
    }),
  ]),
  box('box_null', { ...whole, visible: false }, [
    image('', 'uiRes/mecha/empty.png', { ...onStage(x - 170, y - 120, 340, 240), hit: 'through' }),
    image('add', 'uiRes/common2/ty_icon_add.png', { ...onStage(x - 48, y - 48, 96, 96), hit: 'area' }),
    redDot('red', { ...onStage(x + 36, y - 58, 22, 22), right: null, top: null }),
    panel('', ground, [caption('', '通过以下方式可获得机甲：', { left: 28, top: 88, fontSize: 22 })]),
    label('desc', '', {
      left: 52,
      bottom: 536,
      width: 646,
      height: 64,
      wordWrap: true,
      leading: 8,
      fontSize: 22,
    }),
    way('box_shop', 'shop', 'uiRes/common-tabs-icon/icon_sys_daojushangcheng.png', 48),
    way('box_gather', 'gather', 'uiRes/main-view/icon_sys_chibanghecheng.png', 383),
  ]),
  image('', 'uiRes/mecha/lab_mecha_bg.png', { left: 0, top: 196, width: 290, grid: '16,16,16,16' }),
  heading('lab_name', '', { left: 24, top: 208 }),
]);
