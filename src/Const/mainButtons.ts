/** When a button of the main screen is listed. */
export enum BtnViewState {
  IN_MAIN,
  IN_FIELD,
  ALL,
}

/** Where a button of the main screen stands. */
export enum BtnLocalType {
  none,
  bottomFixedFunc,
  rightActivityFunc,
  leftBaseFunc,
  bottomCultivateFunc,
  previewBtn,
  buff,
  fightBtn,
  vipBtn,
  midFloatBtn,
  leftMainBtn,
  rightMainBtn,
  firendBtn,
  mailBtn,
  stongerBtn,
}
