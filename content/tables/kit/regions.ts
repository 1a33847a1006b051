interface Region {
  readonly name: string;
  /** Where its stages 1 to 4, 5 to 8, and 9 and 10 lie. */
  readonly places: readonly [string, string, string];
}

const region = (name: string, ...places: Region['places']): Region => ({ name, places });

/** The regions of the road, one a chapter. */
export const regions: readonly Region[] = [
  region('废车场', '车坟', '磁吊场', '旧城熔炉'),
  region('旧城', '红灯路口', '末班车站', '百货楼'),
  region('枯港', '盐滩', '吊臂区', '远归号'),
  region('断线原', '倒塔', '变电站', '雷田'),
  region('雾林', '苗圃', '护林站', '红雾谷'),
  region('陨坑', '碎星坡', '裂谷', '坑底'),
  region('长桥', '收费站', '车龙', '断口'),
  region('井城', '井口', '第七层', '点名室'),
  region('无波镇', '停钟街', '隔音墙', '录音室'),
  region('独臂谷', '脚印湖', '断臂坡', '灯眼'),
  region('环骨', '货舱', '客舱', '轮轴'),
  region('零号台', '候机厅', '调度室', '空椅子'),
  region('对岸', '浅滩机场', '回声湾', '登机口'),
];
