import { image, itemCell, label, payButton, popupView, richText, ui } from '../../kit';

const line = { centerX: 0, width: 552, height: 28 } as const;
const centred = { align: 'center', leading: 0 } as const;

/** Cheers for the whole guild before a boss: what one brings, and what all so far have. */
export default popupView({ title: '兵团助威', width: 640, height: 760 }, [
  image('', 'uiRes/bossCommon/rally.jpg', { left: 22, top: 92 }),
  image('', ui.glass, { centerX: 0, top: 366, width: 572, height: 100 }, [
    richText('txt_all', '', { ...line, top: 18, style: { ...centred, fontSize: 24 } }),
    richText('txt_each', '', { ...line, top: 58, style: { ...centred, fontSize: 20 } }),
  ]),
  itemCell('award', { left: 34, top: 488, width: 102, height: 102 }),
  label('note', '', { left: 156, top: 502 }),
  label('txt_times', '', { left: 156, top: 546, fontSize: 22 }),
  payButton('btn_cheer', 'cost', '助 威', { centerX: 0, bottom: 36, width: 400, height: 88 }),
]);
