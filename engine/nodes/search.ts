/** A node of a tree, in 2D or 3D. */
interface Named<T> {
  readonly name: string;
  readonly children: readonly T[];
  getChildByName(name: string): T | null;
}

/** "main_box/list": children of children. */
export function findByPath<T extends Named<T>>(top: T, path: string): T | null {
  let found: T | null = top;
  for (const name of path.split('/')) found = found?.getChildByName(name) ?? null;
  return found;
}

/** First one of that name at any depth below, level by level. */
export function findBelow<T extends Named<T>>(top: T, name: string): T | null {
  let level = top.children;
  while (level.length > 0) {
    const found = level.find((one) => one.name === name);
    if (found) return found;
    level = level.flatMap((one) => one.children);
  }
  return null;
}
