import type { Rows } from '#src/Its/tables';
import { refusals } from './kit/refusals';

/** What players read when the server refuses, whichever feature asked. */
export default {
  cfg_error: {
    ...Object.fromEntries(Object.values(refusals).map(([code, errorMsg]) => [code, { errorMsg }])),
    100: { errorMsg: '尚未创建角色' },
  },
} satisfies Rows;
