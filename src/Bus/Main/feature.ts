import { ServerTime } from '#src/Const/ServerTime';
import type { Feature } from '#src/features';
import { YMainModule } from './YMainModule';

export default {
  modules: [YMainModule],
  beforeLogin: {
    'YMain.listenCurrencyChange': () => m.YMain.listenCurrencyChange(),
    'YMain._listenPowerChange': () => m.YMain._listenPowerChange(),
  },
  afterLogin: {
    'YMain.StartHeartBeat': () => m.YMain.StartHeartBeat(),
    'ServerTime.init': () => ServerTime.init(),
    'YMain.initPlayer': (roleInfo) => m.YMain.initPlayer(roleInfo),
    'YMain.allFuncIsOpenInit': () => m.YMain.allFuncIsOpenInit(),
  },
} satisfies Feature;
