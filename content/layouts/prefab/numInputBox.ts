import { numberInput } from '../kit';

/** A number that the player types. */
export default numberInput('');
