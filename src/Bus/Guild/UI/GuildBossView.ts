import { realClock, set } from '#engine';
import { GuildBossViewLayout } from '#layouts/Scenes/Guild/GuildBossView';
import type { vorlane_pt } from '#messages';
import { ECopy } from '#src/Const/ECopy';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { showRewards } from '../../Common/goods/showRewards';
import { BossState } from '../GuildConst';
import { GuildBossRewardShowView } from './GuildBossRewardShowView';
import { GuildPage } from './GuildPage';
import { GuildBossDpsView } from './guildBossDpsView';

type Entry = vorlane_pt.Pt_faction_boss;

/** ms between two looks at the bosses. */
const pace = 1000;

/** The bosses of the guilds; the open row shows who waits there, and who has been there already. */
export class GuildBossView extends GuildPage<GuildBossViewLayout> {
  static readonly _name = 'GuildBossView';
  static readonly layout = GuildBossViewLayout;
  protected override readonly follows = [this.model.bosses.changed, this.model.system.changed];
  private isAsking = false;
  /** Whose row was open last; the first one opens by itself. */
  private shown: number | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_boss, detail, btn_award, btn_vip, btn_challenge } = this.ui;
    set(list_boss, { combox: detail, space: -4 });
    // who reads the ranking leaves the rows as they are
    let isReading = false;
    list_boss.judgeFunc = () => {
      if (!isReading) this.redraw();
      return !isReading;
    };
    list_boss.pointerHandler = ({ kind, target }, index) => {
      if (kind === 'down') isReading = target.name === 'btn_rank';
      const entry = m.guild_m.bosses.list[index];
      if (kind === 'click' && entry && isReading) void openWith(GuildBossDpsView, entry.boss_id);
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
    realClock.loop(pace, this, this.look);
  }

  override afterHide(): void {
    realClock.clear(this, this.look);
    super.afterHide();
  }

  protected override load() {
    return this.model.bosses.load();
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
    boss_says.text = m.st.getMoster(boss)?.desc?.match(/「.*?」/)?.[0] ?? '';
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

  /** How the bosses are each second; without words when that can't be had. */
  private async look(): Promise<void> {
    if (this.isAsking) return;
    this.isAsking = true;
    await this.model.bosses.load();
    this.isAsking = false;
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
