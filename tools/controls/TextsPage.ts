import { TextsLayout } from '#layouts/Dev/Texts';

const story = `旧历第四十七年，雨停了。前哨的灯还亮着，信号塔每隔九分钟发出一次脉冲，没有人知道它在等谁。

<b>第一章　废车场</b>
<span style="color:#ffc332">队长</span>把地图铺在弹药箱上：“天黑之前穿过高架桥，<span style="color:#e63232">不要开枪</span>。”

我们数过，桥下有十二个影子。第十三个，站在我们身后。`;

/** Type sizes, rich text and inputs. */
export class TextsPage extends TextsLayout {
  constructor() {
    super();
    this.txt_story.markup = story;
    this.txt_loot.on('link', this.showLink, this);
    this.btn_send.on('click', this.send, this);
    this.txt_chat.on('enter', this.send, this);
  }

  private showLink({ href }: { readonly href: string }): void {
    this.txt_link.text = `链接：${href}`;
  }

  private send(): void {
    if (!this.txt_chat.text) return;
    this.txt_sent.text = `${this.txt_name.text || '无名'}：${this.txt_chat.text}`;
    this.txt_chat.text = '';
  }
}
