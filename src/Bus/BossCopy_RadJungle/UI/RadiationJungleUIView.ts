import { RadiationJungleViewLayout } from '#layouts/Scenes/BossCopy/RadiationJungleView';
import { ResConfig } from '#src/Config/ResConfig';
import { jungleBossReturns } from '#src/Const/bossReturns';
import { LayerType } from '#src/Const/LayerType';
import { showHMS } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_instanceBossRadiation } from '#tables';
import { BossList } from '../../BossCommon/UI/BossList';
import { SeriesButtons } from '../../BossCommon/UI/SeriesButtons';
import { openItemsTip } from '../../Common/goods/detailTips';
import { itemThing } from '../../Common/goods/things';
import { owned } from '../../Common/prices/purse';
import { busy } from '../../Common/touch/busy';
import { levelOf } from './levelOf';

/** Width of a boss's full life. */
const full = 109;
/** Where the entry button stands, alone and beside the ticket. */
const [alone, beside] = [241, 297];

/** The bosses of the garden, place by place, and the way in. */
export class RadiationJungleUIView extends BossList<RadiationJungleViewLayout, IT_instanceBossRadiation> {
  static readonly _name = 'RadiationJungleUIView';
  static readonly layout = RadiationJungleViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [
    m.RadJungle_m.onBossInfoUpdate,
    m.RadJungle_m.entries.changed,
    m.bag_m.item_num_change,
  ];
  /** The open place of the garden, from 0. */
  private place = 0;
  private series!: SeriesButtons;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { bossList, cost_item } = this.ui;
    this.series = new SeriesButtons(this.ui, (place) => this.turnTo(place));
    bossList.buttons = ['log'];
    bossList.pointerHandler = ({ kind, target }, index) => {
      const row = this.rows[index];
      if (kind === 'click' && row && target.name === 'log') void m.RadJungle_m.showWbLogUI(row.id);
    };
    cost_item.on('click', () => void openItemsTip(m.RadJungle_m.entries.item_cost?.[0] ?? 0), this);
  }

  override afterShow(): void {
    super.afterShow();
    m.RadJungle_m.lookout.add(this);
    this.turnTo(0);
  }

  override afterHide(): void {
    m.RadJungle_m.lookout.remove(this);
    super.afterHide();
  }

  protected override load() {
    return m.RadJungle_m.getEntryNum();
  }

  protected override get rows() {
    return m.RadJungle_m.bossesOf(m.RadJungle_m.getClass()[this.place]);
  }

  protected override bossOf({ boss_id: [boss] }: IT_instanceBossRadiation): number | undefined {
    return boss;
  }

  protected override drawRows(rows: readonly IT_instanceBossRadiation[]): void {
    this.ui.bossList.fill(rows.map((row) => this.recordOf(row)));
  }

  protected override draw(): void {
    super.draw();
    const { ui } = this;
    const { canEntryNum, MaxEntryNum, isFirst, isOpen, item_cost } = m.RadJungle_m.entries;
    ui.chanllenge.text = `${canEntryNum}/${MaxEntryNum}`;
    ui.chanllenge.color = canEntryNum > 0 ? '#ffffff' : '#f71e1e';
    ui.startBtn.label = isFirst ? '免费进入' : '进 入';
    ui.startBtn.x = isFirst ? alone : beside;
    const dot = ui.startBtn.getChildByName('dot');
    if (dot) dot.visible = isOpen;
    ui.cost_item.visible = !isFirst;
    const [item = 0, needed = 0] = item_cost ?? [];
    const [ticket] = itemThing([item]);
    const has = owned(item);
    ui.cost_item.data = {
      frame: ticket?.frame,
      icon: ticket?.skin,
      num: { text: `${has}/${needed}`, color: has >= needed ? '#7bcc25' : '#cc3a1d' },
    };
  }

  protected override drawDetails({ id }: IT_instanceBossRadiation): void {
    const entry = m.RadJungle_m.rbInfoListMap.get(id);
    this.ui.last_owner.text = entry ? (entry.role_info_list[0]?.nickname ?? '还没有人') : '';
    this.ui.returns_in.text = `${jungleBossReturns / 60}分钟回来`;
  }

  protected override fight(): void {
    const { canEntryNum, isFirst, isOpen } = m.RadJungle_m.entries;
    if (canEntryNum === 0) refuse('挑战次数已用完，每天凌晨5点重置！');
    else if (!isFirst && !isOpen) refuse('道具不足');
    else void busy(this.ui.startBtn, () => this.enter());
  }

  private async enter(): Promise<void> {
    if (await m.RadJungle_m.maincityEntrySafeZone()) void m.RadJungle_m.getEntryNum();
  }

  private turnTo(place: number): void {
    this.place = place;
    this.series.light(place);
    this.open(0);
  }

  private recordOf(row: IT_instanceBossRadiation) {
    const { id, name, boss_id, radiation_add } = row;
    const entry = m.RadJungle_m.rbInfoListMap.get(id);
    const { boss_alive = 1, boss_now_hp = 0, boss_init_hp = 0, cool_time } = entry ?? {};
    const share = Math.ceil((100 * boss_now_hp) / boss_init_hp || 0);
    const isAlive = boss_alive === 1;
    return {
      bossIcon: m.st.getMonsterHeadIcon(boss_id[0]),
      if_dead: !isAlive,
      name,
      bossLevel: levelOf(row),
      hpGround: entry !== undefined,
      hpPro: { width: (full * share) / 100, grey: !isAlive },
      hpProVal: entry && isAlive ? `${share}%` : '',
      count_down: isAlive ? false : { visible: true, text: showHMS(cool_time ?? 0) },
      bossPerson: `${entry?.team_num ?? ''}`,
      rad_add: `辐射值：${radiation_add}`,
    };
  }
}
