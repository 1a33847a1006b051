import { NoticeLayout } from '#layouts/Scenes/login/Notice';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { HtmlUtil } from '#src/Torv/TorvEngine/utils/HtmlUtil';
import { popIn } from '#src/Torv/TorvEngine/utils/popIn';
import type { Notice } from './LoginProxy';

/** The announcement of the account server. */
export class NoticeUIView extends UIPanel<NoticeLayout> {
  static readonly _name = 'NoticeUIView';
  static readonly layout = NoticeLayout;
  override layerType = LayerType.PageLayer;

  override onInit(): void {
    this.ui.btn_close.on('click', this.close, this);
  }

  /** An earlier announcement is gone while a new one loads. */
  override onShow(): void {
    super.onShow();
    this.write('', '加载中…');
    popIn(this.ui.main_box);
  }

  override onUpdateUI(notice?: Notice): void {
    if (notice) this.write(notice.text, '暂无公告');
    else this.write('', '公告没有取到，请稍后再试');
  }

  override onClickMask(): void {
    this.close();
  }

  close(): void {
    m.uiMgr.hideUI(NoticeUIView);
  }

  /** `reason` shows in place of a text that isn't there. */
  private write(text: string, reason: string): void {
    const { panel, txt_notice, txt_empty } = this.ui;
    txt_notice.width = panel.width;
    HtmlUtil.setUBBText(txt_notice, text);
    txt_notice.style.leading = 12;
    panel.scrollBar.value = 0;
    txt_empty.text = text ? '' : reason;
  }
}
