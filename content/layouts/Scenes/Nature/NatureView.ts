import { box, label, page, panel, placed, plainButton } from '../../kit';

/** The talents of one hero: pages above, the tree, his points, and the heroes below. */
export default page([
  placed('repeat', 'Scenes/Nature/repeatView.scene', { left: 24, top: 106 }),
  panel('', { left: 24, right: 24, top: 202, bottom: 276 }, [
    placed('natureSkill', 'Scenes/Nature/NatureSkill.scene', { left: 18, top: 22, bottom: 108 }),
    label('txt_point', '', { left: 32, bottom: 36, fontSize: 26 }),
    plainButton('btnReset', '重置天赋', { right: 32, bottom: 16, width: 210 }),
  ]),
  box('heads', { left: 24, bottom: 136, width: 702, height: 124 }),
]);
