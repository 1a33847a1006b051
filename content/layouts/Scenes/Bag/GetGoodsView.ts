import { grid, itemCell, view } from '../../kit';

/** What has come into the bag, on its way up from there. */
export default view([
  grid('goods', itemCell('', { width: 80, height: 80 }), {
    centerX: 0,
    bottom: 150,
    repeatY: 1,
    touchable: false,
  }),
]);
