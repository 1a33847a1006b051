import { type Node, stage } from '#engine';
import { type LayerEnum, LayerMgr } from '#src/Torv/TorvCore/LayerMgr/LayerMgr';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import type { TorvApp } from '#src/Torv/TorvCore/TorvApp';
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
  }

  stop(): void {}

  /** Another name of `addNodeToLayer`. */
  addToLayerByType(node: Node, type: number): void {
    this.addNodeToLayer(node, type);
  }
}

declare global {
  interface Registry {
    gLayerMgr: GLayerMgr;
  }
}
