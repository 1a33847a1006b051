/** Kinds of data that a player consists of. */
export enum plyDataType {
  role_id = 0,
  nickname = 1,
  exp_pool = 2,
  vip_grade = 3,
  vip_exp = 4,
  fighting = 5,
  hero_list = 6,
}
