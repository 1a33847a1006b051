import { stage } from '#engine';
import { Module } from '#src/Torv/TorvCore/Module';
import { getItem } from '#src/Torv/TorvCore/utils/localItems';

/** The player's choices for the picture, as they are kept on this device. */
export class SettingModule extends Module {
  static readonly _name = 'setting_m';
  /** Where the choices are kept: "1" is on, "0" off. */
  readonly settingKey = { frame: 'cookie_frame', shadow: 'cookie_shadow' } as const;
  /** Whether figures have shadows. */
  receiveShadow = true;

  /** Applies what this player has chosen on this server. */
  checkPlayerCache(): void {
    this.checkStageFixed();
  }

  checkStageFixed(): void {
    const { plyId, gameServerIP } = m.YMain;
    if (Number(getItem(`StageFixedSwitch${plyId}${gameServerIP}`))) this.OnAutoScreen();
    else this.OFFAutoScreen();
  }

  /** Fills long screens. */
  OnAutoScreen(): void {
    stage.scaleMode = 'fixed-auto';
  }

  OFFAutoScreen(): void {
    stage.scaleMode = 'showall';
  }
}

declare global {
  interface Registry {
    setting_m: SettingModule;
  }
}
