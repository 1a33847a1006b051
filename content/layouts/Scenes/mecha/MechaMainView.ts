import {
  box,
  fill,
  heading,
  image,
  middle,
  page,
  placed,
  primaryButton,
  redDot,
  rulesButton,
} from '../../kit';

/** One of the two pages; `chosen` lies over its ground while it is open. */
const kind = (ref: string, text: string, chosen: string, side: object) => {
  const ground = (name: string, picture: string, visible: boolean) =>
    image(name, `uiRes/common2/${picture}.png`, {
      grid: '14,14,14,14',
      ...fill,
      visible,
    });
  return box(ref, { top: 112, width: 264, height: 72, hit: 'area', ...side }, [
    ground('', 'ty_btn_paging2', true),
    ground(chosen, 'ty_btn_paging', chosen === 'out_select'),
    heading('', text, { ...middle, fontSize: 26 }),
  ]);
};

/** The armour of one hero, and what refines it. */
export default page([
  placed('outerMechaView', 'Scenes/mecha/OuterMechaView.scene', fill),
  kind('box_out', '外显装甲', 'out_select', { left: 24 }),
  kind('box_part', '装甲零件', 'part_select', { left: 300 }),
  rulesButton('rule_tips', { right: 24, top: 112 }),
  primaryButton('btn_purify', '精 炼', { right: 40, bottom: 290, width: 228, height: 80 }, [
    redDot('btn_dot'),
  ]),
  box('heads', { left: 24, right: 24, bottom: 136, height: 124 }),
]);
