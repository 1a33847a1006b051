import type { GameServerEntry } from '#src/Torv/TorvCore/Net/AccountApi';

/** What the start-up and the game login ask of the account login. */
export interface LoginFace {
  /** Background of the login screen; set once its files have loaded. */
  readonly bgSkin: string | undefined;
  /** Account of the last login that succeeded. */
  readonly account_id: number;
  /** Server that the player has chosen to enter. */
  readonly enterSevId: number | undefined;
  readonly curServer: (GameServerEntry & { readonly ser_name: string }) | undefined;

  /** Files that fail to load are `loadNeeded`'s affair. */
  loadLoginUI(onLoaded: () => void): void;
  showLogin(onShown?: () => void): void;
  isViewShow(): boolean;
  /** Logs in by the device's id; always calls back. */
  loginOpenId(callback: (isOk: boolean) => void): void;
}

declare global {
  interface Registry {
    login: LoginFace;
  }
}
