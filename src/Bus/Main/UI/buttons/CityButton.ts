import type { MainViewLayout } from '#layouts/Scenes/MainView';
import { MainViewState } from '#src/Const/MainViewState';
import { paidTap } from '../../../Common/touch/busy';
import { outlastTap } from '../../../Common/touch/outlastTap';
import type { BtnItem, LeftBtnConfig } from '../../BtnItem';

const open = 'uiRes/main-view/btn_maincity_leftdown.png';
const locked = 'uiRes/main-view/btn_maincity_leftdown_lock-.png';

/** The way between city and field. */
export class CityButton {
  private config: LeftBtnConfig | undefined;

  constructor(
    private readonly node: MainViewLayout['maincity'],
    onClick: (item: BtnItem | undefined) => void,
  ) {
    const leave = (): void => {
      if (!this.config) return;
      // the way back comes to lie under the finger
      outlastTap(paidTap);
      onClick(this.config.btnMap.get(this.config.curBtnState));
    };
    node.on('click', leave, this);
  }

  show(state: MainViewState | undefined, config = this.config): void {
    this.config = config;
    const isInCity = state === MainViewState.MAIN_CITY;
    if (!config || !(isInCity || state === MainViewState.FIELD)) return;
    config.curBtnState = isInCity ? MainViewState.FIELD : MainViewState.MAIN_CITY;
    const button = config.btnMap.get(config.curBtnState);
    if (!button) return;
    const { name, icon } = button.cfg;
    this.node.data = {
      frame: button.isLock ? locked : open,
      skin: { skin: icon, visible: !button.isLock },
      name,
    };
  }
}
