/*
 * Carries what the drone pages share: the list of drones with its arrows, the model, the name and
 * the rules. A click in the list only changes the choice in `m.assassin_m`. The pages don't keep a
 * choice of their own, so draw asks for it each time, marks its cell and hands the drone to the
 * subclass through drawDrone. Subclasses also decide which cells get a dot.
 */
import type { Node } from '#engine';
import type { AssassinMainViewLayout } from '#layouts/Scenes/Assassin/AssassinMainView';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { LiveView } from '../../Common/pages/LiveView';
import { showRules } from '../../Common/pages/showRules';
import { stripArrows } from '../../Common/pages/stripArrows';
import { UID3ModelShowComp } from '../../Common/UID3ModelShowComp';
import { DroneState } from '../AssassinDefines';
import type { AssassinItem } from '../AssassinItem';

type Shared = 'childBoxList' | 'leftArrow' | 'rightArrow' | 'box_model' | 'helpBtn' | 'label_name';
/**
 * Asks only for the nodes used here, so layouts that differ in all else can share the base.
 */
type DroneLayout = Node & Pick<AssassinMainViewLayout, Shared>;

/**
 * One model stands for all drones, so it is set on showing and not on each choice.
 */
const model = 'd3Res/d3Models/UAV_prefab.lh';

/** A page with all drones, of which the chosen one is on the stage. */
export abstract class DronePage<L extends DroneLayout> extends LiveView<L> {
  /** The stage of the models, and pictures of drones. */
  static readonly ress = ['d3Res/d3Scenes/character_gene.ls', 'res/atlas/uiRes/assassin.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [
    m.assassin_m.weapons.changed,
    m.assassin_m.boxes.changed,
    m.bag_m.item_num_change,
  ];
  /** Text of the page's rules. */
  protected abstract readonly rules: number;
  /**
   * Set in afterInit, as it needs the nodes of the layout; until then draw passes over it.
   */
  private showArrows: (() => void) | undefined;

  /** Shows the rest of the chosen drone. */
  protected abstract drawDrone(drone: AssassinItem): void;
  /** Whether a drone in the list has a dot. */
  protected abstract hasDot(drone: AssassinItem): boolean;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { childBoxList, leftArrow, rightArrow, helpBtn } = this.ui;
    childBoxList.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') m.assassin_m.setSelectItem(index);
    };
    this.showArrows = stripArrows(childBoxList, leftArrow, rightArrow);
    helpBtn.on('click', () => showRules(Language.ASSASSIN_RULE, this.rules), this);
  }

  override afterShow(): void {
    // Each showing starts at the first drone, whichever was chosen before, on this page or another
    // that shares the choice.
    m.assassin_m.setSelectItem(0);
    super.afterShow();
    this.preview?.show();
    this.preview?.showModel(model);
  }

  protected override load() {
    return m.assassin_m.weapons.load();
  }

  protected override draw(): void {
    const { childBoxList, label_name } = this.ui;
    const chosen = m.assassin_m.getcurAssassinData();
    childBoxList.fill(m.assassin_m.AssassinIems.map((drone) => this.cellOf(drone, drone.id === chosen?.id)));
    // Comes after the filling, so that the arrows go by the new cells, and before the return, so
    // that they are right for an empty list too.
    this.showArrows?.();
    // Without a chosen drone the name and the rest are left as they are, and subclasses can count
    // on getting one.
    if (!chosen) return;
    label_name.text = chosen.row.name;
    this.drawDrone(chosen);
  }

  private get preview(): UID3ModelShowComp | null {
    return this.ui.box_model.getScript(UID3ModelShowComp);
  }

  private cellOf(drone: AssassinItem, selectFrame: boolean) {
    const { row, state } = drone;
    const grey = state.activaty_state === DroneState.asleep;
    // Quality comes from the item that wakes the drone, the first in `activate`; without item data
    // it is 0.
    const { rare = 0 } = m.st.GetItemData(row.activate[0]?.[0]) ?? {};
    // A drone on rail 2 has type 2 and gets picture 02 with the number 2. Type 0 means no rail and
    // hides the mark.
    return {
      itemQuality: { skin: rareFrameSrc[rare] ?? '', grey },
      itemIcon: { skin: row.icon, grey },
      slotSort: state.type
        ? { visible: true, skin: `uiRes/assassin/tab_weapon_0${state.type}.png`, slotNum: String(state.type) }
        : false,
      selectFrame,
      itemRedDot: this.hasDot(drone),
    };
  }
}
