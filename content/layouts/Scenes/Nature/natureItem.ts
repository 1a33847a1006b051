import { caption, color, image, label, prefab } from '../../kit';

/** A talent in the tree. Its sign stands where the conduits of its cell meet. */
export default prefab({ width: 222, height: 212 }, [
  image('img', 'uiRes/Nature/img_talent_05.png', { centerX: 0, top: 0, hit: 'area' }),
  image('icon', '', { centerX: 0, top: 20, width: 68, height: 68, hit: 'through' }),
  label('_name', '', { centerX: 0, top: 92, color: color.value }),
  caption('_lv', '', { centerX: 0, top: 122, fontSize: 20 }),
  image('add', 'uiRes/common2/ty_icon_add.png', { centerX: 0, top: 32, visible: false }),
  image('lock', 'uiRes/common2/ty_icon_lock.png', { centerX: 0, top: 32, visible: false }),
]);
