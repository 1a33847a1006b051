/*
 * Shows two panels: bars with buttons to hit and heal, and below them a choice, a tick box, a
 * number and a switch. The switch is built from a plain box with a script on it; its two positions
 * are made by `position`, and `parts` tells the script which elements they are.
 */
import {
  box,
  caption,
  comboBox,
  fill,
  heading,
  image,
  label,
  lifeBar,
  middle,
  numberInput,
  page,
  panel,
  plainButton,
  segmentBar,
  tickBox,
  ui,
} from '../kit';

/**
 * Fills the box around it and takes no touches itself, leaving them to the box that carries the
 * script. The label's ref is derived, so `on` also yields `onLabel`.
 */
const position = (ref: string, text: string, look: typeof ui.price) =>
  image(ref, look, { ...fill, touchable: false }, [label(`${ref}Label`, text, middle)]);

/**
 * Marks a property as pointing to an element by its ref, not as plain text.
 */
const ref = (name: string) => ({ ref: name });
/**
 * These names must match the refs that `position` makes below: renaming `on` there means changing
 * both `on` and `onLabel` here.
 */
const parts = {
  checkOn: ref('on'),
  checkOnLabel: ref('onLabel'),
  checkOff: ref('off'),
  checkOffLabel: ref('offLabel'),
};

/** What the player sets with a finger, and bars that run. */
export default page([
  panel('', { left: 24, right: 24, top: 108, height: 330 }, [
    heading('', '血条', { left: 36, top: 28 }),
    caption('txt_boss', '', { right: 36, top: 34 }),
    segmentBar('bar_boss', { left: 36, top: 88, width: 630, height: 30 }),
    lifeBar('bar_hero', ui.life, { left: 36, top: 142, width: 630, height: 24 }),
    plainButton('btn_hit', '攻 击', { left: 36, bottom: 32 }),
    plainButton('btn_heal', '治 疗', { left: 300, bottom: 32 }),
  ]),
  panel('', { left: 24, right: 24, top: 462, bottom: 142 }, [
    heading('', '选择与输入', { left: 36, top: 28 }),
    caption('txt_said', '', { right: 36, top: 34 }),
    label('', '自动鼓舞', { left: 36, top: 112 }),
    comboBox('combo_percent', { left: 156, top: 92 }),
    label('', '限制战力', { left: 440, top: 112 }),
    tickBox('tick_power', { left: 544, top: 92 }),
    label('', '数量', { left: 36, bottom: 60 }),
    numberInput('num_power', { left: 110, bottom: 40 }),
    box(
      'switch_auto',
      {
        left: 330,
        bottom: 40,
        width: 150,
        height: 72,
        scripts: [{ path: 'Bus/Common/TriggleBoxComp', props: parts }],
      },
      [position('on', '开 启', ui.selectedRow), position('off', '关 闭', ui.price)],
    ),
    image(
      'btn_small',
      ui.price,
      {
        right: 36,
        bottom: 40,
        width: 150,
        height: 72,
        scripts: [{ path: 'Bus/Common/ButtonScaleDown', props: {} }],
      },
      [label('', '按 住', middle)],
    ),
  ]),
]);
