import { stage } from '#engine';
import { Language } from '#src/Const/Language';
import { Module } from '#src/Torv/TorvCore/Module';
import { getItem, setItem } from '#src/Torv/TorvCore/utils/localItems';
import { CameraFollowScript } from '#src/Torv/TorvEngine/CompScripts/CameraFollowScript';
import { onceOpen } from '../Common/opening/onceOpen';
import { addTab } from '../CommonBg/addTab';
import { FullScreenTip } from './FullScreenTip';
import { SettingView } from './view/SettingView';

/** The window with the settings, and the view by which `cfg_uiview` knows it. */
const settingWindow = 'Setting';
const settingViewId = 400301;
/** Where it is kept which players know of the full screen. */
const toldKey = 'FullScreenTip';

/** The player's choices for the picture, as they are kept on this device. */
export class SettingModule extends Module {
  static readonly _name = 'setting_m';
  /** Where the choices are kept: "1" is on, "0" off. */
  readonly settingKey = { frame: 'cookie_frame', shadow: 'cookie_shadow' } as const;
  /** Whether figures have shadows. */
  receiveShadow = true;

  override afterStart(): void {
    onceOpen(settingViewId, this.initSettingModel, this);
  }

  /** Brings the page into its window when the settings open. */
  initSettingModel(): void {
    const name = m.st.getLanguage(Language.SETTING);
    const icon = 'uiRes/main-view/icon_sys_shezhi.png';
    addTab(settingWindow, SettingView, name, icon);
    m.main_m.viewStateChange.add(this.offerFullScreen, this);
  }

  showSettingView(): Promise<void> {
    return m.common_tab.showETabViewByType(settingWindow, SettingView._name);
  }

  /** Nothing waits here. */
  showRedot(): boolean {
    return false;
  }

  /** Applies what this player has chosen on this server. */
  checkPlayerCache(): void {
    this.checkStageFixed();
  }

  checkStageFixed(): void {
    if (this.isStageFixed) this.OnAutoScreen();
    else this.OFFAutoScreen();
  }

  /** Whether the picture fills long screens, by this player's choice on this server. */
  get isStageFixed(): boolean {
    return Boolean(Number(getItem(this.stageKey)));
  }

  set isStageFixed(isOn: boolean) {
    setItem(this.stageKey, Number(isOn));
    this.checkStageFixed();
  }

  /** Fills long screens. */
  OnAutoScreen(): void {
    stage.scaleMode = 'fixed-auto';
  }

  OFFAutoScreen(): void {
    stage.scaleMode = 'showall';
  }

  /** Tells once that the picture can fill the screen, where it leaves much of it free. */
  private offerFullScreen(): void {
    const key = `${toldKey}${this.stageKey}`;
    if (getItem(key) || !FullScreenTip.hasRoom) return;
    setItem(key, 1);
    new FullScreenTip(() => {
      this.isStageFixed = true;
    });
  }

  get isFast(): boolean {
    return Boolean(Number(getItem(this.settingKey.frame)));
  }

  set isFast(isOn: boolean) {
    stage.frameRate = isOn ? 'fast' : 'slow';
    setItem(this.settingKey.frame, Number(isOn));
  }

  /** Gives the squad its shadow, or takes it, at once. */
  switchShadow(isOn: boolean): void {
    this.receiveShadow = isOn;
    setItem(this.settingKey.shadow, Number(isOn));
    const follow = m.ecsCtrl.getCurScene()?.getCamera()?.getScript(CameraFollowScript);
    if (isOn) follow?.shadowOpen();
    else follow?.shadowClose();
  }

  private get stageKey(): string {
    const { plyId, gameServerIP } = m.YMain;
    return `StageFixedSwitch${plyId}${gameServerIP}`;
  }
}

declare global {
  interface Registry {
    setting_m: SettingModule;
  }
}
