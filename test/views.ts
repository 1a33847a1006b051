import { vi } from 'vitest';
import { Box, set } from '#engine';
import { LayerType } from '../src/Const/LayerType';
import { GEventMgr } from '../src/Sys/GEventMgr';
import { GLayerMgr } from '../src/Sys/GLayerMgr';
import { TorvApp } from '../src/Torv/TorvCore/TorvApp';
import { LUIMgr } from '../src/Torv/TorvEngine/EngineUI/LUIMgr';
import { UIPanel } from '../src/Torv/TorvEngine/EngineUI/UIPanel';
import { LPoolMgr } from '../src/Torv/TorvEngine/ObjPool/LPoolMgr';
import { LResMgr } from '../src/Torv/TorvEngine/ResMgr/LResMgr';
import { openStage } from './stage';

/** An empty stage with its layers, and the modules that views need; nothing is heard. */
export async function openViews(): Promise<void> {
  await openStage();
  const app = new TorvApp();
  Object.assign(globalThis, { m: Object.assign(app.m, { audioMgr: { effectOn: false } }) });
  app.loadModule(LUIMgr);
  app.loadModule(LPoolMgr);
  app.loadModule(GEventMgr);
  app.loadModule(LResMgr);
  app.loadModule(GLayerMgr, LayerType);
  await app.startUp();
}

/** A page over the whole stage; `pressed` hears of each tap that nothing above it has taken. */
export function hearBelow(pressed = vi.fn()): typeof pressed {
  const below = set(new Box(), { width: 750, height: 1334 });
  below.on('click', pressed, below);
  m.gLayerMgr.addNodeToLayer(below, LayerType.PageLayer);
  return pressed;
}

/** A view without files: a window of 400 × 300 over a mask. */
export class SmallView extends UIPanel {
  static readonly _name: string = 'SmallView';
  override layerType = LayerType.PopUpUILayer;

  override afterInit(): void {
    this.ui = new Box();
    set(this.ui.addChild(new Box()), { name: 'UImask' });
    set(this.ui.addChild(new Box()), { name: 'main_box', width: 400, height: 300 });
  }
}
