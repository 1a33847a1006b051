/** Raised for each view that has opened. */
export const FUNC_OPEN_EVENT_KEY = 'onFuncOpen';

/** Raised when the first scene shows. */
export const LOGIN_END_EVENT = 'LoginEnd';

/** Raised when the game can't go on, before the player reads why. */
export const GAME_OVER_EVENT = 'GameOver';

export interface IFuncOpenEvent {
  readonly view_id: number;
}

declare global {
  interface GlobalEvents {
    [FUNC_OPEN_EVENT_KEY]: IFuncOpenEvent;
    [LOGIN_END_EVENT]: undefined;
    [GAME_OVER_EVENT]: undefined;
  }
}
