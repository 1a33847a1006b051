import {
  box,
  caption,
  cover,
  divider,
  fill,
  heading,
  image,
  label,
  popup,
  scrollPanel,
  ui,
  view,
} from '../../kit';

/** All attributes of a hero in groups; a finger on one shows what it does. */
export default view([
  cover('btn_UImask'),
  popup('wrap_box', { width: 690, height: 1060, close: 'btn_close' }, [
    // he stands behind the window and looks over its edge
    scrollPanel('', { left: 12, top: -92, width: 300, height: 250, scroll: 'none', touchable: false }, [
      image('figure', '', { x: 0, y: 14, width: 300, height: 429 }),
    ]),
    divider({ left: 24, right: 24, top: 157 }),
    heading('r_name', '', { left: 322, top: 30, fontSize: 34 }),
    caption('', '战力', { left: 322, top: 98, fontSize: 22 }),
    label('r_power', '0', { left: 378, top: 84, font: 'power' }),
    scrollPanel('detail_panel', { left: 23, right: 23, top: 170, bottom: 24 }, []),
    image('', ui.panelShade, { left: 4, right: 24, bottom: 22, height: 56, touchable: false }),
    box('tips', { visible: false, touchable: false }, [
      image('', ui.tip, fill),
      label('txt_tips', '', { x: 18, y: 14, width: 350, wordWrap: true, fontSize: 22, leading: 6 }),
    ]),
  ]),
]);
