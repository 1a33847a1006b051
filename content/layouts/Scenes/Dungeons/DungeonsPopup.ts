import {
  box,
  caption,
  color,
  cover,
  fill,
  floorDial,
  grid,
  heading,
  image,
  label,
  middle,
  popup,
  primaryButton,
  resultWindow,
  rewardCell,
  richText,
  view,
} from '../../kit';

const told = { centerX: 0, style: { fontSize: 26, align: 'center' } } as const;

/** How high one has come, where a climb begins, and the flare that covers the first who falls. */
export default view([
  cover('UImask'),
  box('main_box', { ...fill, hit: 'through' }, [
    box('bg', { ...fill, hit: 'through' }),
    box('panel_victory', { ...fill, hit: 'through', visible: false }, [
      resultWindow('victoryPopWin', { isWon: true, height: 500, submit: ['btn_confirm', '确 认'] }, [
        floorDial('', '_passnum', 'pass_hand', { left: 183, top: 28, scaleX: 1.24, scaleY: 1.24 }),
        richText('_pass', '', { ...told, top: 264, width: 400, height: 30 }),
        richText('_exp', '', { ...told, top: 312, width: 500, height: 30 }),
        grid('list_goods', rewardCell(), {
          width: 574,
          centerX: 0,
          top: 364,
          height: 102,
          repeatY: 1,
          gapX: 16,
        }),
      ]),
    ]),
    box('panel_jump', { ...fill, hit: 'through', visible: false }, [
      popup('', { title: '电梯直达', width: 654, height: 600 }, [
        caption('_maxRecord', '', { right: 32, top: 42, color: color.gold }),
        floorDial('', 'jump_floor', 'jump_hand', { left: 183, top: 104, scaleX: 1.24, scaleY: 1.24 }),
        label('_describe', '', { centerX: 0, top: 340, width: 590, align: 'center', leading: 12 }),
        caption('_notice', '', { centerX: 0, top: 430 }),
        primaryButton('jump_confirm', '确 认', {
          name: 'btn_confirm',
          centerX: 0,
          bottom: 36,
          width: 290,
          height: 84,
        }),
      ]),
    ]),
    box('panel_victoryRay', { ...fill, hit: 'through', visible: false }, [
      popup('', { width: 600, height: 470, close: 'btn_close' }, [
        image('', 'uiRes/dungeons/flare.png', { centerX: 0, top: 24 }),
        heading('_title', '', { centerX: 0, top: 228, fontSize: 34, color: color.gold }),
        label('_notice_ray', '', { name: '_notice', centerX: 0, top: 284 }),
        label('_surplus', '', { centerX: 0, top: 350, fontSize: 26, color: color.value }),
        primaryButton('btn_activate', '', { centerX: 0, bottom: 36, width: 480, height: 84 }, [
          label('', '', {
            name: 'text',
            ...middle,
            fontSize: 24,
            bold: true,
            color: color.onAmber,
          }),
        ]),
      ]),
    ]),
  ]),
]);
