import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';

/** Buys goods of the supply shop by their row; what was bought comes by pushes. */
export const buyGoods = (id: number, value = 1): Promise<Answer<vorlane_pt.Sc_10340001>> =>
  ask(10340001, { id, value });
