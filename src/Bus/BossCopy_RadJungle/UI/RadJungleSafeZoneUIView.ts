import { WorldBossSafeZoneLayout } from '#layouts/Scenes/BossCopy/WorldBossSafeZone';
import { barWidth } from '../../BossCommon/contest/barWidth';
import { SafeZone } from '../../BossCommon/contest/SafeZone';
import { chat } from '../../BossCommon/contest/sideButtons';
import { levelOf } from './levelOf';
import { showRadiation } from './showRadiation';

/** Width of a boss's full life. */
const full = 126;

/** Over the garden: how much radiation one has taken up, and the way to each boss. */
export class RadJungleSafeZoneUIView extends SafeZone {
  static readonly _name = 'RadJungleSafeZoneUIView';
  static readonly layout = WorldBossSafeZoneLayout;
  protected override readonly buttons = [chat];
  /** The open series. */
  private series: number | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { rad_box, small_map, tap_tip, class_btns, moster_list } = this.ui;
    rad_box.visible = small_map.visible = true;
    tap_tip.visible = false;
    for (const [place, button] of class_btns.children.entries()) {
      button.on('click', () => this.choose(m.RadJungle_m.getClass()[place]), this);
    }
    moster_list.pointerHandler = ({ kind, target }, index) => {
      const row = m.RadJungle_m.bossesOf(this.series)[index];
      if (kind !== 'click' || !row) return;
      if (target.name === 'goto') void m.RadJungle_m.stay.enter(row.id);
      if (target.name === 'details') {
        void m.bossCommon_m.showBossDetail({
          bossId: row.boss_id[0] ?? 0,
          skin: m.st.getMonsterHeadIcon(row.boss_id[0]),
          name: row.name,
          rad_num: `${row.radiation_add}`,
          items: m.st.getGiftContItem(row.award[0]) ?? [],
        });
      }
    };
  }

  override afterShow(): void {
    super.afterShow();
    m.RadJungle_m.onBossInfoUpdate.add(this.draw, this);
    m.RadJungle_m.stay.contest.changed.add(this.draw, this);
    this.choose(m.RadJungle_m.getClass()[0]);
    m.RadJungle_m.lookout.add(this);
  }

  override afterHide(): void {
    m.RadJungle_m.lookout.remove(this);
    m.RadJungle_m.onBossInfoUpdate.remove(this.draw, this);
    m.RadJungle_m.stay.contest.changed.remove(this.draw, this);
    super.afterHide();
  }

  protected override leave(): Promise<unknown> {
    return m.common_tips.showTipsDialog({
      content: '确认离开副本？',
      sureBtn: { cb: () => void m.RadJungle_m.RBExitSafeZone() },
      cancelBtn: {},
    });
  }

  private choose(series: number | undefined): void {
    this.series = series;
    for (const [place, button] of this.ui.class_btns.children.entries()) {
      const light = button.getChildByName('light');
      if (light) light.visible = m.RadJungle_m.getClass()[place] === series;
    }
    this.draw();
  }

  private draw(): void {
    const { moster_list } = this.ui;
    showRadiation(this.ui);
    moster_list.fill(
      m.RadJungle_m.bossesOf(this.series).map((row) => {
        const { id, name, boss_id, radiation_add } = row;
        const { boss_now_hp = 0, boss_init_hp = 0 } = m.RadJungle_m.rbInfoListMap.get(id) ?? {};
        return {
          bossIcon: m.st.getMonsterHeadIcon(boss_id[0]),
          name,
          bossLevel: levelOf(row),
          rad_add: `辐射值：${radiation_add}`,
          cur_hp: { width: barWidth(boss_now_hp, boss_init_hp, full) },
        };
      }),
    );
  }
}
