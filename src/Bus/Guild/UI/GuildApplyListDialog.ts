import { GuildApplyListDialogLayout } from '#layouts/Scenes/Guild/GuildApplyListDialog';
import type { vorlane_pt } from '#messages';
import { LayerType } from '#src/Const/LayerType';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { PopupView } from '../../Common/pages/PopupView';
import { tapRows } from '../../Common/touch/tapRows';
import { GuildTip } from '../GuildConst';
import { guildPictures } from '../guildPictures';
import { showGuildTip } from './GuildTipDialog';

/** Who waits at the gate; officers let him in or not. */
export class GuildApplyListDialog extends PopupView<GuildApplyListDialogLayout> {
  static readonly _name = 'GuildApplyListDialog';
  static readonly layout = GuildApplyListDialogLayout;
  static readonly ress = guildPictures;
  override layerType = LayerType.TopUILayer;
  protected override readonly follows = [m.guild_m.model.applications.changed];
  private shown: readonly vorlane_pt.Pt_apply_info[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { model } = m.guild_m;
    const { btn_all_yes, btn_all_no, btn_set, list_apply } = this.ui;
    const answerAll = async (areWelcome: boolean) => {
      const answer = await model.answerAll(areWelcome);
      if (answer.ok) this.onHide();
      return answer;
    };
    btn_all_yes.on('click', () => void this.press(btn_all_yes, () => answerAll(true)), this);
    btn_all_no.on('click', () => void this.press(btn_all_no, () => answerAll(false)), this);
    btn_set.on('click', () => showGuildTip(GuildTip.applySet), this);
    tapRows(
      list_apply,
      () => this.shown,
      ({ apply_id }, target) => {
        const isWelcome = target.name === 'btn_yes';
        if (!isWelcome && target.name !== 'btn_no') return;
        // the next one moves up under the finger
        void this.climb(target, () => model.answerApplicant(apply_id, isWelcome));
      },
    );
  }

  protected override load() {
    return m.guild_m.model.applications.load();
  }

  protected override draw(): void {
    const { value } = m.guild_m.model.applications;
    this.shown = value?.apply_list ?? [];
    this.ui.box_none.visible = value?.apply_list.length === 0;
    this.ui.list_apply.fill(
      this.shown.map(({ apply_name, combat }, index) => ({
        item_name: apply_name,
        item_power: numTranfer(combat) ?? '',
        item_bg: index % 2 === 0,
      })),
    );
  }
}
