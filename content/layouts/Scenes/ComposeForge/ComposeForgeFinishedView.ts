import { madeView } from '../../kit';

/** What the forge has given. */
export default madeView('打造成功');
