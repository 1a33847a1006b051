/** Shows as many of the three stars behind a bounty's name as it has. */
export const starsOf = (count: number) => ({ star1: count > 0, star2: count > 1, star3: count > 2 });
