import {
  box,
  caption,
  closeButton,
  cover,
  fill,
  grid,
  groupTitle,
  image,
  label,
  popup,
  primaryButton,
  progressBar,
  redDot,
  richText,
  view,
} from '../../kit';

/** A place of the squad with its hero, or how far it is from having one. */
const place = box('', { width: 118, height: 270 }, [
  image('', 'uiRes/login/unlock_ground_0.png', { name: 'bg_0', ...fill }),
  image('', 'uiRes/login/unlock_ground_1.png', { name: 'bg_1', ...fill }),
  image('', '', { name: 'lock', ...fill }),
  image('', '', { name: 'icon', left: 3, right: 3, top: 3, bottom: 3 }),
]);

export default view([
  cover('bg', { name: 'UImask' }),
  popup('main_box', { title: '队员招募', width: 690, height: 760 }, [
    closeButton('btn_close', { right: 8, top: 8 }),
    grid('list_job', place, {
      left: 30,
      top: 106,
      width: 630,
      height: 270,
      repeatX: 5,
      repeatY: 1,
      gapX: 10,
    }),
    groupTitle('规则说明', { left: 40, top: 408, width: 400 }),
    image('img_lockNum', '', { left: 48, top: 456, width: 60, height: 80 }),
    richText('html_contition', '', { left: 132, top: 460, width: 470 }),
    caption('', '通关进度 ：', { left: 40, top: 574, fontSize: 24 }),
    progressBar('pro_cur', 'amber', { left: 168, top: 580, width: 370, height: 18 }),
    label('pro_vaule', '', { left: 556, top: 572 }),
    primaryButton('btn_go', '前往挑战', { centerX: 0, bottom: 40, width: 280, height: 80 }, [
      redDot('img_dot'),
    ]),
  ]),
]);
