import {
  box,
  caption,
  closeButton,
  color,
  cover,
  fill,
  grid,
  heading,
  image,
  itemCell,
  label,
  middle,
  partName,
  placed,
  plainButton,
  primaryButton,
  richText,
  vbox,
  view,
} from '../../kit';

const inner = 418;

const window = {
  path: 'Bus/Common/PopUpWindowComp',
  props: { closeBtn: { ref: 'btn_close' }, closeMask: { ref: 'Uimask' } },
};

/** A piece of a suit with its set: what is reached of it, what the next piece brings, and the next level's price. */
export default view([
  cover('Uimask'),
  box('popWin', { ...fill, hit: 'through', scripts: [window] }, [
    box('main_box', { name: 'contentBg', ...middle, width: 632, height: 700, hit: 'through' }, [
      image(
        'box_content',
        'uiRes/common2/lab_prop_infobg.png',
        { grid: '28,28,28,28', left: 0, top: 0, width: 446, height: 700, hit: 'area' },
        [
          vbox('column', { left: 14, top: 2, gap: 16 }, [
            box('', { width: inner, height: 138 }, [
              image('head', '', { left: -12, top: 0, width: 442, height: 138 }),
              image('bg', '', { left: 4, top: 14, width: 110, height: 110 }),
              image('icon', '', { left: 22, top: 32, width: 74, height: 74 }),
              richText('m_name', '', { left: 130, top: 18, width: 240, style: { fontSize: 30, bold: true } }),
              label('lv', '', { left: 130, top: 64 }),
              caption('partName', '', { left: 130, top: 98 }),
              closeButton('btn_close', { right: -8, top: 2 }),
            ]),
            heading('txt_suitname', '', { fontSize: 24, left: 6 }),
            grid('list_armer', partName(132), { width: inner, repeatX: 3, gapX: 11, gapY: 8 }),
            placed('vbox_attr', 'Scenes/equipbuild/ScrollSubPanel.scene', { left: 0 }),
            label('txt_next', '', { left: 6, fontSize: 22, color: color.gold }),
            box('box_cost', { width: inner, height: 104 }, [
              caption('', '升阶需要', { left: 6, centerY: 0, fontSize: 22 }),
              grid('list_cost', itemCell(''), {
                left: 110,
                top: 6,
                width: 308,
                height: 92,
                repeatX: 3,
                gapX: 12,
              }),
            ]),
          ]),
        ],
      ),
      vbox('', { left: 442, bottom: 20, gap: 12 }, [
        primaryButton('btn_upgrade', '前往升阶', { width: 190, height: 78, labelStyle: { fontSize: 28 } }),
        plainButton('btn_split', '拆 解', { width: 190, height: 78, labelStyle: { fontSize: 28 } }),
      ]),
    ]),
  ]),
]);
