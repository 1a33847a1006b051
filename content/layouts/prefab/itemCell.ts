import { itemCell } from '../kit';

/** A thing in a grid that code makes: the pages of the bag. */
export default itemCell('');
