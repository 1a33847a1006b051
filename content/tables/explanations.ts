import type { Rows } from '#src/Its/tables';

export default {
  cfg_texts: {
    /** Recycling equipment. */
    9: { txt: '回收装备可提升回收等级，每升一级，全体角色都会永久变强。' },
    /** Rewards of a neutral boss by damage: first, second, everybody else. */
    21: { txt: '必得一份基因，并获得最多的物资。' },
    22: { txt: '有机会获得基因，并获得大量物资。' },
    23: { txt: '感谢你的支援，这份物资请收下。' },
  },
} satisfies Rows;
