import { box, heroCell, list, prefab } from '../../kit';

/** The heroes to choose from, above the tabs of every page that works on one of them. */
export default prefab({ width: 702, height: 124 }, [
  list('role_list', heroCell('', { parts: { skin: 'img', lv: '_lv' } }), {
    scroll: 'none',
    repeatX: 5,
    repeatY: 1,
    gapX: 20,
    gapY: 0,
    width: 702,
    height: 124,
  }),
  box('', {}),
]);
