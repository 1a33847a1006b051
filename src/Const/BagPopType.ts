/** Where somebody asks about an item from, which decides what he can do with it. */
export enum BagPopType {
  bagPop,
  storagePop,
  prayStoragePop,
  /** He only reads what it is; there is no stack. */
  datailsPop,
  MallPop,
  GuildPop,
  ComposePop,
}
