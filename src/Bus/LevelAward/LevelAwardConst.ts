/** How a tier stands, in the order in which they are compared. */
export enum LevelAwardType {
  HAS_GET = 0,
  CAN_NOT_GET = 1,
  CAN_GET = 2,
}
