import { comboBox } from '../kit';

/** A choice from a list. */
export default comboBox('');
