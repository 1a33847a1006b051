import { box, caption, color, cover, heading, image, middle, popup, primaryButton, view } from '../../kit';

/** A slot has opened; the only way on leads to it. */
export default view([
  cover('UImask'),
  popup('popView', { width: 560, height: 620, anchorX: 0.5, anchorY: 0.5, title: '新的注射槽' }, [
    box('effect_box', { centerX: 0, top: 110, width: 260, height: 260 }, [
      image('', 'uiRes/gene/ampoule.png', { ...middle, width: 220, height: 220 }),
    ]),
    heading('geneIndexL', '', { centerX: 0, top: 400, fontSize: 32, color: color.amber }),
    caption('', '白芷已经把针管消好毒了。', { centerX: 0, top: 450 }),
    primaryButton('sure_btn', '前往解锁', { centerX: 0, bottom: 36, width: 280, height: 80 }),
  ]),
  box('tips', { centerX: 0, centerY: -380, width: 420, height: 60, visible: false, touchable: false }, [
    heading('', '解锁成功', { ...middle, fontSize: 44, color: color.gain, stroke: 6 }),
  ]),
]);
