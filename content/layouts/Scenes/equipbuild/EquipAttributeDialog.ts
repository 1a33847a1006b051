import {
  box,
  fill,
  grid,
  hbox,
  heading,
  image,
  label,
  middle,
  node,
  partName,
  placed,
  popupView,
  vbox,
} from '../../kit';

const width = 574;

const tab = (ref: string, text: string) =>
  node('Button', ref, {
    skin: 'uiRes/equipbuild/kind.png',
    grid: '14,14,14,14',
    width: 182,
    height: 72,
    label: text,
    labelStyle: { fontSize: 26, bold: true },
  });

/** A level of which the hero has a piece. */
const level = box('', { width: 64, height: 64, hit: 'area' }, [
  image('', 'uiRes/equipbuild/kind.png', { grid: '14,14,14,14', ...fill }),
  label('', '', { name: 'txt', ...middle }),
]);

/** What the sets of a suit give, level by level. */
export default popupView({ ref: 'popWin', title: '套装属性', width: 650, height: 880, close: 'btn_close' }, [
  hbox('', { left: 38, top: 98, height: 72, gap: 14 }, [
    tab('btn_defen', '防具套装'),
    tab('btn_adorn', '首饰套装'),
    tab('btn_weapon', '武器套装'),
  ]),
  vbox('', { left: 38, top: 190, gap: 16 }, [
    grid('box_btn', level, { width, height: 64, repeatX: 8, gapX: 8 }),
    heading('txt_suitname', ''),
    grid('list_armer', partName(182), { width, repeatX: 3, gapX: 14, gapY: 10 }),
    box('', { width, height: 460 }, [
      placed('vbox_attr', 'Scenes/equipbuild/ScrollSubPanel.scene', {
        left: 0,
        top: 0,
        width,
        height: 440,
      }),
    ]),
  ]),
]);
