import type { Rows } from '#src/Its/tables';

/** Both halves in pairs; any first half goes with any last one, and together they have at most three characters. */
function halves(first: string, last: string): { [id: number]: { name_first: string; name_last: string } } {
  const lasts = last.split(' ');
  return Object.fromEntries(
    first.split(' ').map((name_first, i) => [i + 1, { name_first, name_last: lasts[i] ?? '' }]),
  );
}

export default {
  cfg_nameaccount: halves(
    '孤 铁 灰 荒原 夜 废土 赤 旧城 黑 沙海 寒 断桥 残 长夜 暗 北风 独 灰烬 苍 钢骨 狂 雷暴 沉 铅云 冷 ' +
      '红月 锈 孤岛 烈 暗巷 远 冷焰 疾 黑雨 静 焦土 野 无名 老 末路 霜 边境 白 地堡 飞 信号 断 零号 影 深空',
    '狼 鹰 刃 枪 鸦 狐 星 火 哨 盾 豹 风 雪 蛇 锤 影 隼 蝎 雷 牙 熊 弹 霜 骨 犬 ' +
      '爪 枭 灯 石 钉 虎 尘 锚 眼 雨 炮 鲨 客 兵 匠 钩 医 沙 七 鹿 九 马 三 塔 舟',
  ),
  cfg_namerole: halves(
    '陆 秦 沈 顾 霍 雷 江 韩 林 方 许 萧 石 叶 乔 贺 严 周 唐 白 莫 程 罗 夏 邵 ' +
      '高 宋 梁 杜 傅 聂 孟 魏 卫 岳 洛 齐 冯 裴 路 何 谭 阮 祁 舒 尹 戚 温 田 闻',
    '野 铮 沉 北 川 凛 锋 鸢 岩 拓 九 霆 舟 朔 棠 刚 默 岚 骁 星 炎 珂 峻 宁 越 ' +
      '岳 昭 澜 远 英 焰 柯 诺 洲 翎 策 燃 眠 钧 澈 烽 羽 铎 衡 瑾 戈 曜 逸 帆 遥',
  ),
} satisfies Rows;
