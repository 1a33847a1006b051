import { refuse, tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';

/** Times that the amount doubles. */
const doublings = 6;

/** Gives game masters the things whose tips they ask for. */
export class GmGets {
  /** Things taken in a row, up to `doublings`. */
  private count = 0;

  get isOn(): boolean {
    return m.gm_m.GetState();
  }

  /** Orders more each time: 1, 2, 4 … 32, then 6. False, and from the beginning again, while this is off. */
  gmCheck(mg_name: 'get_item' | 'get_gene', id: number, start_lv = 0, lv = 1): boolean {
    if (!this.isOn) {
      this.count = 0;
      return false;
    }
    const num = this.count < doublings ? 2 ** this.count++ : doublings;
    m.YMain.SendGMOrderProto({ mg_name, id, num, start_lv, lv }, ({ res }) => {
      if (res.result === 1) tell('获取成功！');
      else if (res.result === 11) refuse('获取错误！');
    });
    return true;
  }
}
