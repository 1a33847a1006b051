/** Why the server refuses a request: the code that it answers, and what the player reads. */
export const refusals = {
  /** No feature answers this id yet. */
  UNKNOWN_REQUEST: [2, '该功能暂未开放'],
  BAD_REQUEST: [3, '请求有误'],
  /** No login on this socket, or a token that is wrong or too old. */
  NOT_LOGGED_IN: [4, '登录已过期，请重新登录'],
  SERVER_FAULT: [5, '服务器繁忙，请稍后再试'],
  TOO_MANY_REQUESTS: [6, '操作太快，请稍后再试'],
  NO_DIAMONDS: [8, '钻石不足'],
  WRONG_ORDER: [11, 'gm指令错误！'],
  NAME_TAKEN: [12, '这个名字已经有人用了，换一个试试'],
  BAD_NAME: [13, '这个名字不能用，换一个试试'],
  CLASS_NOT_ALLOWED: [14, '无法选择该职业'],
  PLAYER_EXISTS: [15, '该服务器上已有角色'],
  NO_GOLD: [22, '金币不足'],
  NO_HONOUR: [23, '荣誉币不足'],
  NO_CONTRIBUTION: [24, '兵团贡献不足'],
  NO_PURCHASE_LEFT: [675, '购买次数已用完'],
  NO_RECIPE: [1250, '没有该配方'],
  /** Its key was used before. */
  MOUNT_KNOWN: [750, '该座驾已经激活'],
  MOUNT_UNKNOWN: [751, '该座驾尚未激活'],
  MOUNT_DRIVEN: [752, '正在驾驶该座驾'],
  MOUNT_NOT_DRIVEN: [753, '当前没有驾驶该座驾'],
  MOUNTS_TOO_FEW: [754, '座驾激活数量不足！'],
  DRIVING_HIGHEST: [755, '驾驶精通已达到最高等级'],
  PART_BEFORE_TOO_LOW: [756, '前置部位未达到指定等级！'],
  PART_HIGHEST: [757, '该部位已达到最高等级'],
  NO_MATERIAL: [1251, '材料不足'],
  HIGHEST: [1252, '已经到最高级'],
  LEVEL_TOO_LOW: [1253, '角色等级还不够'],
  /** From here on a code begins with the number of its subsystem. */
  NOT_IN_CHANNEL: [7001, '先加入，才能在这里说话'],
  MAY_NOT_SPEAK: [7002, '角色再升几级就能发言'],
  NO_EXPERIENCE: [9001, '经验不足'],
  NO_PROMOTION: [9002, '先晋升军衔'],
  /** Too few stages for another hero, or no place left. */
  NO_HERO_YET: [9003, '攻占更多领地后才能招募'],
  NO_TALENT_POINTS: [9004, '天赋点不够'],
  BAG_FULL: [10001, '背包已满，先回收几件装备'],
  STORAGE_FULL: [10002, '仓库已满，先取出几件'],
  NOT_FOR_SALE: [10003, '这件没人收'],
  NOT_TO_USE: [10004, '现在用不上'],
  /** No report of a victory goes before. */
  NO_VICTORY: [11001, '这场战斗没有取胜'],
  GENES_FULL: [17001, '基因组存储已满，先分解几个基因'],
  /** Of another class, or of a kind that the hero already carries. */
  GENE_UNFIT: [17002, '这个角色用不了这个基因'],
  /** Of those that only his own class can carry. */
  OWN_GENES_FULL: [17003, '专属基因最多注射3个'],
  /** The goal of a reward isn't reached yet. */
  NOT_DUE: [19001, '目标还没达成'],
  /** Between two lives of a boss. */
  BOSS_FALLEN: [676, '首领已经倒下，等它回来'],
  /** One's own or the other's. */
  SQUAD_DOWN: [20001, '小队还没站起来'],
  SQUAD_RESTS: [20002, '对方刚赢一场，10秒内不能攻击'],
  /** Experience that is on sale and would be lost, or is of no use any more. */
  POOL_TOO_FULL: [21001, '经验池装不下这么多'],
  ALL_GROWN: [21002, '角色都满级了，用不上经验'],
  NO_ENTRY: [22001, '今天的次数用完了，明早5点恢复'],
  /** Nobody waits for a fight any more. */
  NO_OPPONENT: [22002, '对手已经离开，再匹配一次'],
  NO_CHALLENGE: [23101, '挑战次数用完了，每8小时恢复一次'],
  CHALLENGES_FULL: [23102, '挑战次数已满, 无需购买'],
  PARTY_GONE: [23001, '这支队伍已经散了'],
  PARTY_FULL: [23002, '队伍已满'],
  IN_PARTY: [23003, '你已经在队伍里了'],
  /** The other one. */
  HAS_PARTY: [23004, '对方已经有队伍了'],
  NOT_CAPTAIN: [23005, '这件事由队长决定'],
  /** With the name of the member. */
  MEMBER_BUSY: [23006, '{0}还在战斗，等等再出发'],
  MEMBER_TOO_LOW: [23009, '{0}的等级不够，还进不去'],
  MEMBER_NOT_READY: [23007, '{0}还没准备好'],
  INVITATION_GONE: [23008, '这份邀请已经失效'],
  TARGET_DONE: [23011, '这个目标已经完成'],
  /** Enough others fight there. */
  TARGET_FULL: [23012, '这里人手够了，换一个目标'],
  /** The player is in none, or it is over. */
  NO_TRIAL: [23013, '这次试炼已经结束'],
  FRIENDS_FULL: [24001, '好友已满，先删除几位'],
  /** The other one has no room. */
  FRIEND_FULL: [24002, '对方的好友已满'],
  FRIENDS_ALREADY: [24003, '你们已经是好友了'],
  /** By the player himself. */
  IS_BLOCKED: [24004, '对方在黑名单里，先移出来'],
  BLACKLIST_FULL: [24005, '黑名单已满，先移出几位'],
  NO_APPLICATION: [24006, '这份申请已经撤回'],
  LETTER_GONE: [24010, '这封信已经不在了'],
  /** Something lies in it that nobody has taken. */
  LETTER_NOT_EMPTY: [24011, '信里还有东西，先领取'],
  /** Of those whom a member would help. */
  BOUNTY_GIVEN_UP: [834, '该玩家已放弃任务'],
  MEMBER_LEFT: [835, '该玩家已退出兵团'],
  /** The other one. */
  HAS_GUILD: [836, '该玩家已加入其它宗门'],
  NO_GUILD: [24101, '你没有加入兵团'],
  NO_RIGHT: [24102, '权限不足'],
  IN_GUILD: [24103, '你已经在兵团里了'],
  GUILD_GONE: [24104, '这个兵团已经解散了'],
  GUILD_FULL: [24105, '兵团已满员'],
  OFFICE_FULL: [24106, '这个职位已经满员'],
  TOO_WEAK: [24107, '战力还没达到要求'],
  NO_FUNDS: [24108, '兵团资金不足'],
  HALL_TOO_LOW: [24109, '先升级兵团大厅'],
  BOUNTIES_FULL: [24110, '悬赏已经接满了'],
  NO_HELP_LEFT: [24111, '今天帮够了，明早5点再来'],
  /** Made as often as it can be. */
  CRAFTED_OUT: [25001, '这个配方已经做满了'],
  /** Bad luck: the material is gone. */
  CRAFT_FAILED: [25002, '没做成，材料用掉了，再来一次'],
  /** An elite piece asks for the general one of its next level. */
  GENERAL_SUIT_FIRST: [26001, '先把同部位的普通套装升上去'],
  /** The elite piece stands on the general one. */
  ELITE_SUIT_FIRST: [26002, '先拆解同部位的精英套装'],
  STONES_FULL: [27001, '能量石背包已满，先分解几颗'],
  /** For another kind of hole, or one that the hero wears already. */
  STONE_UNFIT: [27002, '这个孔放不下这颗能量石'],
  /** By chance: the boxes are gone. */
  STEP_FAILED: [28001, '改装没成，箱子用掉了'],
  NO_BOX: [28002, '先放一个改装箱'],
  VIP_TOO_LOW: [29001, 'VIP等级不足'],
  /** The cashier books test orders only, and doesn't here. */
  NO_PAYMENTS: [29002, '现在不收钱，也不卖钻石'],
  /** A gift whose time is over, or that was taken. */
  OFFER_GONE: [29003, '这份礼包已经收走了'],
  /** The shelf was filled anew, or the day has changed. */
  GOODS_GONE: [29004, '这批货换走了，看看新的'],
  NO_DAY_MISSED: [30001, '没有漏签的日子'],
  WRONG_CODE: [30002, '没有这个激活码，再核对一遍'],
  CODE_USED: [30003, '这个激活码已经用过'],
  TOO_MANY_CODES: [30004, '试得太多，1小时后再来'],
  NO_APPRAISAL: [30020, '次数用完了，再花些金币就有'],
  /** None is open, or the player has answered it. */
  NO_SURVEY: [2300, '当前没有开放的问卷'],
  CAMPAIGN_OVER: [30005, '活动已结束'],
  NO_HUNT_TICKET: [30501, '探索券用完了，活跃度箱子和洞窟里还有'],
} as const;
