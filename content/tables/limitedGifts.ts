import { Deed } from '#src/Its/Deed';
import type { Rows, Written } from '#src/Its/tables';
import {
  alloy,
  crystals,
  fuel,
  gears,
  manuals,
  pheromone,
  refitParts,
  samples,
  serum,
  shards,
} from './kit/goods';
import { limitedGiftButton } from './kit/limitedGifts';
import { mountKey } from './kit/mounts';
import { pack } from './kit/offers';

/** Diamonds that a gift is worth, and the yuan that it costs. */
const [worth, cost] = [180, 6];

type Gift = Written<'cfg_timeLimlitedGift'>;

/** Materials for whoever has just come so far. */
const gift = (
  kind: number,
  name: string,
  follows: Gift['follows'],
  ...materials: readonly number[]
): Gift => ({
  trigger_type: kind,
  name,
  mid: limitedGiftButton(kind),
  follows,
  gift_content: materials.map((material) => pack(material, worth / materials.length)),
  cost,
  show: 0,
});

const rhino = 3;

/** Gifts for a day. Their ids go on from those of the diamonds for money: one order serves both. */
export default {
  cfg_timeLimlitedGift: {
    101: gift(1, '40级', [Deed.level, 40], alloy, samples, gears),
    102: gift(1, '60级', [Deed.level, 60], crystals, serum),
    103: gift(1, '60级', [Deed.level, 60], manuals, pheromone, fuel),
    104: gift(2, '攻占50块领地', [Deed.stages, 50], alloy, crystals),
    105: gift(3, '攻占70块领地', [Deed.stages, 70], samples, manuals),
    106: gift(4, '领取50个成就', [Deed.claimAchievement, 50], crystals, shards),
    107: gift(5, '回收500件装备', [Deed.melt, 500], alloy, gears, serum),
    108: {
      ...gift(6, '驾驶精通升10次', [Deed.raiseDriving, 10], fuel, refitParts),
      gift_content: [[mountKey(rhino), 1], pack(fuel, worth / 3), pack(refitParts, worth / 3)],
      show: 1,
      show_id: 2000 + rhino,
    },
  },
} satisfies Rows;
