import { pickView } from '../../kit';

/** What can go into the furnace or under the lens. */
export default pickView({ title: '选择材料', empty: '背包里没有合适的装备，首领身上会掉' });
