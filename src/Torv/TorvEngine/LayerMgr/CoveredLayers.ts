import { realClock } from '#engine';
import type { ILayer } from '#src/Torv/TorvCore/LayerMgr/LayerMgr';
import { UI_HIDED_EVENT_KEY } from '../EngineUI/UIEvents';
import type { UIPanel } from '../EngineUI/UIPanel';

/** Keeps layers from being drawn while a view above them fills the stage: the map and the main screen under a page. */
export class CoveredLayers {
  constructor(
    private readonly layers: ReadonlyMap<number, ILayer>,
    private readonly views: ReadonlyMap<string, UIPanel>,
  ) {}

  start(): void {
    realClock.everyFrame(this, this.update);
    // what comes to light shows with the very next picture
    m.gEventMgr.on(UI_HIDED_EVENT_KEY, this.update, this);
  }

  private update(): void {
    let top = -1;
    for (const view of this.views.values()) {
      if (view.layerType > top && view.isShow() && view.fillsStage) top = view.layerType;
    }
    for (const layer of this.layers.values()) {
      const isCovered = layer.layerType < top;
      if (layer.covered !== isCovered) layer.covered = isCovered;
    }
  }
}
