/*
 * Shows the result of a fallen boss from the Race it is opened with: the title and text of the
 * place, the damage, and the goods among the spoils. Both the background and the window's button
 * close it, and hiding it in turn ends the fight. It therefore has to be shown while that fight is
 * still the present one.
 */
import { NeutralAccountDialogLayout } from '#layouts/Scenes/NeutralCopy/NeutralAccountDialog';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { Tools } from '#src/core/utils/Tools';
import type { Goods } from '#src/Its/Goods';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { goodsIn } from '../../Common/goods/goodsIn';
import { showRewards } from '../../Common/goods/showRewards';
import { VictoryPopWinComp } from '../../Common/VictoryPopWinComp';
import { FIRST_HURT_TEXT_ID, OTHER_HURT_TEXT_ID, SCEOND_HURT_TEXT_ID } from '../NeutralConst';
import type { Race } from '../Race';

/** Titles and texts of the places, from the first one on; the last is for all others. */
const tiers = [
  ['伤害第一', FIRST_HURT_TEXT_ID],
  ['伤害第二', SCEOND_HURT_TEXT_ID],
  ['参与奖', OTHER_HURT_TEXT_ID],
] as const;
const [, , others] = tiers;

/** A boss has fallen: the player's place, and what that has brought him. */
export class NeutralAccountDialog extends UIPanel<NeutralAccountDialogLayout> {
  static readonly _name = 'NeutralAccountDialog';
  static readonly layout = NeutralAccountDialogLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.PopUpUILayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.bg.on('click', this.onHide, this);
    // The button takes the same way out as the background, so both end in afterHide.
    if (this.window) this.window.submitCb = () => this.onHide();
  }

  override onUpdateUI({ myRank, myHurt, spoils }: Race): void {
    const { txt_head, txt_hurt, txt_content, list_goods, list_gene, gene_box } = this.ui;
    // Rank 1 picks index 0 and rank 2 index 1. Without a rank, 3 - 1 = 2 picks the last tier; rank
    // 7 looks at index 6, finds nothing and falls back to the same tier.
    const [title, text] = tiers[(myRank ?? tiers.length) - 1] ?? others;
    txt_head.text = title;
    // Somebody without a rank sees just his damage, with no place before it.
    const place = myRank === undefined ? '' : `第${myRank}名 · `;
    txt_hurt.text = `${place}伤害${Tools.formatMillonKeepFourDigit(myHurt)}`;
    txt_content.text = m.st.getTxt(text) ?? '';
    // Without spoils both lists default to empty, and the box for genes is hidden.
    const { items = [], genes = [] }: Goods = spoils ? goodsIn(spoils) : {};
    showRewards(list_goods, { items });
    gene_box.visible = genes.length > 0;
    showRewards(list_gene, { genes });
    this.window?.tweenScale();
  }

  /** Whatever has closed it: from here the player goes home. */
  override afterHide(): void {
    super.afterHide();
    this.window?.remoreEff();
    m.tip_m.hideDetail();
    void m.neutral_m.fight.end();
  }

  private get window(): VictoryPopWinComp | null {
    return this.ui.mbox.getScript(VictoryPopWinComp);
  }
}
