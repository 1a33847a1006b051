import type { Node } from '#engine';
import { SettingViewLayout } from '#layouts/Scenes/Setting/SettingView';
import { LayerType } from '#src/Const/LayerType';
import { setItem } from '#src/Torv/TorvCore/utils/localItems';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { TriggleBoxComp } from '../../Common/TriggleBoxComp';

/** How the game sounds and looks; each change takes effect at once and is kept on this device. */
export class SettingView extends UIPanel<SettingViewLayout> {
  static readonly _name = 'SettingView';
  static readonly layout = SettingViewLayout;
  override layerType = LayerType.UseCommonTabViewLayer;
  /** Where the sliders stood when the sound went off. */
  private _bgVolPre = 50;
  private _effectVolPre = 50;

  override onInit(): void {
    this.ui.hslider_bg.on('change', this.updateBgVol, this);
    this.ui.hslider_effect.on('change', this.updateEffectVol, this);
    this.initSetting();
  }

  override onShow(): void {
    super.onShow();
    const { lab_server, lab_player, lab_id } = this.ui;
    const { curServer, nickName, plyId } = m.YMain;
    if (curServer) lab_server.text = curServer.ser_name;
    lab_player.text = nickName;
    lab_id.text = plyId;
    // a tip may have turned it on
    this.ui.effect_triggle_4.getScript(TriggleBoxComp)?.setTriggleShow(m.setting_m.isStageFixed);
  }

  /** Shows what is chosen. */
  initSetting(): void {
    const { ui } = this;
    const { audioMgr, setting_m } = m;
    const isLoud = audioMgr.getSoundState();
    this.placeSliders(audioMgr.getBgVolume() * 100, audioMgr.getEffectVolume() * 100);
    if (!isLoud) this.placeSliders(0, 0);
    const bind = (box: Node, isOn: boolean, turn: (isOn: boolean) => void): void => {
      const comp = box.getScript(TriggleBoxComp);
      comp?.setTriggleShow(isOn);
      if (comp) comp.checkCb = turn;
    };
    bind(ui.audioSettingBox, isLoud, (isOn) => this.switchSound(isOn));
    bind(ui.effect_triggle_1, setting_m.isFast, (isOn) => {
      setting_m.isFast = isOn;
    });
    bind(ui.effect_triggle_2, setting_m.receiveShadow, (isOn) => setting_m.switchShadow(isOn));
    bind(ui.effect_triggle_4, setting_m.isStageFixed, (isOn) => {
      setting_m.isStageFixed = isOn;
    });
  }

  updateBgVol(): void {
    const { value } = this.ui.hslider_bg;
    m.audioMgr.setBgVolume(value / 100);
    setItem('BgVol', value);
  }

  updateEffectVol(): void {
    const { value } = this.ui.hslider_effect;
    m.audioMgr.setEffectVolume(value / 100);
    setItem('EffectVol', value);
  }

  /** Off, the sliders go to 0; on again, back to where they stood. */
  private switchSound(isOn: boolean): void {
    const { hslider_bg, hslider_effect } = this.ui;
    m.audioMgr.setSoundState(isOn);
    if (isOn) this.placeSliders(this._bgVolPre, this._effectVolPre);
    else {
      this._bgVolPre = hslider_bg.value;
      this._effectVolPre = hslider_effect.value;
      this.placeSliders(0, 0);
    }
    setItem('AudioOneKey', Number(isOn));
  }

  private placeSliders(music: number, effects: number): void {
    this.ui.hslider_bg.value = music;
    this.ui.hslider_effect.value = effects;
  }
}
