import { forgePage } from '../../kit';

/** Jewellery, under the lens. */
export default forgePage({ stage: 'uiRes/synthetic/lens.png', kinds: 3 });
