import { madeView } from '../../kit';

/** What the workbench has given. */
export default madeView('合成成功');
