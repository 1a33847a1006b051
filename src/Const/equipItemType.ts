/** The places on a hero; the first six stand on the left of his screen, the others on the right. */
export enum equipItemType {
  '' = 0,
  pets = 1,
  helmet = 2,
  clothes = 3,
  boots = 4,
  shoes = 5,
  weapon = 6,
  armor = 7,
  wrister = 8,
  necklace = 9,
  ring = 10,
  earings = 11,
  sub_weapon = 12,
}

/** What players read for them. */
export enum equipItemTypeStr {
  '' = 0,
  宠物 = 1,
  头盔 = 2,
  衣服 = 3,
  护腿 = 4,
  鞋子 = 5,
  主武器 = 6,
  装甲 = 7,
  护腕 = 8,
  项链 = 9,
  戒指 = 10,
  耳环 = 11,
  副武器 = 12,
}

export const places = Array.from({ length: 12 }, (_, place) => place + 1);
