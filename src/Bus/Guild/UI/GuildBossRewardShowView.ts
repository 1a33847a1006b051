import { GuildBossRewardShowViewLayout } from '#layouts/Scenes/Guild/GuildBossRewardShowView';
import { LayerType } from '#src/Const/LayerType';
import { showRewards } from '../../Common/goods/showRewards';
import { PopupView } from '../../Common/pages/PopupView';
import { guildPictures } from '../guildPictures';

/** What a boss leaves to the three best guilds, and for the last hit. */
export class GuildBossRewardShowView extends PopupView<GuildBossRewardShowViewLayout> {
  static readonly _name = 'GuildBossRewardShowView';
  static readonly layout = GuildBossRewardShowViewLayout;
  static readonly ress = guildPictures;
  override layerType = LayerType.TipsUILayer;

  override onUpdateUI(copy: number): void {
    const { list_first, list_second, list_third, list_killer } = this.ui;
    const { rank_award = [], kill_award = [] } = m.st.getGuildBoss(copy) ?? {};
    const ofRanks = [0, 1, 2].map((place) => rank_award[place]?.[1]);
    for (const [i, list] of [list_first, list_second, list_third, list_killer].entries()) {
      const group = [...ofRanks, kill_award[0]][i];
      showRewards(list, { items: m.st.getGiftAllItemsAndGenes(group).items ?? [] });
    }
  }
}
