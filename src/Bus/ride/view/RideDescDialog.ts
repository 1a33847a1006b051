import { RefitDialogLayout } from '#layouts/Scenes/Ride/RefitDialog';
import { PopupView } from '../../Common/pages/PopupView';
import { parts } from '../ladders';
import { partNames } from '../partNames';

/** Lists what a hero has refitted, and what that gives him. */
export class RideDescDialog extends PopupView<RefitDialogLayout> {
  static readonly _name = 'RideDescDialog';
  static readonly layout = RefitDialogLayout;

  override onUpdateUI(hid: number): void {
    const rows = parts.flatMap((part) => m.ride_m.refitOf(hid, part) ?? []);
    const refitted = rows.filter(({ lv }) => lv > 0);
    this.ui.nothing.visible = refitted.length === 0;
    this.ui.engineList.fill(
      refitted.map(({ part_id, lv, attribute }) => ({
        name: partNames[part_id - 1] ?? '',
        level: `LV${lv}`,
        gain: attribute
          .map(([id, value]) => `${m.st.getRoleSumAttr(id)?.display_name ?? ''}  + ${value}`)
          .join('  '),
      })),
    );
  }
}
