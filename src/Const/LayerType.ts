/** The display layers, the lowest first. */
export enum LayerType {
  D3SceneLayer,
  /** Bars, names and numbers above the fighters. */
  D3SceneHUDLayer,
  /** Screens that fill the stage. */
  PageLayer,
  SmallMapLayer,
  /** Touch area of the joystick. */
  TouchLayer,
  OverPageCommonLayer,
  /** Fight screens, and what lies over a page. */
  OverPageUILayer,
  /** Pages inside the shared tab frame. */
  UseCommonTabViewLayer,
  /** The shared tab frame. */
  CommonTabLayer,
  TopUILayer,
  PopUpUILayer,
  /** Details of items, and rules. */
  TipsUILayer,
  /** The new-player guide and toasts. */
  GuideUILayer,
  /** What keeps the player from everything below: loading, waiting, questions. */
  MaskUILayer,
  EffectLayer,
  /** Of views that name no layer; story views and function-open notices lie here on purpose. */
  UnknowLayer,
}
