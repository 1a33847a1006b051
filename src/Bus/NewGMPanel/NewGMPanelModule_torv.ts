import { Image, set, stage } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { Module } from '#src/Torv/TorvCore/Module';
import { NewGMPanelModel } from './NewGMPanelModel';
import { NewGMPanelUIView } from './view/NewGMPanelUIView';

/** The panel of game masters, for accounts that the server lets have it. */
export class NewGMPanelModule extends Module {
  static readonly _name = 'gm_m';
  private readonly _model = new NewGMPanelModel();
  private _isInited = false;
  private _isGetState = false;

  /** Whether tips give what they tell of, as long as Control is held. */
  GetState(): boolean {
    return this._isGetState;
  }

  /** Asks the server once whether there is a panel in this run. */
  initModule(): void {
    if (this._isInited) return;
    this._isInited = true;
    m.netMgr.request(10000003, { id: 1 }, ({ data }) => {
      ELog.i(data?.res ? '-----GM开启:-----------' : '-----GM关闭:-----------', data);
      if (data?.res) this.switchOn();
    });
  }

  async showNewGMPanelUIView(): Promise<void> {
    const view = await m.uiMgr.showUI(NewGMPanelUIView);
    this._model.readGMCfg();
    view?.updateGMList(this._model.gmIems);
  }

  private switchOn(): void {
    const button = set(new Image(), { name: 'gmBtn', skin: 'uiRes/maincity/chat.png', x: 10, y: 521 });
    m.gLayerMgr.addToLayerByType(button, LayerType.UnknowLayer);
    button.on('click', this.showNewGMPanelUIView, this);
    stage.on('keyDown', this.onKeyDown, this);
    stage.on('keyUp', this.onKeyUp, this);
    stage.on('typing', this.endGetState, this);
    window.addEventListener('blur', () => this.endGetState());
  }

  /** Tab opens and closes the panel, but in a field it leads to the next one. */
  private onKeyDown(key: string): void {
    if (key === 'Control') this._isGetState = true;
    if (key !== 'Tab' || stage.typing) return;
    if (m.uiMgr.isShowing(NewGMPanelUIView)) m.uiMgr.hideUI(NewGMPanelUIView);
    else void this.showNewGMPanelUIView();
  }

  private onKeyUp(key: string): void {
    if (key === 'Control') this.endGetState();
  }

  private endGetState(): void {
    this._isGetState = false;
  }
}

declare global {
  interface Registry {
    gm_m: NewGMPanelModule;
  }
}
