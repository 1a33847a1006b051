import {
  box,
  caption,
  closeButton,
  color,
  currencyBar,
  image,
  label,
  node,
  tabCell,
  title,
  ui,
  view,
} from '../../kit';

/** The frame around every page: its name and the money above, the way back and the tabs below. */
export default view([
  image('', ui.titleBar, { left: 0, right: 0, top: 0 }, [
    image('title_box', ui.title, { left: 0, top: 13, width: 148 }, [
      title('view_title_l', '', { left: 30, centerY: -1 }),
    ]),
    currencyBar('currencyList', { class: 'Bus/Common/CurrenCyListRunTime', right: 80 }),
    closeButton('closeBtn', { right: 4, top: 9 }),
  ]),
  box('helpBox', { centerX: 0, top: 104, height: 40 }, [
    image('', 'uiRes/common2/icon_help.png', { left: 0, centerY: 0 }),
    caption('helpDes', '', {
      left: 38,
      centerY: 0,
      color: color.text,
      stroke: 4,
      strokeColor: color.ink,
    }),
  ]),
  image('sub_btn', ui.tabBar, { left: 0, right: 0, bottom: 0 }, [
    node('Button', 'goback', { ...buttonSkin(), left: 10, top: 10, width: 104, height: 100 }, [
      image('', 'uiRes/common2/icon_back.png', { centerX: 0, top: 10, width: 52, height: 52 }),
      label('', '返回', { centerX: 0, bottom: 8, fontSize: 22 }),
    ]),
    {
      ...node('List', 'sub_btnList', {
        scroll: 'horizontal',
        repeatY: 1,
        left: 124,
        top: 10,
        width: 626,
        height: 104,
      }),
      cell: tabCell(102),
    },
  ]),
]);

function buttonSkin() {
  const { skin, grid, states } = ui.button;
  return { skin, grid, states };
}
