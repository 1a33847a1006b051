import type { Scene3D } from '#d3';
import { Box, gameClock, type Node, type Point, type PointerInfo, stage } from '#engine';
import { UE } from '#src/Const/UE';
import { Module } from '#src/Torv/TorvCore/Module';
import { type EffectNode, type EffectOptions, effectRow, type UIEffect } from './UIEffect';

/** Plays the small effects of `cfg_uecontrol` on nodes, and one wherever the player taps. */
export class LUEMgr extends Module {
  static readonly _name = 'ueMgr';
  /** Where the atlases of the effects lie; "{0}" is the file's name. */
  static readonly URL = 'AnimRes/uiAnimRes/ue/{0}';

  /** Kinds of effects; the `type` of a row counts them from 1. */
  readonly clasMap: UIEffect[] = [];
  /** Above all else on the stage; none before `init`, and no effects. */
  ueroot: Node | undefined;

  get scene3d(): Scene3D | undefined {
    return this.clasMap.find(({ scene3d }) => scene3d)?.scene3d;
  }

  addKind(kind: UIEffect): void {
    if (!this.clasMap.some(({ ueName }) => ueName === kind.ueName)) this.clasMap.push(kind);
  }

  /** Once the configuration is read. */
  init(): void {
    if (this.ueroot) return;
    this.ueroot = stage.addChild(new Box());
    this.ueroot.name = 'UIEffect';
    this.ueroot.touchable = false;
    stage.on('click', this.onTap, this);
    m.rtMgr.add(this);
    for (const kind of this.clasMap) kind.init();
  }

  /**
   * The effect's node; nothing when there is no such effect or parent, or when it runs there in a loop already.
   * `callBack` hears of its end, at once when nothing shows.
   */
  show(
    id: number,
    parent: Node | null | undefined,
    offset?: Point | null,
    callBack?: (() => void) | null,
    options?: EffectOptions,
  ): EffectNode | undefined {
    const node = parent ? this.kindOf(id)?.create(id, parent, offset, callBack, options) : undefined;
    if (!node) callBack?.();
    return node;
  }

  /** Plays an effect to its end. */
  play(id: number, parent: Node, offset: Point): Promise<void> {
    return new Promise((settle) => this.show(id, parent, offset, settle));
  }

  /** Removes all effects of the same kind from a node. */
  hide(id: number, parent: Node | null | undefined): void {
    if (parent) this.kindOf(id)?.removeAll(parent);
  }

  hideOne(id: number, [node]: readonly [EffectNode]): void {
    this.kindOf(id)?.removeOne(node);
  }

  pause(id: number, node: EffectNode): void {
    this.kindOf(id)?.pause(node);
  }

  resume(id: number, node: EffectNode): void {
    this.kindOf(id)?.resume(node);
  }

  onLoop(ms: number): void {
    for (const kind of this.clasMap) kind.onLoop(ms);
  }

  private kindOf(id: number): UIEffect | undefined {
    if (!this.ueroot) return undefined;
    const row = effectRow(id);
    if (!row) {
      ELog.e('UEConfig找不到UEID', id);
      return undefined;
    }
    const kind = this.clasMap[row.type - 1];
    if (!kind) ELog.e('找不到UEType', row.type);
    return kind;
  }

  /** While the game stands still, so would the effect. */
  private onTap({ stageX, stageY }: PointerInfo): void {
    if (!gameClock.paused) this.show(UE.UE_ANI_CLICK, this.ueroot, { x: stageX, y: stageY });
    m.audioMgr.playSound('effect_ui_click');
  }
}

declare global {
  interface Registry {
    ueMgr: LUEMgr;
  }
}
