import { ResConfig } from '#src/Config/ResConfig';

export const catalogueFile = 'src/Config/ResConfig.ts';

/** Files of the resource catalogue by the way in which code reads them: "atlas.common1", "ResConfig.militRank". */
export function catalogueEntries(): ReadonlyMap<string, readonly string[]> {
  const entries = new Map<string, readonly string[]>();
  collect('ResConfig', ResConfig);
  return entries;

  function collect(group: string, record: object): void {
    for (const [key, value] of Object.entries(record)) {
      if (typeof value === 'string') entries.set(`${group}.${key}`, [value]);
      else if (Array.isArray(value)) entries.set(`${group}.${key}`, value.filter(Boolean));
      else if (typeof value === 'object' && value !== null) collect(key, value);
    }
  }
}
