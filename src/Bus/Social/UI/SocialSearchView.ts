import { SocialSearchViewLayout } from '#layouts/Scenes/Social/SocialSearchView';
import type { vorlane_pt } from '#messages';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { PopupView } from '../../Common/pages/PopupView';
import { personRecord } from '../../Common/people/Person';
import { look, personMenu } from '../../Common/people/personMenu';
import { busy } from '../../Common/touch/busy';
import { personOf } from '../personOf';
import { SocialPage } from './SocialPage';

/** Finds players: first some near the own level, then by name. */
export class SocialSearchView extends PopupView<SocialSearchViewLayout> {
  static readonly _name = 'SocialSearchView';
  static readonly layout = SocialSearchViewLayout;
  static readonly ress = SocialPage.ress;
  protected override readonly follows = [m.social_m.model.found.changed];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list, btn_search, input_name } = this.ui;
    btn_search.on('click', this.search, this);
    input_name.on('enter', this.search, this);
    list.pointerHandler = ({ kind }, index) => {
      const player = this.players[index];
      if (kind === 'click' && player) this.openMenu(player);
    };
  }

  override afterShow(): void {
    super.afterShow();
    this.ui.input_name.text = '';
  }

  protected override draw(): void {
    const { players, ui } = this;
    ui.box_none.visible = players.length === 0;
    ui.list.fill(players.map((player) => personRecord(personOf(player))));
  }

  private get players(): readonly vorlane_pt.Pt_role_info_list[] {
    return m.social_m.model.found.value?.search_info_list ?? [];
  }

  private async search(): Promise<void> {
    const { input_name, btn_search } = this.ui;
    const name = input_name.text;
    if (!name) {
      refuse('请输入玩家名称');
      return;
    }
    const isDone = await busy(btn_search, () => m.social_m.socialSearch(name));
    // the next name can be typed at once; whoever does so already keeps it
    if (isDone && input_name.typed === name) input_name.text = '';
  }

  private openMenu(player: vorlane_pt.Pt_role_info_list): void {
    const { role_id } = player;
    personMenu(role_id, [look(personOf(player)), 'talk', 'befriend', 'block']);
  }
}
