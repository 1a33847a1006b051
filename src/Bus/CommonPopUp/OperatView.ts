import { set, stage } from '#engine';
import { SocialOperatViewLayout } from '#layouts/Scenes/Social/SocialOperatView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { popIn } from '#src/Torv/TorvEngine/utils/popIn';
import { outlastTap } from '../Common/touch/outlastTap';

/** One line of the menu. */
export interface OperatEntry {
  /** 1: the likeliest one, which stands out. */
  readonly skin?: number;
  readonly title: string;
  readonly cb: () => void;
}

/** Room between the menu and its buttons, and between it and the edge of the screen. */
const margin = 14;

/** A menu where the finger is. It closes by a choice, or by a tap beside it. */
export class OperatView extends UIPanel<SocialOperatViewLayout> {
  static readonly _name = 'OperatView';
  static readonly layout = SocialOperatViewLayout;
  override layerType = LayerType.TipsUILayer;

  override afterInit(): void {
    this.ui.social_operat.on('click', this.onHide, this);
  }

  override onUpdateUI(entries: readonly OperatEntry[]): void {
    const { vbox, vbox_bg } = this.ui;
    const { cellHeight, gapY } = vbox;
    vbox.fill(
      entries.map(({ skin, title }) =>
        skin === 1 ? { main: title, plain: false } : { plain: title, main: false },
      ),
    );
    vbox.pointerHandler = ({ kind }, index) => {
      if (kind !== 'click') return;
      this.onHide();
      entries[index]?.cb();
    };
    const height = entries.length * (cellHeight + gapY) - gapY + 2 * margin;
    const x = besidePoint(stage.pointer.x, vbox_bg.width, this.ui.width);
    const y = besidePoint(stage.pointer.y, height, this.ui.height);
    set(vbox_bg, { height, x, y });
    popIn(vbox_bg);
    // its first choice is next to the finger
    outlastTap();
  }
}

/** Where something begins that opens at a point: behind it, or before it where the screen ends too soon. */
function besidePoint(point: number, size: number, room: number): number {
  const start = point + size + margin > room ? point - size : point;
  return Math.max(margin, start);
}
