import { RideMainViewLayout } from '#layouts/Scenes/Ride/RideMainView';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import type { IT_ride } from '#tables';
import SkillDescDialog from '../../Common/goods/SkillDesDialog';
import { LiveView } from '../../Common/pages/LiveView';
import { showRules } from '../../Common/pages/showRules';
import { dressButton } from '../../Common/touch/smallButton';
import { UID3ModelShowComp } from '../../Common/UID3ModelShowComp';

/** Frame of the chosen mount, and of the others. */
const frames = { chosen: 'uiRes/common2/ty_clip_select_01.png', other: 'uiRes/common2/ty_lab_quality.png' };
const namelessIcon = 'uiRes/ride/img_car_icon01.png';

/** The garage: all mounts, and of the chosen one what it gives and how one comes by it. */
export class RideMainView extends LiveView<RideMainViewLayout> {
  static readonly _name = 'RideMainView';
  static readonly layout = RideMainViewLayout;
  /** The stage of the models. */
  static readonly ress = [
    'd3Res/d3Scenes/character_gene.ls',
    'res/atlas/uiRes/ride.atlas',
    'res/atlas/uiRes/skill.atlas',
  ];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.ride_m.model.rides.changed];
  /** Ids in the order of the list, which stays until the next show or the next key. */
  private order: readonly number[] = [];
  /** How many were activated when it was made. */
  private activated = 0;
  private chosen = 0;
  /** Whose model shows. */
  private shown = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { ride_icon_list, list_skill, btn_ride, box_buy, rule_tips } = this.ui;
    ride_icon_list.pointerHandler = ({ kind }, index) => {
      if (kind !== 'click') return;
      this.chosen = this.order[index] ?? 0;
      this.redraw();
    };
    list_skill.pointerHandler = ({ kind }, index) => {
      const skill = this.row?.ride_skill_id[index];
      if (kind === 'click' && skill) SkillDescDialog.onShow(skill);
    };
    btn_ride.on('click', () => void this.press(btn_ride, () => this.drive()), this);
    box_buy.on('click', this.findKey, this);
    rule_tips.on('click', () => showRules(Language.RIDE_RULE, Language.RIDE_RULE_DES_1), this);
  }

  override afterShow(): void {
    this.order = [];
    this.shown = 0;
    super.afterShow();
    this.preview?.show();
  }

  protected override load() {
    return m.ride_m.model.rides.load();
  }

  protected override draw(): void {
    const { states, ui } = this;
    if (this.order.length === 0 || this.activated !== states.size) this.arrange();
    ui.ride_icon_list.fill(this.order.map((id) => this.cellOf(id)));
    const { row, way } = this;
    if (!row) return;
    const isActive = states.has(row.ride_id);
    const isDriven = states.get(row.ride_id) === 1;
    ui.label_ride_name.text = row.ride_name;
    ui.img_riding.visible = isDriven;
    ui.label_active.text = isActive ? '已激活' : '未激活';
    ui.label_active.color = isActive ? Colors.GAIN : Colors.LOSS;
    ui.list_attr.fill(
      row.ride_attribute.map(([id, value]) => ({
        name: `所有角色${m.st.getRoleSumAttr(id)?.display_name ?? ''}`,
        add: ` +${value}`,
      })),
    );
    ui.list_skill.fill(row.ride_skill_id.map((id) => ({ icon: m.st.getSkillSkin(id) ?? '' })));
    ui.btn_ride.visible = isActive;
    // amber would ask to press what takes something away
    dressButton(ui.btn_ride, isDriven ? 'blue' : 'yellow', isDriven ? '取消驾驶' : '驾驶');
    ui.way.text = way?.name ?? '';
    ui.box_buy.visible = !isActive && way !== undefined;
    this.showModel(row);
  }

  /** Activated mounts with 1 for the driven one. */
  private get states(): ReadonlyMap<number, number> {
    const rides = m.ride_m.model.rides.value?.ride_msg ?? [];
    return new Map(rides.map(({ ride_id, state }) => [ride_id, state]));
  }

  private get row(): IT_ride | undefined {
    return m.st.getRideItem(this.chosen);
  }

  private get preview(): UID3ModelShowComp | null {
    return this.ui.hero_show_box.getScript(UID3ModelShowComp);
  }

  /** The view in which one gets the key of the chosen mount. */
  private get way() {
    const keys = [...m.st.getAllItem().values()];
    const key = keys.find(
      ({ activation, activation_id }) => activation && activation_id?.[0] === this.chosen,
    );
    return m.st.getUIViewItem(key?.acquire?.[0]);
  }

  /** The driven one comes first, then the others that are activated. */
  private arrange(): void {
    const { states } = this;
    const rank = (id: number): number => states.get(id) ?? -1;
    const ids = [...m.st.getAllRideItem().values()].map(({ ride_id }) => ride_id);
    this.order = ids.sort((a, b) => rank(b) - rank(a) || a - b);
    this.activated = states.size;
    this.chosen = this.order[0] ?? 0;
  }

  private cellOf(id: number) {
    const { ride_icon, ride_name = '' } = m.st.getRideItem(id) ?? {};
    const isActive = this.states.has(id);
    return {
      bg: id === this.chosen ? frames.chosen : frames.other,
      icon: { skin: ride_icon || namelessIcon, grey: !isActive, alpha: isActive ? 1 : 0.5 },
      name: { text: ride_name, color: isActive ? Colors.WHITE_BRIGHT : Colors.GRAY },
      tag: this.states.get(id) === 1,
    };
  }

  private showModel({ ride_id, ride_mode_id }: IT_ride): void {
    if (this.shown === ride_id) return;
    this.shown = ride_id;
    this.preview?.showModel(m.st.getModelRes(ride_mode_id) ?? []);
  }

  /** Gets into the chosen mount, or out of it. */
  private drive(): Promise<Answer<unknown>> {
    const { chosen } = this;
    const { model } = m.ride_m;
    return this.states.get(chosen) === 1 ? model.removeRide(chosen) : model.driveRide(chosen);
  }

  private findKey(): void {
    const { way } = this;
    if (way) void m.main_m.openViewById(way.id, () => m.common_tab.hideETabView());
  }
}
