import { pickView } from '../../kit';

/** Which drone stands on a rail. */
export default pickView({ title: '装备无人机', button: '装备', empty: '还没有无人机，老铁那里有零件' });
