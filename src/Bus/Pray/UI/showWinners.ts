import type { HBox, Label, List, RecordOf } from '#engine';
import type { vorlane_pt } from '#messages';
import { Language } from '#src/Const/Language';
import { itemThing } from '../../Common/goods/things';

/** Somebody who has won something. */
export type Winner = vorlane_pt.Pt_server_log;

type Line = { lab_pre: Label; lab_name: Label; lab_next: Label; lab_item: Label; lab_last: Label };

/** Tells who has won what, the latest in view. */
export function showWinners(list: List<HBox, RecordOf<[HBox, Line]>>, winners: readonly Winner[]): void {
  const { PRAY_RECORD_PRE_DES, PRAY_RECORD_NEXT_DES, PRAY_RECORD_LAST_DES } = Language;
  const lines = winners.map(({ role_name, type_id }) => {
    const [{ name, color } = { name: '' }] = itemThing([type_id]);
    return {
      lab_pre: m.st.getLanguage(PRAY_RECORD_PRE_DES),
      lab_name: role_name,
      lab_next: m.st.getLanguage(PRAY_RECORD_NEXT_DES),
      lab_item: { text: name, color },
      lab_last: name && m.st.getLanguage(PRAY_RECORD_LAST_DES),
    };
  });
  list.fill(lines);
  list.scrollTo(lines.length - 1);
}
