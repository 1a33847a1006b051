import type { Node } from '#engine';
import deck, { shut } from './AssassinEquipView';

/** The third rail opens later. */
export default (): Promise<Node> => deck(shut);
