import { refinedPercent } from '#src/Bus/mecha/refining';
import type { IT_itemequiprefine } from '#tables';
import { mecha } from '../../content/tables/kit/gearParts';
import { Deed, happened } from '../common/deeds';
import { attributesOf, scoreOf, skillsOf } from '../common/pieces';
import { pay } from '../common/purse';
import { validPieces, type Worn, wornOf } from '../common/worn';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import type { HeroRecord, PlayerRecord } from '../game/PlayerRecord';

/** Mecha armour, which is refined with welding rods; what a hero puts on or off is the equipment's. */
export default {
  opens: { 390403: [10060010] },
  handlers: {
    10060010: ({ id }, client) => {
      const { st } = client.game;
      const piece = wornOf(client.player).find((worn) => worn.id === id);
      const row = st.getItemEquipRefineData(piece?.base_id);
      if (!piece || !row) throw new Refusal(ErrorCode.BAD_REQUEST);
      if (refinedPercent(row, piece.refine_attr) >= 100) throw new Refusal(ErrorCode.HIGHEST);
      pay(client, row.item);
      piece.refine_attr = refine(row, piece);
      piece.score = scoreOf(st, piece);
      happened(client, Deed.refineArmour);
      return { refine_attr: piece.refine_attr, skill_list: skillsOf(st, piece) };
    },
  },

  strength: {
    about: 'mecha',
    attributes: (player, hero, st) => armourOf(player, hero).flatMap((piece) => attributesOf(st, piece)),
    skills: (player, hero, st) =>
      armourOf(player, hero).flatMap((piece) =>
        skillsOf(st, piece).map((skill): [number, number] => [skill, 1]),
      ),
  },
} satisfies Feature;

const armourOf = (player: PlayerRecord, { id }: HeroRecord): Worn[] =>
  validPieces(player, id).filter(({ pos }) => pos === mecha);

/** Every attribute gains a little, as long as the armour can take it. */
function refine({ refine, refine_limit }: IT_itemequiprefine, { refine_attr }: Worn): Worn['refine_attr'] {
  const limits = new Map(refine_limit);
  return refine.map(([attr_id, least, most]) => {
    const has = refine_attr.find((one) => one.attr_id === attr_id)?.attr_val ?? 0;
    const more = least + Math.floor(Math.random() * (most - least + 1));
    return { attr_id, attr_val: Math.max(has, Math.min(limits.get(attr_id) ?? 0, has + more)) };
  });
}
