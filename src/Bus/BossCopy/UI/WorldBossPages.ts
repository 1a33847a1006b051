import { type Button, realClock } from '#engine';
import type { WorldBossViewLayout } from '#layouts/Scenes/BossCopy/WorldBossView';
import { ResConfig } from '#src/Config/ResConfig';
import { worldBossReturns } from '#src/Const/bossReturns';
import { Toast } from '#src/core/utils/Toast';
import { showHMS } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import { refuse, tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_instanceBossWorld } from '#tables';
import { BossList, type BossListLayout } from '../../BossCommon/UI/BossList';
import { busy } from '../../Common/touch/busy';

/** ms until one tip has made room for the next. */
const tipTime = 1300;

/** What page and popup have in common. */
interface PagesLayout extends BossListLayout {
  readonly bossList: WorldBossViewLayout['bossList'];
  readonly last_owner: WorldBossViewLayout['last_owner'];
  readonly returns_in: WorldBossViewLayout['returns_in'];
  readonly detailsDrop: Button;
}

/** The world bosses of the open series. */
export abstract class WorldBossPages<L extends PagesLayout> extends BossList<L, IT_instanceBossWorld> {
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  protected readonly bosses = m.wboss_m.bosses;
  protected override readonly follows = [this.bosses.onBossInfoUpdate];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { detailsDrop, bossList } = this.ui;
    detailsDrop.on('click', () => this.chosen && m.wboss_m.showBossRewardUI(this.dropsOf(this.chosen)), this);
    bossList.buttons = ['log', 'checkBox'];
    bossList.pointerHandler = ({ kind, target }, index) => {
      const row = this.rows[index];
      if (kind !== 'click' || !row) return;
      if (target.name === 'log') void m.wboss_m.showWbLogUI(row.id);
      if (target.name === 'checkBox') void busy(target, () => this.follow(row.id));
    };
  }

  override afterShow(): void {
    super.afterShow();
    m.wboss_m.lookout.add(this);
  }

  override afterHide(): void {
    m.wboss_m.lookout.remove(this);
    super.afterHide();
  }

  protected override get rows() {
    return this.bosses.wbData[this.bosses.wbPageIndex] ?? [];
  }

  protected override bossOf({ boss_id: [boss] }: IT_instanceBossWorld): number | undefined {
    return boss;
  }

  protected override onChoice(index: number): void {
    this.bosses.wbSelectedIndex = index;
  }

  protected override drawRows(rows: readonly IT_instanceBossWorld[]): void {
    const { chosen } = this;
    this.ui.bossList.fill(rows.map((row) => this.recordOf(row, row === chosen)));
  }

  protected override drawDetails(row: IT_instanceBossWorld): void {
    const { ui } = this;
    const entry = this.bosses.wbInfoListMap.get(row.id);
    ui.startBtn.grey = this.bosses.isCanEnter(row);
    ui.last_owner.text = entry ? (entry.role_info_list[0]?.nickname ?? '还没有人') : '';
    ui.returns_in.text = `${worldBossReturns / 60}分钟回来`;
  }

  protected override fight(row: IT_instanceBossWorld): void {
    const { isPLfull } = this.bosses;
    if (isPLfull) refuse('疲劳值已满');
    if (this.bosses.isCD(row.id)) refuse('副本冷却中');
    else if (this.bosses.isCanEnter(row)) refuse('等级不足');
    else {
      void busy(this.ui.startBtn, () => {
        if (isPLfull) realClock.once(tipTime, this, () => tell('这次只帮忙，没有掉落'));
        return this.go(row);
      });
    }
  }

  /** Leads to a boss that can be fought. */
  protected abstract go(row: IT_instanceBossWorld): Promise<unknown>;

  private async follow(copy: number): Promise<void> {
    const answer = await this.bosses.focusOn(copy);
    if (!answer.ok) return this.refused(answer);
    if (this.bosses.wbInfoListMap.get(copy)?.focus_falg === 1) Toast.Show('关注成功！');
    else refuse('取消成功！');
    this.redraw();
  }

  private recordOf(row: IT_instanceBossWorld, isChosen: boolean) {
    const entry = this.bosses.wbInfoListMap.get(row.id);
    const [heroes = 0, level = 0] = row.lvl_limit;
    const isOpen = Boolean(m.YMain.isLimit(level, heroes));
    const share = entry ? Math.round((1e4 * entry.boss_now_hp) / entry.boss_init_hp) / 1e4 || 0 : 0;
    const isAlive = entry?.boss_alive === 1;
    const life = isAlive ? `${Math.round(share * 100)}%` : entry ? showHMS(entry.cool_time) : '';
    const monster = m.st.getMoster(this.bossOf(row));
    return {
      bg: !isChosen,
      selectedBg: isChosen,
      bossIcon2: m.st.getMonsterHeadIcon(monster?.id),
      name: row.name,
      bossLevel: monster?.lv ? `怪物等级：${monster.lv}级` : '',
      hpPro: { visible: entry !== undefined, value: isAlive ? share : 0, grey: !isAlive },
      hpProVal: { text: life, color: isAlive ? '#fcf5f5' : '#dd1a1a' },
      bossPerson: `${entry?.team_num ?? ''}`,
      checkTip: isOpen,
      checkBox: isOpen && { checked: entry?.focus_falg === 1 },
      log: isOpen,
      openTip: { visible: !isOpen, text: `${heroes}个角色达到${level}级开启` },
    };
  }
}
