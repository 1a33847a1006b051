import { AssassinConst } from '#src/Bus/Assassin/AssassinDefines';
import type { ConfigTables } from '#src/Bus/Store/ConfigTables';
import { droneLevels, droneStepAt, rankOf } from '../../content/tables/kit/drones';
import type { Skills } from '../game/Feature';
import type { PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';
import { characterOf } from './characterOf';
import type { Member } from './squad';
import { topLevel } from './standing';

declare module '../game/part' {
  interface PlayerParts {
    drones: {
      /** Rows of `cfg_uavstrength` on which those stand that are awake, by drone. */
      steps: Record<string, number>;
      /** Drones in the order in which they fire; 0 is none. */
      slots: number[];
    };
  }
}

export const dronesOf = part('drones', { steps: {}, slots: [] });

/** Whether the squad is far enough for each of the slots. */
export function openSlots(player: PlayerRecord, { table }: ConfigTables): boolean[] {
  const levels = table.cfg_general.rows.get(String(AssassinConst.unLockId))?.value2 ?? [];
  return levels.map(([, level = 0]) => topLevel(player) >= level);
}

/** Against other players the leader brings the drones along: what they do comes last, in the order of their slots. */
export function withDrones(st: ConfigTables, player: PlayerRecord, squad: readonly Member[]): Member[] {
  const skills = characterOf(player) ? skillsAt(st, topLevel(player)) : skillsInSlots(st, player);
  return squad.map((member, i) => (i === 0 ? { ...member, skills: [...member.skills, ...skills] } : member));
}

function skillsInSlots({ table }: ConfigTables, player: PlayerRecord): Skills {
  const { steps, slots } = dronesOf(player);
  return slots.flatMap((drone): Skills => {
    const skill = table.cfg_uav.rows.get(String(drone))?.skill;
    const step = table.cfg_uavstrength.rows.get(String(steps[drone]));
    return skill && step ? [[skill, step.lv]] : [];
  });
}

/** The server's people have the drones of their level. */
function skillsAt({ table }: ConfigTables, level: number): Skills {
  const skills = [...table.cfg_uav.rows.values()].map(({ skill }) => skill);
  return skills.flatMap((skill, i): Skills => {
    const step = droneStepAt(droneLevels[i] ?? Number.POSITIVE_INFINITY, level);
    return step > 0 ? [[skill, rankOf(step)]] : [];
  });
}
