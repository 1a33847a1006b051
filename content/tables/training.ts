import type { Rows } from '#src/Its/tables';
import { skillIcon } from './kit/skills';

/** What makes idle fights pay more. */
export default {
  cfg_stateNofight: {
    1: { state_name: '高效训练', icon: skillIcon('training'), describe: '挂机经验提升50%', num: 5000 },
  },
} satisfies Rows;
