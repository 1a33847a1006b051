import type { vorlane_pt } from '#messages';
import { Toast } from '#src/core/utils/Toast';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import type { ReplyOf } from '#src/Torv/TorvCore/Net/INet';
import { ring } from '../Common/goods/ring';
import { EmailAction, EmailStatus, GiftsStatus } from './EmailConst';

type Mail = vorlane_pt.Pt_mail_basic_info;

const isUnread = ({ status }: Mail): boolean => status === EmailStatus.UnRead;
const hasGifts = ({ type }: Mail): boolean => type === GiftsStatus.Exist;

/** Unread ones first, then those with something in them, the newest of each before the others. */
const inOrder = (a: Mail, b: Mail): number =>
  Number(isUnread(b)) - Number(isUnread(a)) ||
  Number(hasGifts(b)) - Number(hasGifts(a)) ||
  b.send_time - a.send_time;

/** They are put in order as they come. */
class Letters extends Held<10260001> {
  override set(value?: ReplyOf<10260001>): void {
    value?.mail_list.sort(inOrder);
    super.set(value);
  }
}

/** The letters of the player, as the server last told them. */
export class EmailModel {
  readonly mails = new Letters(10260001, { id: 0 });

  /** In the order that they came in: reading one doesn't move it away from under the finger. */
  get list(): readonly Mail[] {
    return this.mails.value?.mail_list ?? [];
  }

  /** Whether a letter wants to be read or emptied. */
  get isWaiting(): boolean {
    return this.list.some((mail) => isUnread(mail) || hasGifts(mail));
  }

  async requestReadMailMessage(mail_id: number): Promise<Answer<vorlane_pt.Sc_10260002>> {
    const answer = await ask(10260002, { mail_id });
    if (answer.ok) this.change(mail_id, { status: EmailStatus.Read });
    return answer;
  }

  async requestDeleteSingleEmail(mail_id: number): Promise<Answer<unknown>> {
    return this.after(await ask(10260003, { mail_id }), '删除成功！');
  }

  async requestGetEmailExtraGoods(mail_id: number): Promise<Answer<unknown>> {
    const answer = await ring(ask(10260004, { mail_id }));
    if (answer.ok) {
      this.change(mail_id, { type: GiftsStatus.Owner });
      Toast.Show('领取成功！');
    }
    return answer;
  }

  async requestActionAllEmail(type: EmailAction): Promise<Answer<unknown>> {
    const asked = ask(10260006, { type });
    return type === EmailAction.DeleteAll
      ? this.after(await asked, '一键删除成功！')
      : this.after(await ring(asked), '一键获取成功');
  }

  private async after(answer: Answer<unknown>, text: string): Promise<Answer<unknown>> {
    if (answer.ok) {
      Toast.Show(text);
      await this.mails.load();
    }
    return answer;
  }

  private change(mail_id: number, news: Partial<Pick<Mail, 'status' | 'type'>>): void {
    const mail = this.list.find(({ id }) => id === mail_id);
    if (mail) Object.assign(mail, news);
    this.mails.set();
  }
}
