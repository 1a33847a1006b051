import { ArenaPopupLayout } from '#layouts/Scenes/Arena/ArenaPopup';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { ArenaResult } from './ArenaResult';
import { ArenaSearch } from './ArenaSearch';
import { ArenaSplash } from './ArenaSplash';

/** The short steps around a fight of the arena, over everything else: the search, how two players meet, the result. */
export class ArenaPopup extends UIPanel<ArenaPopupLayout> {
  static readonly _name = 'ArenaPopup';
  static readonly layout = ArenaPopupLayout;
  override layerType = LayerType.MaskUILayer;
  readonly search = new ArenaSearch(this);
  readonly splash = new ArenaSplash(this);
  readonly result = new ArenaResult(this);

  override afterHide(): void {
    super.afterHide();
    for (const step of [this.search, this.splash, this.result]) step.end();
  }
}
