import type { GeneItem } from './GeneRecords';

type Gene = Pick<GeneItem, 'base_id' | 'limit_id'>;

/** So many genes that only his own class can carry fit into a hero. */
const mostOwn = 3;

/** Whether a hero of a class who carries these genes has room for another one that only his class can carry. */
export const hasOwnRoom = (genes: readonly Gene[], classId: number): boolean =>
  genes.filter(({ limit_id }) => limit_id === classId).length < mostOwn;

/** Tells whether a hero of a class can carry a gene beside others: no kind twice, and few that are bound to the class. */
export function fitsBeside(others: readonly Gene[], classId: number): (gene: Gene) => boolean {
  const hasRoom = hasOwnRoom(others, classId);
  const kinds = new Set(others.map(({ base_id }) => base_id));
  return ({ base_id, limit_id }) =>
    !kinds.has(base_id) && (limit_id === 0 || (limit_id === classId && hasRoom));
}
