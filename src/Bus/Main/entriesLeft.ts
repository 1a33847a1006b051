import { ECopy } from '#src/Const/ECopy';

/** How often the player can still enter each kind of instance today. */
const left: { readonly [copy in ECopy]?: () => number } = {
  [ECopy.Dungeons]: () => m.dungons.entries.counts.challenge_num,
  [ECopy.DungeonsExp]: () => m.dungeons_exp_m.entries.counts.challenge_num,
  [ECopy.NeutralBoss]: () => m.neutral_m.entries.counts.challenge_num,
  [ECopy.TeamTrial]: () => m.teamtrial_m.entries.counts.challenge_num,
  [ECopy.Arena]: () => m.arena_m.entries.counts.challenge_num,
};

/** 0 for kinds without a count. */
export const getCopyChallengeNum = (copyId: ECopy): number => left[copyId]?.() ?? 0;
