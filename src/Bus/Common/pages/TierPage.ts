import type { List, Node } from '#engine';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { format } from '#src/Torv/TorvCore/utils/format';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { LiveView } from './LiveView';

/** A tier is open from the first pair of heroes and level to the second. */
export interface Tier {
  readonly open_lv: readonly number[];
  readonly close_lv: readonly number[];
}

interface TierLayout extends Node {
  readonly list: List;
  /** What one finds in the tier that is open; it stands under its row. */
  readonly _panel: Node;
}

/** Tiers behind the open one that show all the same. */
const ahead = 2;
/** How far the panel slides under its row. */
const overlap = -8;

/** A page with the tiers of a fight, of which one is for the squad as it is now. */
export abstract class TierPage<L extends TierLayout> extends LiveView<L> {
  /** Place of the tier that is open; −1 until there is one. */
  protected current = -1;
  /** Text of the language table that names the fight. */
  protected abstract readonly title: number;
  protected abstract get tiers(): readonly Tier[];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list, _panel } = this.ui;
    _panel.remove();
    list.pointerHandler = ({ kind }, index) => {
      if (kind !== 'click' || index === this.current) return;
      refuse(m.st.getLanguage(index < this.current ? Language.DUN_TIP1 : Language.DUN_TIP2));
    };
  }

  override afterShow(): void {
    super.afterShow();
    const isMet = ([heroes = 0, level = 0]: readonly number[]) => m.YMain.isLimit(level, heroes) === true;
    const open = this.tiers.findIndex(({ open_lv, close_lv }) => !isMet(close_lv) && isMet(open_lv));
    if (open >= 0) this.current = open;
    this.drawTiers();
  }

  private drawTiers(): void {
    const { current, ui } = this;
    ui.list.fill(
      this.tiers.slice(0, Math.max(0, current) + 1 + ahead).map(({ open_lv }, i) => ({
        _layer: m.st.getLanguage(this.title) + ordinal(i),
        _condition: { text: conditionOf(open_lv), color: i <= current ? Colors.WHITE : Colors.RED },
        state: { selected: i <= current },
      })),
    );
    ui.list.inset = current < 0 ? null : { node: ui._panel, after: current, space: overlap };
    if (current >= 0) ui.list.reveal(current);
  }
}

/** "第一层" for the first. */
const ordinal = (place: number): string =>
  format(m.st.getLanguage(Language.COM_LAYER), m.st.getLanguage(Language.COM_NUM_1 + place));

function conditionOf([heroes = 0, level = 0]: readonly number[]): string {
  const { name = '', rank_lvl = level } = m.st.GetRoleRankData(level) ?? {};
  return format(m.st.getLanguage(Language.DUN_LAYERDES), heroes, `${name}${rank_lvl}`);
}
