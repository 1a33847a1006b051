import type { Feature } from '#src/features';
import { ECSCtrl } from './EcsCtrl/ECSCtrl';
import { setFightHost } from './FightHost';
import { gameHost } from './gameHost';

setFightHost(gameHost);

export default { modules: [ECSCtrl] } satisfies Feature;
