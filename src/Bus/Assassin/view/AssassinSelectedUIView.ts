/*
 * Draws the boxes that are in above those the bag can still give, each with its number and its
 * percent. Clicks change the shared picker in `m.assassin_m.boxes` directly, and its change signal
 * is followed here, as is that of the bag. The upgrade page reads the same picker, so nothing has
 * to be handed back on closing.
 */
import { AssassinSelectedViewLayout } from '#layouts/Scenes/Assassin/AssassinSelectedView';
import { Language } from '#src/Const/Language';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { format } from '#src/Torv/TorvCore/utils/format';
import { PopupView } from '../../Common/pages/PopupView';
import { boxPlaces } from './boxPlaces';

/** Puts boxes into the next step of a drone one by one, and takes them out again. What is in counts at once. */
export class AssassinSelectedUIView extends PopupView<AssassinSelectedViewLayout> {
  static readonly _name = 'AssassinSelectedUIView';
  static readonly layout = AssassinSelectedViewLayout;
  protected override readonly follows = [m.assassin_m.boxes.changed, m.bag_m.item_num_change];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { costList, selectedList, submitBtn, cancelBtn } = this.ui;
    const { boxes } = m.assassin_m;
    costList.pointerHandler = ({ kind }, place) => {
      if (kind === 'click') boxes.takeOut(place);
    };
    selectedList.pointerHandler = ({ kind }, index) => {
      // The index belongs to the filtered list, so it has to be looked up in `offered` and not in
      // `things`. A click does nothing once five boxes are in or the chance is 100.
      const stack = this.offered[index];
      if (kind === 'click' && stack && boxes.takesMore) boxes.put(stack.id);
    };
    // Both buttons only close: boxes that are in stay in, even on cancelling.
    for (const button of [submitBtn, cancelBtn]) button.on('click', this.close, this);
  }

  protected override draw(): void {
    const { ui, offered } = this;
    const { boxes } = m.assassin_m;
    ui.costList.fill(boxPlaces());
    ui.selectedList.fill(
      offered.map((stack) => {
        const { rare = 0, src = '' } = m.st.GetItemData(stack.base_id) ?? {};
        return {
          frame: rareFrameSrc[rare] ?? '',
          skin: src,
          num: `x${boxes.left(stack)}`,
          luck: `${boxes.luckOf(stack.base_id)}%`,
        };
      }),
    );
    ui.nullTip.visible = offered.length === 0;
    ui.lab_cost.text = format(m.st.getLanguage(Language.ASSASSIN_PROBILITY), boxes.chance);
  }

  /** Stacks of which some are left. */
  private get offered() {
    // Worked out anew on each access, since every box put in can use up a stack.
    const { boxes } = m.assassin_m;
    return boxes.things.filter((stack) => boxes.left(stack) > 0);
  }
}
