import { tickBox } from '../kit';

/** A box with a tick, for views that place it by code. */
export default tickBox('');
