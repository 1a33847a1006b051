/** How a reward for luck stands, in the order in which they are shown. */
export enum GetStatus {
  CAN_GET = 1,
  CAN_NOT_GET = 2,
  HAS_GET = 3,
}
