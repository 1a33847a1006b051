import { GuildBossDpsViewLayout } from '#layouts/Scenes/Guild/GuildBossDpsView';
import { Tools } from '#src/core/utils/Tools';
import { byHurt } from '../../BossCommon/UI/BossRaceView';
import { PopupView } from '../../Common/pages/PopupView';
import { guildPictures } from '../guildPictures';

/** What each guild has done to a boss, as long as the page below asks for it. */
export class GuildBossDpsView extends PopupView<GuildBossDpsViewLayout> {
  static readonly _name = 'GuildBossDpsView';
  static readonly layout = GuildBossDpsViewLayout;
  static readonly ress = guildPictures;
  protected override readonly follows = [m.guild_m.model.bosses.changed];
  private copy = 0;

  override onUpdateUI(copy: number): void {
    this.copy = copy;
    this.redraw();
  }

  protected override draw(): void {
    const { list_rank, none } = this.ui;
    const ranking = byHurt(m.guild_m.bosses.list.find(({ boss_id }) => boss_id === this.copy)?.list ?? []);
    none.visible = ranking.length === 0;
    list_rank.fill(
      ranking.map(({ name, people_num, hurt }, i) => ({
        bg: i % 2 === 0,
        mine: name === m.guild_m.guildSystemInfo?.faction_name,
        txt_rank: String(i + 1),
        txt_name: name,
        txt_people: String(people_num),
        txt_hurt: Tools.formatMillonKeepFourDigit(hurt),
      })),
    );
  }
}
