import type { Rows } from '#src/Its/tables';

export default {
  cfg_melting: {
    1: { melting: 100, attribute_melting: [] },
    2: { melting: 0, attribute_melting: [[11003, 10]] },
  },
} satisfies Rows;
