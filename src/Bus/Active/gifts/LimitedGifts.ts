/** Gifts that can be bought for some time only. */
export class LimitedGifts {
  listen(): void {}

  show(_type: number): void {}
}
