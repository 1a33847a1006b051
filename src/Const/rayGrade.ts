/** VIP grade from which every climb of the tower has a flare. */
export const rayGrade = 5;
