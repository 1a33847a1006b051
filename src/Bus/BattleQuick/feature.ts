import type { Feature } from '#src/features';
import { BattleQuickModel } from './BattleQuickModel';

export default { modules: [BattleQuickModel] } satisfies Feature;
