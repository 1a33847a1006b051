import { General } from '#src/Const/General';
import type { Rows } from '#src/Its/tables';
import { droneLevels } from './kit/drones';
import { list } from './kit/list';
import { stagePlace } from './kit/road/stageName';
import { doors } from './kit/stages';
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

    [General.stunts]: { value: 3 },
    [General.stuntPause]: { value: 8 },
    [General.nextWave]: { value: 2 },
    [General.lastMoment]: { value: 1500 },
    [General.fieldOfView]: { value2: list([1, 44], [2, 46], [3, 50], [4, 53], [5, 56]) },
    [General.idleGround]: { value2: [[5, 5, 5, 5.5, 5.5]] },
    [General.fightGround]: { value2: [[3.5, 3.5, 4, 4, 4.5]] },
    [General.otherPlayers]: { value: 5 },
    [General.rowGap]: { value: 1.5 },
    [General.enteringClip]: { remark: 'down' },
    [General.creationClip]: { remark: 'skill1' },
    [General.scanClip]: { remark: 'idle' },
    [General.deathEffect]: { remark: 'fx_dead' },

    [General.villageEnd]: { value: 310005 },
    [General.heroSlots]: { remark: doors.map(stagePlace).join(';') },
    [General.genePopups]: { value2: [[30, 80]] },
    [General.droneSlots]: { value2: droneLevels.map((level) => [1, level]) },
    [General.forgeGroups]: { value2: list([6, 12], [9, 10, 11], [2, 3, 4, 8, 5]) },

    [General.idleMinutes]: { value: 720 },
    [General.idlePause]: { value: 60 },
    [General.idleStages]: { value2: list([600], [3600], [14400], [28800]) },

    [General.poolWays]: { value2: [390603, 390604, 391401, 391804, 391802, 391002].map((view) => [view]) },
    [General.levelWays]: { value2: [390204, 391401, 391002, 391804, 391802].map((view) => [view]) },
    [General.poolHelper]: { value: 10001 },
    [General.poolCards]: { value2: [[10002]] },

    [General.clothesWays]: { value2: [[390204, 391201, 391801]] },
    [General.weaponWays]: { value2: [[390204, 391204, 391205, 391101]] },
    [General.mechaWays]: { value2: [[391202, 390902]] },
    [General.petWays]: { value2: [[390604]] },

    /** Whoever never pays gets on by what the days bring. */
    [General.vipItems]: { value: 0 },
    [General.vipItemsAtOnce]: { value: opening.itemsAtOnce },

    [General.partyPause]: { value: 10 },
    [General.searchTime]: { value: 30 },
    [General.appraisal]: { value2: [[2, 500_000]] },
    [General.boardTickets]: { value: 6 },
  },
} satisfies Rows;
