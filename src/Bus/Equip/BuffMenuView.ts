import { realClock } from '#engine';
import { BuffMenuViewLayout } from '#layouts/Scenes/equip/BuffMenuView';
import type { vorlane_pt } from '#messages';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { QualityColor } from '#src/Const/QualityColor';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { format } from '#src/Torv/TorvCore/utils/format';
import { showHMS2 } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import { convertAll } from '#src/Torv/TorvEngine/EngineUI/richText/tags';
import { openItemsTip } from '../Common/goods/detailTips';
import { HeroPage } from '../Common/pages/HeroPage';
import { showWays } from '../Common/prices/showWays';
import { getKillExpPerCent } from './Buffs';

const second = 1000;
/** The world level rises slowly. */
const worldPeriod = 600_000;

/** What a hero has outside fights for a time, and where there is more. */
export class BuffMenuView extends HeroPage<BuffMenuViewLayout> {
  static readonly _name = 'BuffMenuUIView';
  static readonly layout = BuffMenuViewLayout;
  override layerType = LayerType.UseCommonTabViewLayer;
  private readonly buffs = m.equip_m.buffs;
  protected override readonly follows = [
    this.buffs.list.changed,
    this.buffs.world.changed,
    m.bag_m.item_num_change,
  ];
  /** The items that give buffs. */
  private readonly sources = [...m.st.table.cfg_item.rows.values()].filter(({ state_id }) => state_id);

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { sources, list_access } = this.ui;
    sources.pointerHandler = ({ kind }, index) => {
      const item = this.sources[index];
      if (kind === 'click' && item) void openItemsTip(item.id);
    };
    const views = new Set(this.sources.flatMap(({ acquire = [] }) => acquire));
    showWays(list_access, [...views], () => m.uiMgr.hideUI(BuffMenuView));
  }

  override afterShow(): void {
    super.afterShow();
    const first = m.role_m.getRoleByIndex(0)?.h_id;
    void this.showHeads(this.ui.role_box, undefined, first);
    realClock.loop(second, this, this.tick);
    realClock.loop(worldPeriod, this, this.askWorld);
  }

  override afterHide(): void {
    realClock.clear(this, this.tick);
    realClock.clear(this, this.askWorld);
    super.afterHide();
  }

  protected override load() {
    return [this.buffs.list.load(), this.buffs.world.load()];
  }

  protected override draw(): void {
    const buffs = this.buffs.of(this.hid);
    this.ui.buffList.fill(buffs.map((buff) => this.recordOf(buff)));
    this.ui.nothing.visible = this.buffs.list.value !== undefined && buffs.length <= 1;
    this.ui.sources.fill(
      this.sources.map(({ id, name, rare, src: skin, state_id }) => ({
        frame: rareFrameSrc[rare] ?? '',
        skin,
        name: { text: name, color: QualityColor[rare] ?? Colors.WHITE },
        desc: m.st.getStateFight(state_id?.[1])?.describe ?? '',
        num: `x${m.bag_m.getBagNumByItemId(id)}`,
      })),
    );
  }

  private recordOf(buff: vorlane_pt.Pt_Buff_NoFight) {
    if (buff.buff_id === 0) return this.worldRecord();
    const state = m.st.getStateFight(m.st.GetItemData(buff.buff_id)?.state_id?.[1]);
    const left = this.buffs.leftOf(buff);
    return {
      icon: state?.icon ?? '',
      name: state?.state_name ?? '',
      desc: state?.describe ?? '',
      timeLab: left > 0,
      time: left > 0 ? showHMS2(left) : '',
    };
  }

  private worldRecord() {
    const { world_level = 0, max_level = 0, ratio = 0 } = this.buffs.world.value ?? {};
    const text = (id: number, ...values: (number | string)[]): string =>
      convertAll(format(m.st.getLanguage(id), ...values));
    return {
      name: text(Language.COM_WORLD_LV_TITLE, world_level),
      desc: text(Language.COM_WORLD_LV_DESC, max_level, getKillExpPerCent(ratio)),
    };
  }

  /** What has run out is gone from the list. */
  private tick(): void {
    const buffs = this.buffs.of(this.hid).filter(({ flag, left_time }) => flag && left_time > 0);
    if (buffs.some((buff) => this.buffs.leftOf(buff) === 0)) void this.buffs.list.load();
    else if (buffs.length > 0) this.redraw();
  }

  private askWorld(): void {
    void this.buffs.world.load();
  }
}
