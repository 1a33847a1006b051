import { grid, heroCell, nextHero, view } from '../../kit';

/** The heroes to choose from. The row moves from page to page, and stands above the tabs unless the page says otherwise. */
export default view([
  grid('role_list', heroCell('', {}, nextHero()), {
    repeatX: 5,
    repeatY: 1,
    gapX: 20,
    left: 24,
    bottom: 136,
    width: 702,
    height: 124,
  }),
]);
