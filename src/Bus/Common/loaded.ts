/** What features ask of those that are still to come. */
interface Coming {
  readonly pray_m: { sendPrayStorageOne(uid: number, item: number): unknown };
}

type Modules = Registry & Omit<Coming, keyof Registry>;

/** The module of such a feature, or nothing in a game without it; what the game has is called as it is. */
export function loaded<Key extends keyof Coming>(key: Key): Modules[Key] | undefined {
  const modules: Partial<Modules> = m;
  return key in m ? modules[key] : undefined;
}
