import { grid, heroCell, image, view } from '../../kit';

/** The heroes to choose from. The row moves from page to page, and stands above the tabs unless the page says otherwise. */
export default view([
  grid('role_list', heroCell('', {}, [add()]), {
    repeatX: 5,
    repeatY: 1,
    gapX: 20,
    left: 24,
    bottom: 136,
    width: 702,
    height: 124,
  }),
]);

/** In the place of the next hero. */
function add() {
  return image('', 'uiRes/common2/ty_icon_add.png', {
    name: 'add',
    centerX: 0,
    centerY: 0,
    width: 64,
    height: 64,
    visible: false,
  });
}
