/*
 * Sets up the stage's layers in `afterStart` and turns the screen on request. Both turning methods
 * go through `turnScreen`, whose promise resolves even when the lock is refused, so callers can't
 * learn from it whether the screen turned.
 */
import { type Node, stage } from '#engine';
import { type LayerEnum, LayerMgr } from '#src/Torv/TorvCore/LayerMgr/LayerMgr';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import type { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { CoveredLayers } from '#src/Torv/TorvEngine/LayerMgr/CoveredLayers';
import { LLayer } from '#src/Torv/TorvEngine/LayerMgr/LLayer';

/** The layers of the stage. */
export class GLayerMgr extends LayerMgr implements AppModule {
  static readonly _name = 'gLayerMgr';

  constructor(
    readonly app: TorvApp,
    private readonly _layerTypeEnum: LayerEnum,
  ) {
    super();
  }

  start(): void {}

  afterStart(): void {
    this.init(stage, this._layerTypeEnum, LLayer);
    // Takes `layerMap`, so it follows `init`, and reads `m.uiMgr`, which must be registered by
    // then.
    new CoveredLayers(this.layerMap, m.uiMgr.sigUICache).start();
  }

  stop(): void {}

  /** Another name of `addNodeToLayer`. */
  addToLayerByType(node: Node, type: number): void {
    this.addNodeToLayer(node, type);
  }

  toHorizontalScreenMode(): Promise<void> {
    return turnScreen('landscape');
  }

  toVerticalScreenMode(): Promise<void> {
    return turnScreen('portrait');
  }
}

/** Holds the screen in one position, where the device lets a page do so. */
async function turnScreen(position: 'landscape' | 'portrait'): Promise<void> {
  try {
    // Where the page has no `screen.orientation`, this throws a TypeError, caught below like a
    // refusal.
    await screen.orientation.lock(position);
  } catch (error) {
    ELog.w('The screen stays as it is:', error);
  }
  // Runs after a lock and after a refusal alike.
  stage.fitWindow();
}

declare global {
  interface Registry {
    gLayerMgr: GLayerMgr;
  }
}
