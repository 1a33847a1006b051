import { NeutralAwardDialogLayout } from '#layouts/Scenes/NeutralCopy/NeutralAwardDialog';
import { ResConfig } from '#src/Config/ResConfig';
import { showRewards } from '../../Common/goods/showRewards';
import { PopupView } from '../../Common/pages/PopupView';
import { FIRST_HURT_TEXT_ID, OTHER_HURT_TEXT_ID, SCEOND_HURT_TEXT_ID } from '../NeutralConst';

/** What a boss may leave, and to whom. */
export class NeutralAwardDialog extends PopupView<NeutralAwardDialogLayout> {
  static readonly _name = 'NeutralAwardDialog';
  static readonly layout = NeutralAwardDialogLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { txt_content0, txt_content1, txt_content2 } = this.ui;
    txt_content0.text = m.st.getTxt(FIRST_HURT_TEXT_ID) ?? '';
    txt_content1.text = m.st.getTxt(SCEOND_HURT_TEXT_ID) ?? '';
    txt_content2.text = m.st.getTxt(OTHER_HURT_TEXT_ID) ?? '';
  }

  override onUpdateUI(copy: number): void {
    const { gene_show = [], item_show = [] } = m.st.getNeutralCopyItem(copy) ?? {};
    showRewards(this.ui.list_gene, { genes: gene_show.map(([gene, star, level]) => [gene, star, level, 1]) });
    showRewards(this.ui.list_award, { items: item_show.map(([item]) => [item, 1]) });
  }
}
