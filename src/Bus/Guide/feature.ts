import type { Feature } from '#src/features';
import { NewerGuide } from './NewerGuide';

export default { modules: [NewerGuide] } satisfies Feature;
