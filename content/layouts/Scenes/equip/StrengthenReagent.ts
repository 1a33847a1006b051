import { windowFrame } from '../../../art/windowFrame';
import {
  box,
  choiceCell,
  color,
  fill,
  grid,
  growPage,
  image,
  label,
  progressBar,
  richText,
  rulesButton,
  scrollPanel,
  title,
  ui,
} from '../../kit';

/** Reagents: what is left of each, how many the heroes have taken, and what the next one adds. */
export default growPage({
  strip: [grid('_items', choiceCell(), { left: 0, top: 0, repeatX: 3, gapX: 15 })],
  stage: [
    scrollPanel('', { ...fill, scroll: 'none', touchable: false }, [
      image('', 'uiRes/reagent/infirmary.jpg', { left: 0, bottom: 0, width: 702, height: 1062 }),
    ]),
    image('', windowFrame, fill),
    rulesButton('rule_tips', { right: 16, top: 12 }, ''),
    box('', { left: 0, right: 0, bottom: 0, height: 772, hit: 'through' }, [
      image('', 'hero_pics/medic.png', { x: -52, y: 156, width: 350, height: 500, touchable: false }),
      // the plunger rests on what is left
      box('barrel', { left: 300, top: 336, width: 104, height: 250 }, [
        image('liquid', '', { left: 0, right: 0, bottom: 0 }),
        image('plunger', 'uiRes/reagent/plunger.png', { left: -18 }),
      ]),
      image('', 'uiRes/reagent/syringe.png', { left: 262, top: 302 }),
      image('', ui.pill, { left: 320, top: 430, width: 64, height: 64 }, [
        image('_icon', '', { left: 4, top: 4, width: 56, height: 56 }),
      ]),
      image('', ui.glass, { right: 16, top: 410, width: 244, height: 180 }, [
        title('_reagentName', '', { left: 20, top: 18, fontSize: 28 }),
        label('says', '', { left: 20, top: 72, width: 206, fontSize: 22, leading: 8, wordWrap: true }),
      ]),
      image('', ui.glass, { left: 16, right: 16, bottom: 14, height: 90 }, [
        progressBar('used_bar', 'blue', { left: 28, right: 28, top: 16 }),
        label('used_num', '', { centerX: 0, top: 40, fontSize: 26, color: color.value }),
        richText('_describe', '', { centerX: 0, top: 42, width: 610, style: { align: 'center' } }),
      ]),
    ]),
  ],
  gains: '_attributes',
  button: 'btn_use',
  text: '使 用',
  rows: 1,
});
