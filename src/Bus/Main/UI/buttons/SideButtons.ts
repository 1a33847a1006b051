import { exponentialOut, set, tween } from '#engine';
import type { MainViewLayout } from '#layouts/Scenes/MainView';
import { MainViewState } from '#src/Const/MainViewState';
import { UE } from '#src/Const/UE';
import { outlastTap } from '../../../Common/touch/outlastTap';
import type { BtnGroup, BtnItem } from '../../BtnItem';
import { ButtonList } from './ButtonList';
import { SideColumn } from './SideColumn';

/** Where the highlight of new buttons turns, in the right and the left column. */
const rightGlow = { x: -1, y: -15 };
const leftGlow = { x: 6, y: 4 };
/** It turns close around the sign, clear of the words below and above. */
const glowSize = 0.74;

/** Stage units that squad, task and arrow need below the left column. */
const belowLeft = 524;

/** The columns at both edges of the main screen, and the arrow that folds the left one. */
export class SideButtons {
  private readonly left: SideColumn;
  private readonly right: SideColumn;

  constructor(
    private readonly ui: MainViewLayout,
    private readonly onClick: (item: BtnItem) => void,
    /** Shows the buttons of the left column anew. */
    private readonly redrawLeft: () => void,
  ) {
    // further columns grow away from the edge
    ui.right_btn_list.init(true);
    ui.left_btn_list.init(false);
    this.right = new SideColumn(this.columnOf(ui.right_btn_list, rightGlow));
    this.left = new SideColumn(this.columnOf(ui.left_btn_list, leftGlow), (hasDot) => {
      ui.left_open_dot.visible = hasDot;
    });
    ui.left_open.on('click', this.foldLeft, this);
    ui.on('resize', this.fitLeft, this);
  }

  show(group: BtnGroup, state: MainViewState | undefined, isRight: boolean, refresh: boolean): void {
    if (!isRight && refresh) this.ui.left_btn_list.repeatY = this.leftRows;
    (isRight ? this.right : this.left).show(group, state, refresh);
    if (!isRight && refresh) this.placeArrow(state);
  }

  /** Where the left column ends and the right one begins. */
  get edges(): { readonly left: number; readonly right: number } {
    const { left_box, left_btn_list, right_box, right_btn_list, width } = this.ui;
    return {
      left: (left_box.left ?? 0) + left_btn_list.width,
      right: width - (right_box.right ?? 0) - right_btn_list.width,
    };
  }

  /** As many as a long screen has room for, so that fewer columns cover the field. */
  private get leftRows(): number {
    const { left_box, left_btn_list, height } = this.ui;
    const room = height - (left_box.top ?? 0) - belowLeft;
    return Math.max(1, Math.floor(room / (left_btn_list.cellHeight + left_btn_list.gapY)));
  }

  private fitLeft(): void {
    const isShown = this.left.buttons.items.length > 0;
    if (isShown && this.leftRows !== this.left.rows) this.redrawLeft();
  }

  /** Buttons in a column; new offers shine until they are tapped. */
  private columnOf(list: ButtonList['list'], glow: { x: number; y: number }): ButtonList {
    const buttons = new ButtonList(list, (item, cell) => {
      this.onClick(item);
      item.isFirst = true;
      m.ueMgr.hide(UE.UE_ROT_MC, cell);
    });
    buttons.onCell = (cell, { cfg, isFirst }) => {
      if (cfg.effect && !isFirst) {
        const light = m.ueMgr.show(UE.UE_ROT_MC, cell, glow);
        if (light) set(light, { scaleX: glowSize, scaleY: glowSize });
      } else m.ueMgr.hide(UE.UE_ROT_MC, cell);
    };
    return buttons;
  }

  /** The arrow stands below the buttons, if there is something to fold. */
  private placeArrow(state: MainViewState | undefined): void {
    const { left_open, left_box } = this.ui;
    left_open.visible = this.left.canFold && state !== MainViewState.NONE;
    left_open.top = (left_box.top ?? 0) + this.left.bottom;
  }

  private async foldLeft(): Promise<void> {
    // the arrow moves, and a button may come under the finger
    outlastTap();
    const { left } = this;
    const { left_open_arrow: arrow } = this.ui;
    left.isOpen = !left.isOpen;
    const rotation = left.isOpen ? 90 : 180;
    tween.to(arrow, { rotation }, 500, { ease: exponentialOut, coverBefore: true });
    if (!left.isOpen) await left.fold();
    this.redrawLeft();
    if (left.isOpen) left.unfold();
  }
}
