import type { Box, Button, Label, Node } from '#engine';
import { Colors } from '#src/Const/Colors';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { Toast } from '#src/core/utils/Toast';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { ItemList } from '../../Common/goods/showRewards';
import { canPay } from '../../Common/prices/purse';
import { showPrice } from '../../Common/prices/showPrice';
import { type SuitPiece, suits } from '../suits';
import { describeStep } from './describeStep';
import { PieceDialog } from './PieceDialog';
import { showSuccess } from './showSuccess';

/** What the windows of a step have in common. */
type StepLayout = Node & {
  readonly popWin: Node;
  readonly box_part2: Node;
  readonly txt_next: Label;
  readonly list_cost: ItemList;
  readonly box_codition: Box;
  readonly txt: Label;
  readonly btn_ok: Button;
};

/** What the next level of a piece makes of it, costs and asks for. */
export abstract class StepDialog<L extends StepLayout> extends PieceDialog<L> {
  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.onConfirm(this.ui.btn_ok, (piece) => this.upgrade(piece));
    this.linkToSet(this.ui.box_part2, 'next');
  }

  /** A tap on a piece tells about its set at that level. */
  protected linkToSet(node: Node, only: 'now' | 'next'): void {
    node.on('click', () => m.equipbuild_m.showPiece({ ...this.place, only }), this);
  }

  protected override show(held: SuitPiece): void {
    const { ui, pieces, place } = this;
    const next = suits[place.suit].piece(m.st, held.id + 1);
    ui.box_part2.data = next ? cellOf(next) : null;
    ui.txt_next.text = next ? describeStep(place.suit, pieces, held, next) : '';
    showPrice(ui.list_cost, held.price ?? [], { enough: Colors.GREEN });
    this.showCondition(held);
  }

  private showCondition({ asks, part }: SuitPiece): void {
    const { box_codition, txt } = this.ui;
    box_codition.visible = asks !== undefined;
    if (!asks) return;
    const general = m.equipbuild_m.piecesOf(this.place.hid, 'general');
    const has = general.find((piece) => piece.part === part)?.level ?? 0;
    const needs = suits.general.piece(m.st, asks[0] ?? 0)?.level ?? 0;
    txt.text = `同部位的普通套装达到${needs}阶（${has}/${needs})`;
    txt.color = has < needs ? Colors.RED : Colors.GREEN;
  }

  private async upgrade(piece: SuitPiece): Promise<void> {
    const { place } = this;
    if (!m.equipbuild_m.isReachUpGradeCondition(place.hid, piece)) return refuse('普通套装未达到升级要求');
    if (!canPay(piece.price)) return Toast.Show('材料不足');
    this.close();
    const answer = await m.equipbuild_m.upgrade(place.hid, place.suit, piece.id);
    if (answer.ok) showSuccess();
    else explain(answer);
  }
}

/** A piece in the frame of its level, with its name. */
export const cellOf = ({ level, icon, name }: SuitPiece) => ({
  cell_part: { bg: rareFrameSrc[level] ?? '', icon, txt_grade: `${level}阶` },
  part_name: name,
});
