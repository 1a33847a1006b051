import { GuildListViewLayout } from '#layouts/Scenes/Guild/GuildListView';
import type { vorlane_pt } from '#messages';
import { Colors } from '#src/Const/Colors';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { manyTaps } from '../../Common/touch/busy';
import { tapRows } from '../../Common/touch/tapRows';
import { ApplyState, GuildTip, Office } from '../GuildConst';
import { GuildPage } from './GuildPage';
import { showGuildTip } from './GuildTipDialog';

const [blue, grey] = ['uiRes/common2/ty_btn _bule_plane1.png', 'uiRes/common2/ty_btn _gary_plane1.png'];
const best = 3;

/** The guilds of the server, the highest first; whoever has none asks to be taken in. */
export class GuildListView extends GuildPage<GuildListViewLayout> {
  static readonly _name = 'GuildListView';
  static readonly layout = GuildListViewLayout;
  protected override readonly follows = [m.guild_m.model.list.changed, m.guild_m.model.state.changed];
  private shown: readonly vorlane_pt.Pt_Faction_info[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_create, btn_all_apply, btn_dis_guild, list_guild } = this.ui;
    btn_create.on('click', () => showGuildTip(GuildTip.create), this);
    btn_all_apply.on('click', () => void this.press(btn_all_apply, () => this.model.applyToAll()), this);
    btn_dis_guild.on('click', this.askToLeave, this);
    tapRows(
      list_guild,
      () => this.shown,
      ({ apply_state, faction_id }, target) => {
        if (target.name !== 'btn_apply' || apply_state === ApplyState.barred) return;
        const isAsked = apply_state === ApplyState.asked;
        const act = () => (isAsked ? this.model.withdraw(faction_id) : this.model.apply(faction_id));
        // the same button takes back what it has asked for
        void this.press(target, act, manyTaps);
      },
    );
  }

  protected override load() {
    return this.model.list.load();
  }

  protected override draw(): void {
    const { ui, model } = this;
    const { isGuild } = m.guild_m;
    ui.btn_dis_guild.visible = isGuild;
    ui.btn_dis_guild.label = model.office === Office.leader ? '解散兵团' : '退出兵团';
    ui.box_no_guild.visible = !isGuild;
    this.shown = (model.list.value?.faction_list ?? []).toSorted(
      (a, b) => b.faction_lv - a.faction_lv || b.create_time - a.create_time,
    );
    ui.list_guild.fill(this.shown.map(rowOf));
  }

  private askToLeave(): void {
    const { model } = this;
    const isLeader = model.office === Office.leader;
    const leave = async (): Promise<Answer<unknown>> => {
      const answer = await (isLeader ? model.dissolve() : model.leave());
      if (answer.ok) await m.guild_m.moveIn();
      return answer;
    };
    void m.common_tips.showTipsDialog({
      content: isLeader ? '是否解散兵团' : '是否退出兵团',
      sureBtn: {
        btnName: isLeader ? '解 散' : '退 出',
        cb: () => void this.press(this.ui.btn_dis_guild, leave),
      },
      cancelBtn: {},
    });
  }
}

function rowOf(guild: vorlane_pt.Pt_Faction_info, index: number) {
  const { faction_name, faction_lv, role_sum, need_combat, apply_state } = guild;
  const cloth = { skin: `uiRes/guild/lab_sects_list_0${index + 1}.png`, alpha: 1 };
  const stripe = { skin: 'uiRes/guild/stripe.png', alpha: index % 2 ? 0 : 1 };
  const isBarred = apply_state === ApplyState.barred;
  return {
    item_rank: String(index + 1),
    item_bg: index < best ? cloth : stripe,
    item_name: faction_name,
    item_lv: `Lv.${faction_lv}`,
    item_num: `${role_sum}/${m.st.getGuildLvInfo(faction_lv)?.member_num ?? role_sum}`,
    item_limit: {
      text: need_combat > 0 ? `${need_combat}万` : '无限制',
      color: isBarred && need_combat > 0 ? Colors.RED : '#FFFFFF',
    },
    btn_apply: {
      skin: isBarred ? grey : blue,
      label: apply_state === ApplyState.asked ? '撤 销' : '申 请',
    },
  };
}
