import { goodsRow, list, page } from '../../kit';

/** Things for money, one a row; a tap anywhere on it opens the thing. */
export default page([
  list('geneList', goodsRow(), { left: 24, top: 108, width: 702, bottom: 120, gapY: 12 }),
]);
