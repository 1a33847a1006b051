import { set } from '#engine';
import { NoticeLayout } from '#layouts/Scenes/login/Notice';
import type { ServerListLayout } from '#layouts/Scenes/login/ServerList';
import { NoticeUIView } from '#src/Bus/login/NoticeUIView';
import { CustomEventType } from '#src/Const/CustomEventType';
import { EventListener } from '#src/Sys/EventListener';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import type { Screens } from '../content/tables/kit/screens/Screen';

/** Mistakes that are easily made in a view. Nothing runs them: the type check fails as soon as one of them compiles. */
export class MistakenView extends UIPanel<ServerListLayout> {
  static readonly _name = 'MistakenView';
  static readonly layout = NoticeLayout;

  override onInit(): void {
    const { txt_empty, list_server } = this.ui;
    set(txt_empty, { text: '暂无', align: 'center', x: 4 });
    // @ts-expect-error: a misspelt property
    set(txt_empty, { colour: '#fff' });
    // @ts-expect-error: a number into a text
    set(txt_empty, { text: 5 });
    // @ts-expect-error: nobody can write how wide a text is
    set(txt_empty, { textWidth: 5 });

    const servers = m.login.cache.serverListHist ?? [];
    list_server.fill(servers.map(({ name }) => ({ svrName: name, svrState: { text: '', color: '#fff' } })));
    // @ts-expect-error: a misspelt name beside a right one
    list_server.fill(servers.map(({ name }) => ({ svrName: name, svrStat: '' })));
    // @ts-expect-error: a number into a text of a cell
    list_server.fill(servers.map(({ status }) => ({ svrName: status })));
    // @ts-expect-error: a misspelt property of a node in a cell
    list_server.fill(servers.map(({ name }) => ({ svrName: { txt: name } })));
    // @ts-expect-error: a name that no node of a cell has
    list_server.renderHandler = (cell) => set(cell.getChildByName('svrIcon'), { alpha: 1 });
  }

  async open(): Promise<void> {
    m.gEventMgr.on(CustomEventType.VIP_GRADE_CHANGE, (grade) => grade.toFixed());
    // @ts-expect-error: an event that nobody raises
    m.gEventMgr.on('vipChange', () => {});
    // @ts-expect-error: an event with a value of another kind
    m.gEventMgr.event(CustomEventType.VIP_GRADE_CHANGE, '5');
    // @ts-expect-error: an event of the other bus
    EventListener.sendMsg(CustomEventType.VIP_GRADE_CHANGE, [5]);

    await openWith(NoticeUIView, { id: 1, text: '' });
    // @ts-expect-error: data that the view doesn't take
    await openWith(NoticeUIView, '公告');
    // @ts-expect-error: the same for a view that is open
    m.uiMgr.updateUI(NoticeUIView, { id: 1, txt: '' });
    // @ts-expect-error: a key that no view has
    await m.uiMgr.showUI('NoticeView');
    // @ts-expect-error: the layout of another view
    await m.uiMgr.showUI(MistakenView);
    // @ts-expect-error: a request without what the server needs
    await ask(10010001, { account: 1 });
  }
}

const mail = { name: '邮件', icon: 'mail', module: 'email' } as const;

/** Screens by their numbers. */
export const mistakenScreens: Screens = {
  1: { ...mail, opens: 'showEmailView' },
  // @ts-expect-error: a misspelt method, which would leave the button dead
  2: { ...mail, opens: 'showEmailVeiw' },
  // @ts-expect-error: something of the module that can't be called
  3: { ...mail, opens: 'model' },
};
