import {
  box,
  caption,
  cover,
  fill,
  grid,
  groupTitle,
  image,
  number,
  popup,
  primaryButton,
  richText,
  view,
} from '../../kit';

const thing = box('', { width: 102, height: 102 }, [
  image('', '', { name: 'frame', ...fill }),
  image('', '', { name: 'icon', left: 4, top: 4, width: 94, height: 94 }),
  number('', '', { name: 'num', right: 8, bottom: 5 }),
]);

/** Asks once more before an order goes out. */
export default view([
  cover('UImask'),
  box('main_box', { ...fill, hit: 'through' }, [
    popup('contentBg', { title: '神秘大礼包', close: 'btn_close', width: 654, height: 664 }, [
      image('', 'uiRes/shop/diamond_pile.png', { centerX: 0, top: 78, width: 380, height: 190 }),
      richText('content_desc', '', { left: 32, top: 284, width: 590, style: { align: 'center' } }),
      groupTitle('一起带走', { left: 36, top: 374 }),
      grid('list_item', thing, {
        left: 36,
        top: 424,
        width: 582,
        height: 102,
        repeatY: 1,
        gapX: 18,
        scroll: 'horizontal',
      }),
      caption('', '签个字就行', { left: 36, bottom: 64, fontSize: 22 }),
      primaryButton('btn_ok', '充 值', { right: 36, bottom: 36, width: 290, height: 84 }),
    ]),
  ]),
]);
