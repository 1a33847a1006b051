import { texts } from '../kit/texts';

export default texts({
  MAP_TITLE: ['领地地图', '領地地圖', 'Territory map'],
  MAP_BUTTONS: [
    '前往挂机,攻占领地,普通,精英',
    '前往掛機,攻佔領地,普通,精英',
    'Go and idle,Conquer,Normal,Elite',
  ],
  MAP_PROGRESS: [
    "已超过[color='#2CE402']{0}%[-]的玩家进度",
    "已超過[color='#2CE402']{0}%[-]的玩家進度",
    "You are ahead of [color='#2CE402']{0}%[-] of all players",
  ],
  MAP_BOTTOMS: ['当前地图,世界地图', '當前地圖,世界地圖', 'This map,World map'],
});
