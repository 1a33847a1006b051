import type { Feature } from '#src/features';
import { BattleModule } from './BattleModule';
import { ECSCtrl } from './EcsCtrl/ECSCtrl';
import { setFightHost } from './rules/FightHost';
import { gameHost } from './show/gameHost';

setFightHost(gameHost);

export default {
  modules: [ECSCtrl, BattleModule],
  beforeLogin: { 'battle_m.ListenHangUpExp': () => m.battle_m.ListenHangUpExp() },
} satisfies Feature;
