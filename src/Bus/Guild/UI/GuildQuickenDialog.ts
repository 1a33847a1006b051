import { GuildQuickenDialogLayout } from '#layouts/Scenes/Guild/GuildQuickenDialog';
import type { vorlane_pt } from '#messages';
import { LayerType } from '#src/Const/LayerType';
import { PopupView } from '../../Common/pages/PopupView';
import { tapRows } from '../../Common/touch/tapRows';
import { guildPictures } from '../guildPictures';
import { starsOf } from '../starsOf';

/** Members who ask for help with their bounties. */
export class GuildQuickenDialog extends PopupView<GuildQuickenDialogLayout> {
  static readonly _name = 'GuildQuickenDialog';
  static readonly layout = GuildQuickenDialogLayout;
  static readonly ress = guildPictures;
  override layerType = LayerType.OverPageUILayer;
  protected override readonly follows = [m.guild_m.model.calls.changed];
  private shown: readonly vorlane_pt.Pt_accelerate_list[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { bounties } = m.guild_m;
    const { btn_all, list } = this.ui;
    btn_all.on('click', () => void this.press(btn_all, () => this.help(() => bounties.helpAll())), this);
    tapRows(
      list,
      () => this.shown,
      (call, target) => {
        if (target.name !== 'btn_help') return;
        // the next one moves up under the finger
        void this.climb(target, () => this.help(() => bounties.help(call)));
      },
    );
  }

  protected override load() {
    return m.guild_m.model.calls.load();
  }

  protected override draw(): void {
    const { ui } = this;
    const { accelerate_list = [], reward_contribute = 0, hall_lv = 1 } = m.guild_m.model.calls.value ?? {};
    const [, most = 0] = m.st.getGuildReward(hall_lv)?.contribution_up_limit[0] ?? [];
    this.shown = accelerate_list;
    ui.box_none.visible = accelerate_list.length === 0;
    ui.reward.text = `${reward_contribute}/${most}`;
    ui.list.fill(
      accelerate_list.map(({ hreo_id, task_id, accelerate_times }) => {
        const { name = '', star = 0 } = m.st.getGuildMission(task_id) ?? {};
        return {
          icon: m.st.GetHeroHeadRes(hreo_id) ?? m.YMain.default_skin,
          head: { name, stars: starsOf(star) },
          times: `${accelerate_times}次`,
        };
      }),
    );
  }

  /** Closes when nobody needs help any more. */
  private async help<Result>(act: () => Promise<Result>): Promise<Result> {
    const result = await act();
    if (m.guild_m.model.calls.value?.accelerate_list.length === 0) this.onHide();
    return result;
  }
}
