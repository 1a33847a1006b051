import type { Payload, vorlane_pt } from '#messages';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import { attrIdOf } from '#src/Const/RoleAttrMap';
import type { Field } from './Field';

/** What all fighters have after a command. */
export const logOf = ({ byNumber }: Field): Payload<vorlane_pt.Pt_fight_log> => ({
  fighter_att: [...byNumber].map(([wid, { [EAFCompType.Fighter]: fighter }]) => ({
    wid,
    att_list: Object.entries(fighter?.baseData ?? {}).flatMap(([key, att_value]) => {
      const att_id = attrIdOf(key);
      return att_id ? { att_id, att_value } : [];
    }),
  })),
});
