import type { Node } from '#engine';

/** A numeric enum: names to values, and values to names. */
export type LayerEnum = Readonly<Record<string, string | number>>;

/** One layer of the stage. */
export interface ILayer {
  readonly layerName: string;
  readonly layerType: number;
  /** Something above it hides it, so that it isn't drawn. */
  covered: boolean;
  /** Goes to the top of the root. */
  onAdd(root: Node): void;
  onHide(): void;
  onShow(): void;
  onNodeAdd(node: Node): void;
}

export type LayerClass = new (name: string, type: number, manager: LayerMgr) => ILayer;

/** Layers over each other on one root, and the way to put nodes on them. */
export class LayerMgr {
  readonly layerMap = new Map<number, ILayer>();
  root: Node | null = null;
  private layerEnum: LayerEnum = {};

  /** Makes a layer for each value of the enum; the map names layers that have a class of their own. */
  init(
    root: Node,
    layerEnum: LayerEnum,
    defaultType: LayerClass,
    classMap: Readonly<Record<string, LayerClass>> = {},
  ): void {
    this.root = root;
    this.layerEnum = layerEnum;
    const count = Object.keys(layerEnum).length / 2;
    for (let type = 0; type < count; type++) {
      const name = String(layerEnum[type]);
      const LayerOfName = classMap[name] ?? defaultType;
      this.addLayer(new LayerOfName(name, type, this));
    }
  }

  addLayer(layer: ILayer): void {
    const { layerType, layerName } = layer;
    if (this.layerMap.has(layerType)) {
      ELog.e(`【层级管理器】重复添加层级 type:${layerType},name:${layerName}`);
      return;
    }
    this.layerMap.set(layerType, layer);
    if (this.root) layer.onAdd(this.root);
  }

  /** Puts a node above all others of a layer. */
  addNodeToLayer(node: Node, type: number): void {
    this.getLayerByType(type)?.onNodeAdd(node);
  }

  getLayerByType(type: number): ILayer | undefined {
    const layer = this.layerMap.get(type);
    if (!layer) ELog.e(`【层级管理器】没有这个层级:${this.layerEnum[type] ?? ''},${type}`);
    return layer;
  }

  hideLayer(type: number): void {
    this.getLayerByType(type)?.onHide();
  }

  /** The layer comes back above all others. */
  showLayer(type: number): void {
    this.getLayerByType(type)?.onShow();
  }
}

/** A function that moves nodes to a root, each with its drawing order. */
export function createLayerAddFunc(root: Node): (target: Node, order: number) => void {
  return (target, order) => {
    target.zOrder = order;
    root.addChild(target);
  };
}
