import type { Lookups } from '../Store/Lookups';

/** A subject of research at a level: its row has the number of the subject, followed by two digits or more. */
export const subjectRow = (st: Pick<Lookups, 'getGuildTechnologyAttr'>, subject: number, level: number) =>
  st.getGuildTechnologyAttr(`${subject}${String(level).padStart(2, '0')}`);
