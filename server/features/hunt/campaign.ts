import { type Campaign, onDays } from '../../common/campaigns';

/** When the hunt takes place, and for whom. */
export const hunt = { id: 10, level: 31, runs: onDays([8, 14]) } satisfies Campaign;
