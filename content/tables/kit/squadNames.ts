/** Names of the squad's levels, from the first. */
export const squadNames = ['见习战队', '巡逻战队', '突击战队', '先遣战队', '守灯战队'];
