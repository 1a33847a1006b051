import { type Point, tween } from '#engine';
import type { ArenaPopupLayout } from '#layouts/Scenes/Arena/ArenaPopup';
import { Language } from '#src/Const/Language';
import { opponent } from '../contestants';

/** Where the magnifier looks, one place after the other, and the ms from one to the next. */
const places: readonly Point[] = [
  { x: 262, y: 326 },
  { x: 322, y: 256 },
  { x: 322, y: 356 },
];
const stepTime = 1000;

/** The search for an opponent, and who was found. */
export class ArenaSearch {
  constructor(private readonly popup: { readonly ui: ArenaPopupLayout }) {}

  begin(): void {
    const { ui } = this.popup;
    ui.panel_matching.visible = true;
    ui.lab_searchFighter.text = m.st.getLanguage(Language.ARENA_MATCH_TIP);
    this.showFound(false);
    this.lookAt(0);
  }

  /** Somebody was found. */
  present(): void {
    const { ui } = this.popup;
    ui.box_found.data = opponent();
    this.showFound(true);
    tween.stop(ui.img_search);
  }

  end(): void {
    const { ui } = this.popup;
    ui.panel_matching.visible = false;
    tween.stop(ui.img_search);
  }

  private showFound(isFound: boolean): void {
    const { ui } = this.popup;
    ui.box_unknown.visible = !isFound;
    ui.box_found.visible = isFound;
  }

  private lookAt(place: number): void {
    const { x, y } = places[place] ?? { x: 0, y: 0 };
    const onEnd = (): void => this.lookAt((place + 1) % places.length);
    tween.to(this.popup.ui.img_search, { x, y }, stepTime, { onEnd });
  }
}
