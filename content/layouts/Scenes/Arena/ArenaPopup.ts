import { curtains, duel } from '../../../art/duel';
import {
  box,
  caption,
  color,
  cover,
  fill,
  heading,
  image,
  label,
  middle,
  number,
  popup,
  progressBar,
  resultWindow,
  richText,
  title,
  ui,
  view,
} from '../../kit';

/** Who somebody is, before the colour of his side; he looks to the middle. */
const contestant = (ref: string, x: number, { side, y }: { side: 'left' | 'right'; y: number }) => {
  const isLeft = side === 'left';
  const at = (inset: number) => (isLeft ? { left: inset } : { right: 15 + inset });
  return box(ref, { x, top: 0, bottom: 0, width: 750 }, [
    image('', '', {
      name: 'portrait',
      ...at(isLeft ? 0 : -490),
      centerY: y,
      width: 490,
      height: 700,
      scaleX: isLeft ? 1 : -1,
    }),
    image('', ui.glass, { ...at(24), centerY: y + 356, width: 236, height: 108 }),
    heading('', '', { name: 'name', ...at(48), centerY: y + 332, fontSize: 34 }),
    caption('', '', { name: 'odds', ...at(48), centerY: y + 380, fontSize: 24, color: color.gold }),
  ]);
};

/** The steps around an arena fight: the search, how two players meet, and how it has ended. */
export default view([
  box('panel_matching', { ...fill, visible: false }, [
    cover('maskBg', { alpha: 0.86 }),
    popup('', { centerY: -40, width: 580, height: 780 }, [
      box('box_unknown', fill, [
        image('', duel.img_arena_outline, { centerX: 0, top: 40 }),
        image('img_search', duel.img_search, { x: 262, y: 326 }),
        title('lab_searchFighter', '', { centerX: 0, bottom: 56, fontSize: 30 }),
      ]),
      box('box_found', fill, [
        image('', '', { name: 'portrait', centerX: 0, top: 40, width: 420, height: 600 }),
        title('', '', { name: 'name', centerX: 0, bottom: 80 }),
        caption('', '', { name: 'odds', centerX: 0, bottom: 40, fontSize: 24, color: color.gold }),
      ]),
    ]),
  ]),
  box('panel_vs', { ...fill, hit: 'area', visible: false }, [
    image('mask1', curtains.curtain_own, { x: 0, top: 0, bottom: 0 }),
    box('mask2', { x: 375, top: 0, bottom: 0, width: 375 }, [
      image('', curtains.curtain_foe, { right: 0, top: 0, bottom: 0 }),
    ]),
    contestant('box_self', 0, { side: 'left', y: -310 }),
    contestant('box_fighter', 15, { side: 'right', y: 230 }),
    box('vs_lightning', { ...middle, width: 1, height: 1, scaleX: 3, scaleY: 3.4 }),
    box('vs_explore', { ...middle, width: 1, height: 1, scaleX: 2, scaleY: 2 }),
    image('img_vs', duel.img_vs, { ...middle, anchorX: 0.5, anchorY: 0.5 }),
  ]),
  box('panel_victory', { ...fill, visible: false }, [
    cover(''),
    resultWindow(
      'victoryPopWin',
      { isWon: true, height: 520, submit: ['btn_sure', ''], cancel: ['analyse', ''] },
      [
        richText('_des', '', { left: 52, right: 52, top: 36, style: { align: 'center', fontSize: 26 } }),
        box('box_ranked', { left: 52, right: 52, top: 96, height: 270 }, [
          image('loading_icon', '', { left: 0, top: 0, width: 176, height: 184 }),
          richText('loading_name', '', { left: 204, right: 0, top: 20, style: { fontSize: 32, bold: true } }),
          progressBar('loading_img', 'amber', { left: 204, width: 346, top: 82, height: 20 }),
          number('loading_progress', '', { left: 204, top: 116, fontSize: 26 }),
          number('_award', '', { right: 0, top: 116, fontSize: 26 }),
          image('', ui.row, { left: 0, right: 0, top: 206, height: 64 }, [
            caption('', '赛季名次', { left: 24, centerY: 0 }),
            label('_rank', '', { right: 100, centerY: 0, fontSize: 28, bold: true, color: color.value }),
            image('_arrow', '', { right: 62, centerY: 0, width: 24, height: 24 }),
            label('_change', '', { right: 24, centerY: 0, color: color.value }),
          ]),
        ]),
      ],
    ),
  ]),
]);
