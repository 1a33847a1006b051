import type { EmialMainViewLayout } from '#layouts/Scenes/Email/EmialMainView';
import type { vorlane_pt } from '#messages';
import type { Goods } from '#src/Its/Goods';
import { showRewards } from '../Common/goods/showRewards';
import { GiftsStatus } from './EmailConst';
import { contentOf, titleOf } from './mailTexts';

/** Writes a letter on the paper, and what can be done with it. `type` tells whether something lies in it by now. */
export function drawLetter(ui: EmialMainViewLayout, letter: vorlane_pt.Sc_10260002, type: GiftsStatus): void {
  const from = m.st.getEmailData(letter.config_id)?.fromname ?? letter.send_name;
  ui.txt_title.text = titleOf(letter);
  ui.txt_from.text = from ? `发送人: ${from}` : '';
  ui.txt_content.markup = contentOf(letter);
  ui.box_gifts.visible = type !== GiftsStatus.Null;
  ui.btn_take.visible = type === GiftsStatus.Exist;
  ui.btn_delete.visible = !ui.btn_take.visible;
  showRewards(ui.list_gifts, giftsIn(letter), (cell) => {
    const stamp = cell.getChildByName('has');
    if (stamp) stamp.visible = type === GiftsStatus.Owner;
  });
}

const giftsIn = ({ asset, goods, stone_list, gene, exp }: vorlane_pt.Sc_10260002): Goods => ({
  items: [
    ...asset.map(({ asset_type, asset_num }) => [asset_type, asset_num] as const),
    ...[...goods, ...stone_list].map(({ base_id, num }) => [base_id, num] as const),
  ],
  genes: gene.map(({ base_id, star_rank, strg_rank, limit_id }) => [
    base_id,
    star_rank,
    strg_rank,
    1,
    limit_id,
  ]),
  experience: exp,
});
