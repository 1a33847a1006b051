/** Who speaks, by his name and his picture from head to feet. */
export interface Speaker {
  readonly name: string;
  readonly picture: string;
}

/** The player's first hero by an id below 0, anybody else by his row. */
export function speakerOf(id: number): Speaker {
  if (id >= 0) return { name: m.st.getMosterName(id) ?? '', picture: m.st.getMonsterBodyPic(id) ?? '' };
  const hero = m.role_m.getRoleByIndex(0);
  return { name: hero?.h_name ?? '', picture: m.st.getHeroBodyPic(hero?.role_id) ?? '' };
}
