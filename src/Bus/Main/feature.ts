import type { Feature } from '#src/features';
import { ServerTime } from '#src/Sys/ServerTime';
import { MainModule } from './MainModule_torv';
import { YMainModule } from './YMainModule';

export default {
  modules: [YMainModule, MainModule],
  beforeLogin: {
    'main_m.initModule': () => m.main_m.initModule(),
    'YMain.listenCurrencyChange': () => m.YMain.listenCurrencyChange(),
    'YMain._listenPowerChange': () => m.YMain._listenPowerChange(),
    'YMain.ListenChat': () => m.YMain.chat.ListenChat(),
    'YMain.ListenHistoryChat': () => m.YMain.chat.ListenHistoryChat(),
  },
  afterLogin: {
    'YMain.StartHeartBeat': () => m.YMain.StartHeartBeat(),
    'ServerTime.init': () => ServerTime.init(),
    'YMain.initPlayer': (roleInfo) => m.YMain.initPlayer(roleInfo),
    'YMain.allFuncIsOpenInit': () => m.YMain.allFuncIsOpenInit(),
    'main_m.afterLogin': () => m.main_m.afterLogin(),
  },
} satisfies Feature;
