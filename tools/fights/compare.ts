/*
 * Checks that a client which replays a report reaches the same states as the server that wrote it.
 * The server's fight runs first and leaves the state of its fighters as text for each round; the
 * replay then makes the same texts, which are compared round by round. Only the first difference
 * is kept, together with the report.
 */
import { vorlane_pt } from '#messages';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import type { Lookups } from '#src/Bus/Store/Lookups';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { type Fight, type Report, writeReport } from '../../server/fights/writeReport';
import type { Dice } from './randomTables';
import { replay } from './replay';

/** What came out of a fight that server and client have played. */
export interface Comparison {
  readonly report: Report;
  /** The first difference between both, if there is one. */
  readonly difference: string | undefined;
}

/** Has the server fight and a client replay, whose figures walk as it happens; then sets side by side what all have. */
export function compare(st: Lookups, fight: Fight, dice: Dice): Comparison {
  const onServer: string[][] = [];
  const report = writeReport(st, { ...fight, watch: (fighters) => onServer.push(statesOf(fighters)) });
  // Sends the report through its encoded form and back, so the replay works with what a client
  // would receive and not with the server's own object.
  const sent = vorlane_pt.Pt_war_command.decode(vorlane_pt.Pt_war_command.encode(report).finish());
  let round = 0;
  let difference: string | undefined;
  // Decided once for the whole fight: if hidden, each call of ticks() gives 0, otherwise a number
  // drawn anew.
  const isHidden = dice.happens(20);
  replay(st, sent, {
    heroes: fight.heroes,
    isPvp: fight.enemies.some((enemy) => typeof enemy !== 'number'),
    ticks: () => (isHidden ? 0 : dice.whole(0, 12)),
    watch(fighters) {
      const states = statesOf(fighters);
      // Once a difference is found, ??= no longer calls findDifference. The round must be counted
      // on in any case, as it is the index into the server's states. A round that the server did
      // not have is compared with an empty list.
      difference ??= findDifference(onServer[round] ?? [], states, round);
      round++;
    },
  });
  return { report, difference };
}

/** Attributes, cool-downs and buffs of each fighter. */
const statesOf = (fighters: ReadonlyMap<number, IEntity>): string[] =>
  Array.from(fighters, ([number, { [EAFCompType.Fighter]: fighter, [EAFCompType.RoleState]: role }]) => {
    if (!fighter || !role) return '';
    const { skillState, buffState, baseData, isDead } = fighter;
    const { unableFight, unableSkill, unableBeAtk } = role;
    // Passive skills are listed with the others, so their cool-downs are compared as well.
    const skills = [...skillState.skillStateItems, ...skillState.skillStateItems_passive];
    const buffs = Array.from(buffState.buffMap.values(), (buff) => [
      buff.id,
      {
        time: buff.nowTime,
        interval: buff.nowInterval,
        layers: buff.nowOverlayCont,
        added: buff.addedAttValue,
      },
    ]);
    // Text makes the comparison a simple equality and freezes the values, which the fight goes on
    // changing.
    return JSON.stringify({
      number,
      ...baseData,
      isDead,
      unableFight,
      unableSkill,
      unableBeAtk,
      gcd: skillState.now_gcd,
      ...Object.fromEntries(skills.map(({ id, now_cd, cd }) => [`skill ${id}`, [now_cd, cd]])),
      buffs: Object.fromEntries(buffs),
    });
  });

function findDifference(
  server: readonly string[],
  client: readonly string[],
  round: number,
): string | undefined {
  for (const [i, state] of server.entries()) {
    const other = client[i];
    if (state === other) continue;
    // A fighter that the client lacks is read as an empty object, so the server's values are all
    // listed against undefined.
    const [ours, theirs] = [JSON.parse(state), JSON.parse(other ?? '{}')];
    // Compares nested values as text too, since two parsed objects are never equal by themselves.
    const keys = Object.keys(ours).filter((key) => JSON.stringify(ours[key]) !== JSON.stringify(theirs[key]));
    const values = keys.map((key) => `${key}: ${JSON.stringify(ours[key])} / ${JSON.stringify(theirs[key])}`);
    // Ends at the first fighter that differs. In each pair the server's value stands first: 120 /
    // 118 means that the client has 118. The fighter's number here is his place in the list, from
    // 1.
    return `round ${round}, fighter ${i + 1}: ${values.join('; ')}`;
  }
  return undefined;
}
