import type { PointerInfo } from '#engine';
import { ServerListLayout } from '#layouts/Scenes/login/ServerList';
import { LayerType } from '#src/Const/LayerType';
import type { GameServerEntry } from '#src/Torv/TorvCore/Net/AccountApi';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { popIn } from '#src/Torv/TorvEngine/utils/popIn';
import { historyPage } from './LoginCache';
import { ServerStatus, ServerStatusStrs, statusColors } from './ServerStatus';

/** All game servers, page by page; those that the account has played on come first. */
export class ServerListUIView extends UIPanel<ServerListLayout> {
  static readonly _name = 'ServerListUIView';
  static readonly layout = ServerListLayout;
  override layerType = LayerType.PageLayer;
  /** Account and groups that are shown. */
  private shown = '';
  private servers: readonly GameServerEntry[] = [];
  /** A page that arrives after the next choice of a group isn't shown. */
  private readonly latest = new Latest();

  override onInit(): void {
    const { btn_close, list_group, list_server, txt_empty } = this.ui;
    btn_close.on('click', this.close, this);
    txt_empty.on('click', this.updateList, this);
    list_group.selectEnable = true;
    list_group.selectHandler = () => this.grpListItemSelected();
    list_server.pointerHandler = (event, index) => this.svrListItemMouse(event, index);
  }

  override onShow(): void {
    super.onShow();
    this.updateGroup();
    popIn(this.ui.main_box);
  }

  override onClickMask(): void {
    this.close();
  }

  close(): void {
    m.uiMgr.hideUI(ServerListUIView);
  }

  /** Another account has other groups; while they are the same, group and servers stay as they were left. */
  updateGroup(): void {
    const { account_id, cache } = m.login;
    const wanted = [account_id, ...cache.groupList.map(({ name }) => name)].join();
    if (wanted === this.shown) return;
    this.shown = wanted;
    this.ui.list_group.clearSelection();
    this.ui.list_group.selectedIndex = 0;
  }

  grpListItemSelected(): void {
    const { list_group } = this.ui;
    list_group.fill(
      m.login.cache.groupList.map(({ name }, index) => ({
        svrName: name,
        selectImg: index === list_group.selectedIndex,
      })),
    );
    this.updateList();
  }

  /** Shows the servers of the selected group. A page is fetched anew each time. */
  updateList(): void {
    const { cache, proxy } = m.login;
    const page = cache.groupList[this.ui.list_group.selectedIndex]?.page;
    const matters = this.latest.begin();
    if (page === undefined || page === historyPage) {
      this.showServers(cache.serverListHist);
      return;
    }
    this.showServers([], '加载中…');
    proxy.reqServerList(page, (isOk) => {
      if (!matters()) return;
      if (isOk) this.showServers(cache.getServerList(page));
      else this.showServers([], '列表没有取到，点此重试');
    });
  }

  /** A tap enters nothing yet: it hands the server to the login screen. */
  svrListItemMouse({ kind }: PointerInfo, index: number): void {
    const server = this.servers[index];
    if (kind !== 'click' || !server) return;
    ELog.d(`onSvrListItemClick:${index}`);
    m.login.cache.updateSelect(server);
    m.login.showChooseSvr();
    this.close();
  }

  /** `reason` stands in place of an empty list. */
  private showServers(servers: readonly GameServerEntry[] = [], reason = '暂无服务器'): void {
    const { list_server, txt_empty } = this.ui;
    this.servers = servers;
    list_server.fill(
      servers.map(({ name, status }) => {
        const lamp = ServerStatus.getEStatus(status);
        return {
          svrName: name,
          svrState: { text: ServerStatusStrs[status] ?? '', color: statusColors[lamp] },
          clip_state: lamp,
          roleName: '',
        };
      }),
    );
    list_server.scrollBar.value = 0;
    txt_empty.text = servers.length > 0 ? '' : reason;
  }
}
