import type { Payload, vorlane_pt } from '#messages';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { AchievementCondition } from '#src/Its/Deed';
import type { IT_achievement } from '#tables';
import { Deed, happened, progress } from '../common/deeds';
import { followGoals, type OpenGoal } from '../common/goals';
import { isTaken, take } from '../common/offers';
import type { Client } from '../game/Client';
import type { Feature } from '../game/Feature';
import { once } from '../game/once';
import type { PlayerRecord } from '../game/PlayerRecord';

/** The steps that players work at, and how often they had claimed one by then. */
const current = new WeakMap<PlayerRecord, { readonly claims: number; readonly steps: IT_achievement[] }>();

/** Goals that go on for months, step by step. */
export default {
  opens: { 392701: [10460002] },
  handlers: {
    10460001: (_, client) => ({
      achieve_list: currentSteps(client).map((step) => entryOf(client, step)),
    }),

    10460002: ({ achieve_id }, client) => {
      const { st } = client.game;
      const chain = chainsOf(st).find((steps) => steps.some(({ id }) => id === achieve_id)) ?? [];
      const step = stepOf(client, chain);
      const isDue = step?.id === achieve_id && progress(client, goalOf(step)) >= goalOf(step).needed;
      const { award } = chain.find(({ id }) => id === achieve_id) ?? {};
      const items = st.getGiftContItem(award) ?? [];
      if (take(client, keyOf(achieve_id), 'ever', isDue, { items })) happened(client, Deed.claimAchievement);
      const next = stepOf(client, chain);
      return { achieve_id, ...(next && { next_achieve_item: entryOf(client, next) }) };
    },
  },

  /** Tells that something can be claimed, but not how far the player is: the page asks for that. */
  ...followGoals(
    (client) => currentSteps(client).map(goalOf),
    (client, counts) => {
      const isWaiting = (step: IT_achievement) => (counts.get(step.id) ?? 0) >= goalOf(step).needed;
      if (currentSteps(client).some(isWaiting)) client.push(10460003, {});
    },
  ),
} satisfies Feature;

const keyOf = (step: number) => `achievement ${step}`;

/** The steps of each chain. */
const chainsOf = once((st: Lookups): readonly (readonly IT_achievement[])[] => {
  const found: IT_achievement[][] = [];
  for (const row of st.table.cfg_achievement.rows.values()) {
    if (row.pre_achieve) found.at(-1)?.push(row);
    else found.push([row]);
  }
  return found;
});

/** Where the player is in a chain; nothing at its end. */
const stepOf = (client: Client, chain: readonly IT_achievement[]): IT_achievement | undefined =>
  chain.find(({ id }) => !isTaken(client, keyOf(id), 'ever'));

/** Where the player is in all of them. Each change asks for it, but only a claim moves him on. */
function currentSteps(client: Client): readonly IT_achievement[] {
  const claims = progress(client, { deed: Deed.claimAchievement });
  const known = current.get(client.player);
  if (known?.claims === claims) return known.steps;
  const steps = chainsOf(client.game.st).flatMap((chain) => stepOf(client, chain) ?? []);
  current.set(client.player, { claims, steps });
  return steps;
}

const goalOf = ({ id, condition, condition_para: count }: IT_achievement): OpenGoal =>
  condition === AchievementCondition.stage
    ? { id, needed: 1, deed: Deed.winStage, of: count }
    : { id, needed: count, deed: condition - AchievementCondition.deed };

const entryOf = (client: Client, step: IT_achievement): Payload<vorlane_pt.Pt_achievement> => ({
  achieve_id: step.id,
  num: progress(client, goalOf(step)),
  flag: false,
});
