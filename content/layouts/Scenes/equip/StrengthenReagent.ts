import {
  choiceCell,
  grid,
  growPage,
  heading,
  image,
  label,
  panel,
  plainButton,
  progressBar,
  richText,
} from '../../kit';

/** Reagents: what is left of each, how many the heroes have taken, and what the next one adds. */
export default growPage({
  strip: [grid('_items', choiceCell(), { left: 0, top: 0, repeatX: 3, gapX: 15 })],
  stage: [
    panel('', { left: 0, right: 0, top: 0, bottom: 0 }, [
      image('', 'uiRes/Nature/img_talent_05.png', { centerX: 0, top: 130, width: 300, height: 300 }),
      image('_icon', '', { centerX: 0, top: 190, width: 176, height: 176 }),
      heading('_reagentName', '', { left: 32, top: 30 }),
      plainButton('rule_tips', '', { right: 28, top: 20, width: 180 }),
      progressBar('used_bar', 'blue', { centerX: 0, top: 490, width: 480 }),
      label('used_num', '', { centerX: 0, top: 514, fontSize: 26 }),
      richText('_describe', '', { centerX: 0, top: 520, width: 560, style: { align: 'center' } }),
    ]),
  ],
  gains: '_attributes',
  button: 'btn_use',
  text: '使 用',
  rows: 1,
});
