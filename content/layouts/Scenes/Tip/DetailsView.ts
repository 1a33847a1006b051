import {
  box,
  caption,
  cover,
  fill,
  grid,
  groupTitle,
  heroCell,
  image,
  itemCell,
  label,
  middle,
  numberInput,
  plainButton,
  prefab,
  primaryButton,
  scrollPanel,
  starRow,
  ui,
  vbox,
  view,
  wayRow,
} from '../../kit';

/** Width of the tip; what it holds has 14 on either side. */
const width = 446;
const inner = 418;

/** What else there is to see: in a box, or beside a gene. */
const thing = prefab({ width: 98, height: 120 }, [
  itemCell('', { name: 'cell', left: 3, top: 0 }),
  starRow({ left: 8, top: 62 }),
  caption('', '', {
    name: 'label',
    left: 0,
    right: 0,
    top: 96,
    fontSize: 19,
    align: 'center',
    overflow: 'ellipsis',
  }),
]);

/** How many: between one and what there is. */
const count = box('comp_count', { width: inner, height: 72, visible: false }, [
  label('', '数量:', { left: 20, centerY: 0 }),
  plainButton('btn_minus', '-', { left: 98, width: 72 }),
  numberInput('numInputBox', { left: 180, width: 140 }),
  plainButton('btn_plus', '+', { left: 330, width: 72 }),
]);

const button = { left: 6, right: 0, top: 4, height: 74, labelStyle: { fontSize: 28 } };

/** What can be done with it; one of the two shows. */
const action = prefab({ width: 176, height: 82 }, [
  primaryButton('', '', { name: 'main', ...button }),
  plainButton('', '', { name: 'plain', ...button }),
]);

/**
 * The one window that tells about a thing: a column that code puts together, what can be done to its right, whom for
 * and where to get it below.
 */
export default view([
  cover('UImask'),
  box('main_box', fill, [
    vbox('tip', { ...middle, gap: 14, visible: false }, [
      box('', {}, [
        image(
          'view_common',
          'uiRes/common2/lab_prop_infobg.png',
          { grid: '28,28,28,28', left: 0, bottom: 0, width, height: 0, hit: 'area' },
          [
            vbox('column', { x: 14, y: 2, gap: 20 }, [
              box('comp_clip', { width: inner, height: 0, visible: false }, [
                scrollPanel('clip_panel', fill, [
                  vbox('clip_body', { width: inner, gap: 20 }, [
                    grid('comp_things', thing, { repeatX: 4, gapX: 8, gapY: 14, visible: false }),
                  ]),
                ]),
                image('clip_shade', ui.panelShade, { left: 0, right: 0, bottom: 0, touchable: false }),
              ]),
              count,
            ]),
          ],
        ),
        grid('list_btn', action, { left: width - 10, bottom: 0, repeatX: 1, gapY: 0, visible: false }),
      ]),
      grid('list_role', heroCell('', { size: 104 }), { repeatX: 5, gapX: 10, visible: false }),
      box('comp_access', { visible: false }, [
        groupTitle('获取途径', { left: 0, top: 0, width: inner }),
        grid('list_access', wayRow(), { top: 46, repeatX: 2, gapX: 10, gapY: 10 }),
      ]),
    ]),
  ]),
]);
