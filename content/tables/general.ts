import { General } from '#src/Const/General';
import type { Rows } from '#src/Its/tables';
import { droneLevels } from './kit/drones';
import { list } from './kit/list';
import { opening } from './kit/vip';

export default {
  cfg_general: {
    [General.bag]: { value: 200 },
    [General.warehouse]: { value: 100 },
    [General.genes]: { value: 200 },
    [General.stones]: { value: 90 },
    [General.wishes]: { value: 105 },

    [General.letters]: { value: 100 },
    [General.friends]: { value: 50 },
    [General.contacts]: { value: 50 },
    [General.blocked]: { value: 50 },

    /** Full-screen stunts of one fight, and the seconds between two. */
    6: { value: 3 },
    7: { value: 8 },
    /** Monsters left when the next wave comes. */
    34: { value: 2 },
    /** Milliseconds from the last blow to the result. */
    38: { value: 1500 },
    /** [squad size, field of view] */
    39: { value2: list([1, 44], [2, 46], [3, 50], [4, 53], [5, 56]) },
    /** Radius of the fighting ground by squad size: on idle fields, and where the camera stands still. */
    56: { value2: [[5, 5, 5, 5.5, 5.5]] },
    48: { value2: [[3.5, 3.5, 4, 4, 4.5]] },
    /** Other players who show in a boss fight. */
    57: { value: 5 },
    /** Map units between two fighters of a row. */
    62: { value: 1.5 },
    /** Animations: entering a fight, on the creation screen, in the gene scan. */
    25: { remark: 'down' },
    26: { remark: 'skill1' },
    32: { remark: 'idle' },
    /** Effects: the first is that of a death. */
    1001: { remark: 'fx_dead' },

    /** Task that ends the time in the newbie village. */
    21: { value: 310005 },
    /** Stages that open the hero slots 2 to 5. */
    58: { remark: '1-2;1-8;2-10;4-10' },
    /** Highest hero levels at which every new gene pops up, and every one with stars. */
    33: { value2: [[30, 80]] },
    /** [1, hero level] for each of the three drone slots. */
    67: { value2: droneLevels.map((level) => [1, level]) },
    /** Positions that are strengthened one after the other: weapons, jewellery, armour. */
    66: { value2: list([6, 12], [9, 10, 11], [2, 3, 4, 8, 5]) },

    [General.idleMinutes]: { value: 720 },
    [General.idlePause]: { value: 60 },
    /** Idle seconds from which the box looks fuller. */
    46: { value2: list([600], [3600], [14400], [28800]) },

    /** Views that lead to experience; the second list shows when a level-up lacks it. */
    27: { value2: [390603, 390604, 391401, 391804, 391802, 391002].map((view) => [view]) },
    28: { value2: [390204, 391401, 391002, 391804, 391802].map((view) => [view]) },
    /** The helper who adds to the experience pool, and the cards: goods of the supply shop. */
    29: { value: 10001 },
    30: { value2: [[10002]] },

    /** Views that lead to armour, to weapons and jewellery, to mecha armour, to pets. */
    51: { value2: [[390204, 391201, 391801]] },
    52: { value2: [[390204, 391204, 391205, 391101]] },
    53: { value2: [[391202, 390902]] },
    54: { value2: [[390604]] },

    /** Whoever never pays gets on by what the days bring. */
    [General.vipItems]: { value: 0 },
    [General.vipItemsAtOnce]: { value: opening.itemsAtOnce },

    /** Seconds until the list of parties can be asked for again. */
    14: { value: 10 },
    /** Seconds after which the search for an opponent gives up. */
    35: { value: 30 },
    [General.appraisal]: { value2: [[2, 500_000]] },
    /** Tickets for the prize board that a day brings. */
    61: { value: 6 },
  },
} satisfies Rows;
