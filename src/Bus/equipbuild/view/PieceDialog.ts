import type { Node } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { PopupView } from '../../Common/pages/PopupView';
import type { Suit, SuitPiece } from '../suits';

/** A piece that a hero has, or can make. */
export interface Place {
  readonly hid: number;
  readonly suit: Suit;
  readonly part: number;
}

/** A window about one piece of a hero's suit. */
export abstract class PieceDialog<L extends Node & { readonly popWin: Node }> extends PopupView<L> {
  override layerType = LayerType.TopUILayer;
  protected place: Place = { hid: 0, suit: 'general', part: 0 };

  override onUpdateUI(place: Place): void {
    this.place = place;
    this.redraw();
  }

  /** All pieces of the hero's suit. */
  protected get pieces(): SuitPiece[] {
    return m.equipbuild_m.piecesOf(this.place.hid, this.place.suit);
  }

  protected get piece(): SuitPiece | undefined {
    return this.pieces.find(({ part }) => part === this.place.part);
  }

  protected onConfirm(button: Node, task: (piece: SuitPiece) => unknown): void {
    button.on('click', () => this.piece && task(this.piece), this);
  }

  protected override draw(): void {
    const { piece } = this;
    // without its piece the window has nothing to say
    if (piece) this.show(piece);
    else this.close();
  }

  protected abstract show(piece: SuitPiece): void;
}
