import { set } from '#engine';
import { GuildBossViewLayout } from '#layouts/Scenes/Guild/GuildBossView';
import type { vorlane_pt } from '#messages';
import { ECopy } from '#src/Const/ECopy';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { saysOf } from '../../BossCommon/UI/saysOf';
import { showRewards } from '../../Common/goods/showRewards';
import { BossState } from '../GuildConst';
import { GuildBossRewardShowView } from './GuildBossRewardShowView';
import { GuildPage } from './GuildPage';
import { GuildBossDpsView } from './guildBossDpsView';

type Entry = vorlane_pt.Pt_faction_boss;

/** The bosses of the guilds; the open row shows who waits there, and who has been there already. */
export class GuildBossView extends GuildPage<GuildBossViewLayout> {
  static readonly _name = 'GuildBossView';
  static readonly layout = GuildBossViewLayout;
  protected override readonly follows = [this.model.bosses.changed, this.model.system.changed];
  /** Whose row was open last; the first one opens by itself. */
  private shown: number | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_boss, detail, btn_award, btn_vip, btn_challenge } = this.ui;
    set(list_boss, { combox: detail, space: -4 });
    list_boss.buttons = ['btn_rank'];
    list_boss.judgeFunc = () => {
      this.redraw();
      return true;
    };
    list_boss.pointerHandler = ({ kind, target }, index) => {
      const entry = m.guild_m.bosses.list[index];
      if (kind === 'click' && entry && target.name === 'btn_rank') {
        void openWith(GuildBossDpsView, entry.boss_id);
      }
    };
    btn_award.on(
      'click',
      () => this.chosen && void openWith(GuildBossRewardShowView, this.chosen.boss_id),
      this,
    );
    btn_vip.visible = m.vip.hasVipFunc(ECopy.GuildBoss);
    btn_vip.on('click', () => m.guild_m.bosses.chooseVip(), this);
    btn_challenge.on('click', this.challenge, this);
  }

  override afterShow(): void {
    super.afterShow();
    this.ui.list_boss.clearSelection();
    this.shown = undefined;
    m.guild_m.bosses.lookout.add(this);
  }

  override afterHide(): void {
    m.guild_m.bosses.lookout.remove(this);
    super.afterHide();
  }

  protected override load() {
    return m.guild_m.bosses.lookout.look();
  }

  protected override draw(): void {
    const { list } = m.guild_m.bosses;
    const { list_boss } = this.ui;
    list_boss.fill(list.map(recordOf));
    if (list_boss.selectedIndex < 0 && this.shown === undefined && list.length > 0) {
      list_boss.forceSelect(Math.max(0, list.findIndex(isOpen)));
    }
    const { chosen } = this;
    this.shown = chosen?.boss_id ?? this.shown;
    if (chosen) this.drawDetail(chosen);
  }

  /** The boss whose row is open. */
  private get chosen(): Entry | undefined {
    return m.guild_m.bosses.list[this.ui.list_boss.selectedIndex];
  }

  private drawDetail(entry: Entry): void {
    const { figure, boss_says, boss_hp, boss_hp_num, people_here, list_award, btn_challenge } = this.ui;
    const { boss_id, boss_hp: life, init_hp, list } = entry;
    const row = m.st.getGuildBoss(boss_id);
    const boss = row?.boss_id[0]?.[0];
    const share = life / init_hp || 0;
    set(figure, { skin: m.st.getMonsterBodyPic(boss) ?? '', grey: !isOpen(entry) });
    boss_says.text = saysOf(boss);
    boss_hp.value = share;
    boss_hp_num.text = `${Math.ceil(share * 100)}%`;
    const people = list.reduce((sum, { people_num }) => sum + people_num, 0);
    people_here.text = `${list.length}个兵团·${people}人`;
    btn_challenge.grey = !isOpen(entry);
    showRewards(list_award, { items: m.st.getGiftAllItemsAndGenes(row?.join_award[0]).items ?? [] });
  }

  private challenge(): void {
    const { chosen } = this;
    if (!chosen || !isOpen(chosen)) return;
    void this.press(this.ui.btn_challenge, () => m.guild_m.bosses.join(chosen));
  }
}

const isOpen = ({ type }: Entry): boolean => type === BossState.open;

function recordOf(entry: Entry) {
  const { boss_id, type, list } = entry;
  const row = m.st.getGuildBoss(boss_id);
  const own = list.find(({ name }) => name === m.guild_m.model.system.known()?.faction_name);
  return {
    icon: { skin: m.st.getMonsterHeadIcon(row?.boss_id[0]?.[0]), grey: !isOpen(entry) },
    boss_name: row?.boss_name ?? '',
    revive: `每日${row?.resurrection ?? ''}复活`,
    people_num: `兵团参与人数：${own?.people_num ?? 0}`,
    killed: type === BossState.killed,
    dot: isOpen(entry),
  };
}
