const files = import.meta.glob<Readonly<Record<string, readonly string[]>>>('/content/groups/*.ts', {
  eager: true,
  import: 'default',
});

/**
 * Files that are loaded together, by the group's name; `*` stands for any part of a name, and a layout brings all that
 * it names. The group of a feature is called after its view and that view's id. Several files may add to one group.
 */
export const groups = new Map<string, string[]>();
for (const group of Object.values(files)) {
  for (const [name, patterns] of Object.entries(group)) {
    groups.set(name, [...(groups.get(name) ?? []), ...patterns]);
  }
}
