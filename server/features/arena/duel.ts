import type { Payload, vorlane_pt } from '#messages';
import { Outcome } from '#src/Bus/Arena/Outcome';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { ECopy } from '#src/Const/ECopy';
import { SeededRandom } from '#src/Torv/TorvCore/utils/MathUtil';
import type { Occasion } from '../../../content/people/words';
import {
  attack,
  baseAttack,
  baseDefense,
  baseHp,
  defense,
  hp,
  nowHp,
} from '../../../content/tables/kit/attributes';
import { mecha } from '../../../content/tables/kit/gearParts';
import { withDrones } from '../../common/drones';
import { type Member, squadOf } from '../../common/squad';
import { currentTitles } from '../../common/titles';
import { wornOf } from '../../common/worn';
import { type Report, writeReport } from '../../fights/writeReport';
import { dayStart } from '../../game/clock';
import type { Game } from '../../game/Game';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { standingOf } from './standing';

/** A fight of two players, and how it went. */
export interface Duel {
  readonly outcome: Outcome;
  readonly report: Report;
  /** Who is met, as messages show him. */
  readonly opponent: ReturnType<typeof opponentOf>;
}

/** Health and its present value, attack, defence: what strength is made of. */
const strengths = new Set([baseHp, hp, nowHp, baseAttack, attack, baseDefense, defense]);

/** Fights out how a player does against another one, who may be asleep; `form` is a share of the other's strength. */
export function duel(game: Game, player: PlayerRecord, other: PlayerRecord, form = 1): Duel {
  const { st } = game;
  let standing = new Set<number | undefined>();
  const report = writeReport(st, {
    mapId: st.getCopyOneData(ECopy.Arena)?.map_id ?? 0,
    heroes: withDrones(st, player, squadOf(game, player)),
    enemies: withDrones(st, other, squadOf(game, other)).map((member) => inForm(member, form)),
    watch: (fighters) => {
      standing = new Set(
        [...fighters.values()].flatMap(({ [EAFCompType.Fighter]: fighter }) =>
          fighter && !fighter.isDead ? fighter.campType : [],
        ),
      );
    },
  });
  // time is up, and nobody has won
  const isDraw = standing.size !== 1;
  const outcome = isDraw ? Outcome.draw : standing.has(1) ? Outcome.won : Outcome.lost;
  return { outcome, report, opponent: opponentOf(other) };
}

/** What the other one has to say about a fight. */
export const wordOf = (outcome: Outcome): Occasion => (outcome === Outcome.won ? 'lost' : 'won');

/** How strong somebody is who is met today, from 0.9 to 1.1. */
export function formOf({ role_id }: PlayerRecord): number {
  const random = new SeededRandom();
  random.seed = role_id + dayStart();
  return random.seededRandomInt(90, 110) / 100;
}

const inForm = (member: Member, form: number): Member => ({
  ...member,
  attributes: new Map(
    Array.from(member.attributes, ([id, value]) => [
      id,
      strengths.has(id) ? Math.round(value * form) : value,
    ]),
  ),
});

function opponentOf(player: PlayerRecord) {
  const { fights: play_num, wins: win_num } = standingOf(player);
  const role_hero_data = player.heroes.map(
    ({ id: hid, hero_id: class_id, grade: hlv, hero_name: h_name }): Payload<vorlane_pt.Pt_fighter_data> => ({
      hid,
      class_id,
      hlv,
      h_name,
      title_id: currentTitles(player).shown,
      gene_lv: 0,
      wing_id: wornOf(player).find((worn) => worn.hid === hid && worn.pos === mecha)?.base_id ?? 0,
    }),
  );
  return { role_name: player.nickname, play_num, win_num, role_hero_data };
}
