import { GuildInfoViewLayout } from '#layouts/Scenes/Guild/GuildInfoView';
import type { vorlane_pt } from '#messages';
import { Colors } from '#src/Const/Colors';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { stateOf } from '../../Common/people/Person';
import { look, personMenu } from '../../Common/people/personMenu';
import { coverWhile } from '../../Common/touch/coverWhile';
import { tapRows } from '../../Common/touch/tapRows';
import { guildDots } from '../dots';
import { GuildTip, Office, officeNames } from '../GuildConst';
import { GuildApplyListDialog } from './GuildApplyListDialog';
import { GuildPage } from './GuildPage';
import { showGuildTip } from './GuildTipDialog';

type Member = vorlane_pt.Pt_New_role;

/** The guild's board and its members; whoever plays comes first. */
export class GuildInfoView extends GuildPage<GuildInfoViewLayout> {
  static readonly _name = 'GuildInfoView';
  static readonly layout = GuildInfoViewLayout;
  protected override readonly follows = [
    m.guild_m.model.info.changed,
    m.guild_m.model.applications.changed,
    m.guild_m.model.state.changed,
  ];
  private shown: readonly Member[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_apply, btn_alter, member_list } = this.ui;
    btn_apply.on('click', () => this.allow(Office.elder) && void m.uiMgr.showUI(GuildApplyListDialog), this);
    btn_alter.on('click', () => this.allow(Office.deputy) && showGuildTip(GuildTip.bulletin), this);
    tapRows(
      member_list,
      () => this.shown,
      (member) => this.openMenu(member),
    );
  }

  protected override load() {
    return coverWhile(this.model.info.load());
  }

  protected override draw(): void {
    const { ui, model } = this;
    const { value } = model.info;
    // who has just been sent away reads why before the page he knows
    if (!m.guild_m.isGuild) return;
    const [basics] = value?.bassinfo_list ?? [];
    ui.guild_name.text = basics?.faction_name ?? '';
    ui.guild_leader.text = basics?.faction_boss ?? '';
    ui.guild_mount.text = String(basics?.role_sum ?? '');
    ui.guild_lv.text = String(basics?.faction_lv ?? '');
    ui.guild_bulletin.text = value?.announcement ?? '';
    const { hangup_add_exp = 0 } = m.st.getGuildLvInfo(basics?.faction_lv) ?? {};
    ui.guild_percent.text = `${hangup_add_exp / 100}%`;
    ui.apply_dot.visible = guildDots.applications(model);
    this.shown = (value?.role_list ?? []).toSorted(
      (a, b) => a.is_online - b.is_online || a.position - b.position,
    );
    ui.member_list.fill(this.shown.map(rowOf));
  }

  /** Whether the player's office lets him do something; he is told if not. */
  private allow(lowest: Office): boolean {
    const isAllowed = this.model.office <= lowest;
    if (!isAllowed) refuse('权限不足');
    return isAllowed;
  }

  /** What can be done with a member. The player's office counts for nothing with those above him. */
  private openMenu(member: Member): void {
    const { faction_role_id, faction_role_name, position, hero_id, is_online } = member;
    const { office } = this.model;
    const rank = position >= office ? office : Office.member;
    const person = { role_id: faction_role_id, name: faction_role_name, hero_id, away: is_online };
    const appoint = { title: '任 命', cb: () => showGuildTip(GuildTip.appoint, member) };
    const expel = { title: '踢出兵团', cb: () => void this.model.expel(faction_role_id).then(explain) };
    personMenu(faction_role_id, [
      ...(rank <= Office.deputy ? [appoint] : []),
      look(person),
      'talk',
      'befriend',
      ...(rank <= Office.elder ? [expel] : []),
      'block',
    ]);
  }
}

function rowOf(member: Member, index: number) {
  const { faction_role_id, faction_role_name, position, role_combat, contribution_value, is_online } = member;
  const { text, color } = stateOf({ role_id: faction_role_id, name: '', hero_id: 0, away: is_online });
  return {
    member_bg: { alpha: index % 2 },
    post_icon: `uiRes/guild1/office_${position}.png`,
    member_name: faction_role_name,
    member_post: {
      text: officeNames[position] ?? '',
      color: position < Office.member ? Colors.YELLOW : Colors.GRAY,
    },
    member_power: numTranfer(role_combat) ?? '',
    member_contribution: String(contribution_value),
    member_status: { text, color },
  };
}
