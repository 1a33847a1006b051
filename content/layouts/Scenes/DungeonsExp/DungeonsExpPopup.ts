import {
  box,
  color,
  cover,
  divider,
  fill,
  hbox,
  heading,
  image,
  label,
  resultWindow,
  ui,
  view,
} from '../../kit';

/** How a night at the wall has ended: the letter, what it brought, and the same again for diamonds. */
export default view([
  cover('UImask'),
  box('main_box', { ...fill, hit: 'through' }, [
    box('panel_victory', { ...fill, hit: 'through' }, [
      resultWindow(
        'victoryPopWin',
        { isWon: true, height: 496, submit: ['btn_again', '再领一次'], cancel: ['btn_giveUp', '狠心放弃'] },
        [
          image('_rating', '', { left: 8, top: 40, width: 300, height: 176 }),
          image('_newRecordImg', 'uiRes/expDungeon/img_new_record.png', { left: 20, top: 16 }),
          label('_pass', '', { left: 312, top: 52, color: color.value }),
          heading('_exp', '', { left: 312, top: 98, fontSize: 29, color: color.gold }),
          label('_history', '', {
            left: 312,
            top: 150,
            width: 310,
            wordWrap: true,
            leading: 6,
            fontSize: 22,
            color: color.gain,
          }),
          divider({ left: 52, right: 52, top: 240 }),
          image('', ui.glass, { left: 52, right: 52, top: 262, height: 82 }, [
            image('', 'uiRes/goods/experience.png', { left: 12, centerY: 0, width: 64, height: 64 }),
            label('_extraExp', '', { left: 88, centerY: 0, fontSize: 26, color: color.value }),
            hbox('', { right: 20, centerY: 0, height: 48, gap: 4 }, [
              image('', 'uiRes/common2/icon_diamond.png', { centerY: 0, width: 46, height: 46 }),
              label('_cost', '', { centerY: 0, fontSize: 28, bold: true }),
            ]),
          ]),
        ],
      ),
    ]),
  ]),
]);
