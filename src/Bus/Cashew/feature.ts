import type { Feature } from '#src/features';
import { CashewModule } from './CashewModule';

export default { modules: [CashewModule] } satisfies Feature;
