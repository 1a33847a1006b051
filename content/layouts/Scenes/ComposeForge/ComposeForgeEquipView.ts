import { forgePage, placed } from '../../kit';

/** Weapons, before the furnace. */
export default forgePage({ stage: 'uiRes/synthetic/furnace.png', kinds: 2 }, [
  placed('numBatchBox', 'prefab/numBatchBox.prefab', { centerX: 0, bottom: 340, visible: false }),
]);
