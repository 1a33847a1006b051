import type { Rows } from '#src/Its/tables';
import { skillIcon } from './kit/skills';

/** States outside fights. */
export default {
  cfg_stateNofight: {
    1: { state_name: '高效训练', icon: skillIcon('training'), describe: '挂机经验提升50%', num: 5000 },
    2: { state_name: '模拟训练', icon: skillIcon('training'), describe: '用不上的装备当场回收', num: 0 },
  },
} satisfies Rows;
