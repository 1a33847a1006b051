import { pickView } from '../../kit';

/** What can be used up for a new piece. */
export default pickView({ title: '选择材料', empty: '背包里没有合适的装备，首领身上会掉' });
