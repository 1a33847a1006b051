import { bossLife } from '../../../art/battle';
import { box, color, hbox, image, number, view } from '../../kit';

const width = 180;

/** What floats over a boss on a map: its life, or when it comes back. */
export default {
  ...view([
    box('hpBox', { x: -width / 2, y: -22, width, height: 18 }, [
      image('hp_bg', bossLife.blood_01, { left: 0, top: 0, width, height: 18 }),
      image('hp_bar', bossLife.blood_02, { left: 2, top: 2, width: width - 4, height: 14 }),
    ]),
    hbox('countDownBox', { x: 0, y: -28, anchorX: 0.5, gap: 4, visible: false }, [
      number('', '复活倒计时:', { color: color.caption }),
      number('countdownLabel', ''),
    ]),
    hbox('nameAndLv', { x: 0, y: -56, anchorX: 0.5, gap: 8 }, [
      number('bossLv', '', { fontSize: 24, color: color.gold }),
      number('bossName', '', { fontSize: 24 }),
    ]),
    number('liveStateLabel', '已击杀', {
      x: 0,
      y: -92,
      anchorX: 0.5,
      fontSize: 28,
      color: color.loss,
      visible: false,
    }),
  ]),
  props: { hit: 'through' },
};
