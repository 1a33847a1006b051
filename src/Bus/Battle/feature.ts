import type { Feature } from '#src/features';
import { setFightHost } from './FightHost';
import { gameHost } from './gameHost';

setFightHost(gameHost);

export default {} satisfies Feature;
