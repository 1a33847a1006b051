import { exponentialOut, type PointerInfo, tween } from '#engine';
import { NewGMPanelViewLayout } from '#layouts/Scenes/NewGMPanel/NewGMPanelView';
import { Tools } from '#src/core/utils/Tools';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { refuse, tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_item } from '#tables';
import { completeOrder, readOrder } from '../gmOrder';
import type { GmItem } from '../NewGMPanelModel';

/** What stands for a value that may be left out. */
const free = '随机数字';

/** Orders to the server: chosen from a list, or written out. */
export class NewGMPanelUIView extends UIPanel<NewGMPanelViewLayout> {
  static readonly _name = 'NewGMPanelUIView';
  static readonly layout = NewGMPanelViewLayout;
  private items: readonly GmItem[] = [];
  private _curSelectIndex = -1;
  /** Items whose names hold the text that was searched for. */
  private curSearchData: readonly IT_item[] = [];
  /** The last line, which the arrow up brings back. */
  private preGMDesc = '';

  override onInit(): void {
    const { ui } = this;
    ui.icon_close.on('click', this.closeGMPanel, this);
    ui.selectGMItem.on('click', this.setGMListVisible, this);
    ui.upBtn.on('click', this.onSubmit, this);
    ui.input_param2.on('enter', this.onSubmit, this);
    ui.searchBtn.on('click', this.onSearch, this);
    ui.input_param1.on('enter', this.onSearch, this);
    ui.box_load.on('click', this.onLoad, this);
    ui.chat_send.on('click', this.chatSend, this);
    ui.chat_send.on('doubleClick', this.closeGMPanel, this);
    ui.chat_input.on('enter', this.chatSend, this);
    ui.chat_input.on('keyUp', this.recall, this);
    const onClick = (act: (index: number) => void) => (event: PointerInfo, index: number) => {
      if (event.kind === 'click') act.call(this, index);
    };
    ui.gmItemList.pointerHandler = onClick(this.onGMItemSelect);
    ui.searchList.pointerHandler = onClick(this.onSearchItemSelect);
  }

  /** Shows the orders of the tables; what was chosen and written stays. */
  updateGMList(items: readonly GmItem[]): void {
    this.items = items;
    this.ui.gmItemList.fill(
      items.map(({ gmsCfg }, index) => ({
        gmsLabel: gmsCfg.name,
        selectFrame: index === this._curSelectIndex,
      })),
    );
  }

  closeGMPanel(): void {
    m.uiMgr.hideUI(NewGMPanelUIView);
  }

  setGMListVisible(): void {
    const { gmItemList, searchList } = this.ui;
    gmItemList.visible = !gmItemList.visible;
    searchList.visible = false;
  }

  onGMItemSelect(index: number): void {
    this._curSelectIndex = index;
    this.updateGMList(this.items);
    this.ui.gmItemList.visible = false;
    const row = this.items[index]?.gmsCfg;
    if (!row) return;
    const { gmChoice, gmId, gmName, gmCommand, gmDesc } = this.ui;
    gmChoice.text = gmName.text = row.name;
    gmId.text = row.id;
    gmCommand.text = row.gm;
    gmDesc.text = ['必要参数：', ...row.desofparams.filter((text) => text !== free)].join(' ');
  }

  /** Gives the chosen order with the two values. */
  onSubmit(): void {
    const { input_param1, input_param2, gmCommand } = this.ui;
    const values = [input_param1, input_param2].map(({ text }) => text.trim());
    input_param1.text = input_param2.text = '';
    const { desofparams = [] } = this.items[this._curSelectIndex]?.gmsCfg ?? {};
    this.give([gmCommand.text, ...values].join(' '), desofparams.filter((text) => text === free).length);
  }

  /** Gives the order that is written out. */
  chatSend(): void {
    const { chat_input } = this.ui;
    const line = chat_input.text.trim();
    chat_input.text = '';
    if (line) this.give(line);
  }

  /** Finds the ids of items by their names. */
  onSearch(): void {
    const { input_param1, searchList, gmItemList } = this.ui;
    const wanted = input_param1.text.trim();
    input_param1.text = '';
    const items = [...(m.st.table.cfg_item?.rows.values() ?? [])];
    this.curSearchData = wanted ? items.filter(({ name }) => name.includes(wanted)) : [];
    searchList.fill(this.curSearchData.map(({ name }) => ({ searchsLabel: name })));
    searchList.visible = this.curSearchData.length > 0;
    gmItemList.visible &&= !searchList.visible;
  }

  onSearchItemSelect(index: number): void {
    this.ui.input_param1.text = this.curSearchData[index]?.id;
    this.ui.searchList.visible = false;
  }

  /** Opens and closes the list of saved states. */
  onLoad(): void {
    const { icon_load, loadList } = this.ui;
    const rotation = icon_load.rotation === 0 ? 180 : 0;
    tween.stop(icon_load);
    tween.to(icon_load, { rotation }, 500, { ease: exponentialOut });
    if (loadList.visible) {
      loadList.visible = false;
      return;
    }
    void m.YMain.SendGetGMLoadInfo(({ info_list }) => {
      if (info_list.length === 0) tell('没有保存数据！');
      loadList.visible = info_list.length > 0;
      loadList.fill(
        info_list.map(({ only_id, hero_lv, opt_time }) => ({
          gmId: `ID:${only_id}`,
          gmlv: `Lv:${hero_lv}`,
          gmTime: `时间${Tools.formatTimeStampToDate(opt_time, 1)}`,
        })),
      );
      loadList.pointerHandler = ({ kind }, index) => {
        const state = info_list[index];
        if (kind !== 'click' || !state) return;
        this.ui.chat_input.text = `fallback_data ${state.only_id} ${state.opt_time}`;
        this.onLoad();
      };
    });
  }

  private recall(key: string): void {
    if (key === 'ArrowUp') this.ui.chat_input.text = this.preGMDesc;
  }

  /** Sends a line; `freeValues` of its two numbers may be missing. */
  private give(line: string, freeValues = 0): void {
    this.preGMDesc = line;
    const { log, chat_sent } = this.ui;
    log.text = log.text ? `${log.text}\n${line}` : line;
    chat_sent.scrollBar.value = log.height;
    const read = readOrder(line);
    if (!read) return;
    const order = completeOrder(read, freeValues);
    if (!order) {
      refuse('gm指令错误！');
      return;
    }
    m.YMain.SendGMOrderProto(order, ({ res: { result } }) => {
      if (result === 1) tell('gm指令已执行！');
      else if (result === 11) refuse('gm指令错误！');
    });
  }
}
