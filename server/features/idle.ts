import type { Payload, vorlane_pt } from '#messages';
import { General } from '#src/Const/General';
import { gold } from '../../content/tables/kit/goods';
import { squadAt, stageNumber } from '../../content/tables/kit/stages';
import { Deed, happened } from '../common/deeds';
import { roomIn } from '../common/experiencePool';
import { hasGeneRoom } from '../common/genes';
import { emptyBox, fillBox, foundGoods, idleOf, idleStageOf, tellIncome } from '../common/idleBox';
import { give } from '../common/purse';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { RateLimit } from '../RateLimit';

/** Kinds of waves, and how often the two bigger ones come, from the third stage on. */
const [ordinary, elite, boss] = [1, 2, 3];
const [eliteEvery, bossEvery] = [5, 10];
const bigFrom = 3;

/** Ordinary monsters in a wave, by the number of heroes. */
const crowd = [3, 3, 4, 4, 5];
/** Milliseconds that a wave takes while nobody watches: the way there, and the fight. */
const [run_time, fight_time] = [5000, 7000];

/** More waves than the strongest squad beats in the weakest field don't count; their reports only bring the next one. */
const victories = new RateLimit<number>(50, 60_000);

/** The idle field: its waves, and the reward that fills up meanwhile. */
export default {
  handlers: {
    10040004: (_, client) => ({ hb: nextWave(client) }),

    10040005: (_, client) => {
      if (victories.take(client.player.role_id)) beatWave(client);
      return { hb: nextWave(client) };
    },

    10040006: () => ({}),

    10040009: (_, client) => {
      const { game, player } = client;
      const rest = idleOf(player).taken_at + (game.st.generalCfg(General.idlePause) ?? 0) - now();
      if (rest > 0) throw new Refusal(ErrorCode.TOO_MANY_REQUESTS);
      const { experience: found, gold: money, items, genes } = fillBox(client);
      const experience = Math.min(found, roomIn(client));
      give(client, { items: [...(money > 0 ? [[gold, money] as const] : []), ...items], genes, experience });
      emptyBox(player);
      // what the pool has no room for waits
      idleOf(player).experience = found - experience;
      happened(client, Deed.openIdleBox);
      return {};
    },

    10040011: (_, { player }) => ({ on_hook_time: now() - idleOf(player).taken_at }),

    10040012: (_, client) => {
      const { taken_at, experience, gold: asset_num, items } = fillBox(client);
      return {
        on_hook_time: now() - taken_at,
        arward_exp: experience,
        arward_list: {
          award_asset: [{ asset_type: gold, asset_num }],
          award_goods: foundGoods(client.game, items),
        },
      };
    },
  },

  welcome(client) {
    const { game, player } = client;
    const idle = idleOf(player);
    if (!idle.taken_at) {
      emptyBox(player);
      // newcomers find it open, with the first coins in it
      idle.taken_at -= game.st.generalCfg(General.idlePause) ?? 0;
      idle.filled_at = idle.taken_at;
    }
    // a clock that was ahead must not keep it closed
    idle.taken_at = Math.min(idle.taken_at, now());
    idle.filled_at = Math.min(idle.filled_at || idle.taken_at, now());
    tellIncome(client);
  },

  /** Cards and pets run out by themselves. */
  everySecond(game) {
    if (now() % 60 === 0) for (const client of game.playing()) tellIncome(client);
  },
} satisfies Feature;

/** Counts the wave that the squad has met. */
function beatWave(client: Client): void {
  const idle = idleOf(client.player);
  const { m_type = ordinary, num = 0 } = nextWave(client);
  happened(client, Deed.kill, num);
  if (m_type === boss) {
    idle.waves = 0;
    dropGene(client);
  } else idle.waves++;
}

/** The wave that the squad is about to meet. */
function nextWave({ game, player }: Client): Payload<vorlane_pt.Pt_hangup_bout> {
  const n = stageNumber(idleStageOf(game, player).id);
  const wave = idleOf(player).waves + 1;
  const isBig = n >= bigFrom && wave % eliteEvery === 0;
  const m_type = !isBig ? ordinary : wave % bossEvery ? elite : boss;
  const num = isBig ? 1 : (crowd[Math.min(player.heroes.length, squadAt(n)) - 1] ?? 1);
  return { m_type, num, run_time, fight_time };
}

/** A fallen boss gives one of the genes that the box holds by now. */
function dropGene(client: Client): void {
  const { genes } = fillBox(client);
  if (hasGeneRoom(client)) give(client, { genes: genes.splice(0, 1) });
}
