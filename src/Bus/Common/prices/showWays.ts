import type { Image, Label, List, Node, RecordOf } from '#engine';
import { MainViewState } from '#src/Const/MainViewState';
import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';

/** Rows of the kit's `wayRow`. */
type WayList = List<Node, RecordOf<[Node, { icon: Image; label: Label }]>>;

/**
 * Lists views where the player gets something; a tap leads there. `leave` closes what he comes from, before the view
 * opens. One that is still closed says so.
 */
export function showWays(list: WayList, views: readonly number[], leave: () => void): void {
  const rows = views.flatMap((id) => m.st.getUIViewItem(id) ?? []);
  list.fill(rows.map(({ btnpath: icon = '', name: label }) => ({ icon, label })));
  list.pointerHandler = ({ kind }, index) => {
    const row = rows[index];
    if (kind === 'click' && row) void goTo(row.id, leave);
  };
}

async function goTo(view: number, leave: () => void): Promise<void> {
  if (view === UIViewOpenID.CHARGE) {
    // comes back to the page
    leave();
    await m.shop.showReChargeView();
    return;
  }
  if (m.main_m.curViewState === MainViewState.NONE) {
    refuse('先离开这里再去');
    return;
  }
  const isOpen = await m.main_m.openViewById(view, () => {
    leave();
    m.common_tab.hideETabView();
  });
  // the view was there already, under what the player comes from
  if (isOpen) leave();
}
