import {
  box,
  color,
  grid,
  heading,
  image,
  label,
  list,
  middle,
  number,
  page,
  panel,
  placed,
  primaryButton,
  progressBar,
  redDot,
  ui,
} from '../../kit';

/** Skills of the chosen machine, side by side on its foot. */
const skills = [1, 2, 3, 4].map((slot, i) =>
  placed(`view_skillItem${slot}`, 'Scenes/SoulEquip/SoulEquipSkillItem.scene', { x: i * 108, bottom: 0 }),
);

/** The chosen machine with the line that it speaks, what it gives, and what it is fed with. */
export default page([
  grid('list_soulEquip', 'Scenes/SoulEquip/SoulEquipItem.scene', {
    left: 24,
    top: 112,
    width: 702,
    height: 84,
    repeatY: 1,
    gapX: 16,
    scroll: 'horizontal',
  }),
  // keeps to the middle between the machines' names and the values
  box('', { left: 24, right: 24, top: 206, bottom: 468 }, [
    box('', { left: 0, right: 0, centerY: 0, height: 652 }, [
      image('img_soulEquip', '', { left: 0, top: 0, width: 702, height: 480 }),
      image('', ui.pill, { centerX: 0, top: 2, width: 250, height: 54 }, [
        heading('txt_soulEquipName', '', middle),
      ]),
      image(
        '',
        'uiRes/SoulEquip/strip.png',
        { centerX: 0, top: 476, width: 654, height: 58, grid: '8,8,8,8' },
        [label('txt_record', '', { ...middle, color: '#3a2a1a', bold: true })],
      ),
      ...skills,
      label('txt_nextSkillInfo', '', {
        right: 4,
        bottom: 6,
        width: 250,
        height: 84,
        align: 'right',
        valign: 'middle',
        wordWrap: true,
        leading: 8,
        fontSize: 22,
        color: color.gold,
      }),
    ]),
  ]),
  panel('', { left: 24, right: 24, bottom: 268, height: 184 }, [
    progressBar('pro_sign', 'blue', { left: 32, right: 32, top: 24, height: 22 }),
    number('txt_progressBar', '', { centerX: 0, top: 20 }),
    list('list_attr', 'Scenes/SoulEquip/SoulEquipAttrItem.scene', {
      left: 32,
      top: 62,
      width: 638,
      height: 108,
      gapY: 0,
      scroll: 'none',
    }),
  ]),
  image('', ui.panel, { left: 24, right: 24, bottom: 152, height: 104 }, [
    grid('list_mat', 'Scenes/SoulEquip/SoulEquipMatItem.scene', {
      left: 16,
      top: 6,
      width: 416,
      height: 92,
      repeatX: 4,
      repeatY: 1,
    }),
    primaryButton('btn_sure', '升 级', { right: 20, centerY: 0, width: 216, height: 80 }, [
      redDot('img_dot'),
    ]),
  ]),
]);
