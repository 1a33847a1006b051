/** Ids of views that other features open or wait for: rows of `cfg_uiview`. */
export const UIViewOpenID = {
  UI_EQUIP: 390401,
  UI_BUFF: 390402,
  UI_MECHA: 390403,
  CHARGE: 390901,
  UI_SHOP: 390902,
  MYSTERY_SHOP: 390903,
  RIDE_MAIN: 391601,
  RIDE_MASTER: 391602,
  RIDE_REFIT: 391603,
  FORGE: 392001,
  EQUIP_SUIT: 392002,
  UI_REAGENT: 392005,
  UI_EPITHT: 392007,
  SOCIAL_EMAIL: 392008,
} as const;
