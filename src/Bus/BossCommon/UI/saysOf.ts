/** What a boss says of himself: the line of his description in 「」. */
export const saysOf = (boss: number | undefined): string =>
  m.st.getMoster(boss)?.desc?.match(/「.*?」/)?.[0] ?? '';
