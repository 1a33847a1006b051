import type { ComposeSelectedViewLayout } from '#layouts/Scenes/Compose/ComposeSelectedView';
import { BagPopType } from '#src/Const/BagPopType';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { QualityColor } from '#src/Const/QualityColor';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { PopupView } from '../pages/PopupView';
import type { Piece } from './pieces';
import type { Workshop } from './Workshop';

/** Lets the player choose a piece for one place on the bench. */
export abstract class PickPieceView extends PopupView<ComposeSelectedViewLayout> {
  protected abstract readonly workshop: Workshop;
  protected override readonly follows = [m.bag_m.item_num_change, m.equip_m.equip_change];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { selectedList } = this.ui;
    selectedList.pointerHandler = ({ kind, target }, index) => {
      const piece = this.workshop.candidates[index];
      if (kind !== 'click' || !piece) return;
      if (target.name === 'skin') void showPiece(piece);
      else this.choose(piece);
    };
  }

  protected override draw(): void {
    const { candidates } = this.workshop;
    const { selectedList, nullTip } = this.ui;
    selectedList.fill(candidates.map(rowOf));
    nullTip.visible = candidates.length === 0;
  }

  private choose({ id }: Piece): void {
    this.workshop.pieces.put(id, this.workshop.place);
    this.onHide();
  }
}

function rowOf({ item, score, worn }: Piece) {
  const { name = '', rare = 1, src = '' } = m.st.GetItemData(item) ?? {};
  const wearer = m.role_m.getRoleById(worn?.hid)?.h_name ?? '';
  return {
    frame: rareFrameSrc[rare],
    skin: src,
    name: { text: name, color: QualityColor[rare] ?? '' },
    state: worn
      ? { text: `${m.st.getLanguage(Language.COM_IN_EQUIP)} ${wearer}`, color: Colors.GAIN }
      : m.st.getLanguage(Language.COM_IN_BAG),
    note: `评分 ${score}`,
  };
}

async function showPiece({ id, item, worn }: Piece): Promise<void> {
  if (!worn) return m.bag_m.showDetail(id, item, BagPopType.ComposePop);
  const detail = await m.tip_m.showDetail();
  await detail?.equip(item, worn.hid);
}
