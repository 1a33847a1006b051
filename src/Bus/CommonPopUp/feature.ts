import type { Feature } from '#src/features';
import { CommonPopUpModule } from './CommonPopUpModule';

export default { modules: [CommonPopUpModule] } satisfies Feature;
