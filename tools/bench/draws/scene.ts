/** What lies around the chests: pictures and texts that stand still. */
export const pictures = [
  { path: 'uiRes/appraise/stall.jpg', x: 0, y: -288 },
  { path: 'hero_pics/trader.png', x: 502, y: 60 },
] as const;

export const texts = [
  '活动期间每消耗500000金币',
  '可获得1次鉴宝机会',
  '活动剩余时间：',
  '31:21:33',
  '规则说明',
  '看仔细，挑一只',
  '剩余次数：3',
];
export const textPlace = (index: number): { x: number; y: number } => ({ x: 48, y: 120 + 34 * index });
