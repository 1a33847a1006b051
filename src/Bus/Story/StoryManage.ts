import type { Camera3D } from '#d3';
import { creationStory } from '#src/Const/stories';
import { NodeID, type StoryConfig, type StoryNode } from '#src/Its/StoryFile';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { Module } from '#src/Torv/TorvCore/Module';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { untilHidden } from '#src/Torv/TorvEngine/EngineUI/untilHidden';
import type { IT_map, IT_story, IT_uiview } from '#tables';
import { methodOf } from '../Common/opening/viewRows';
import { Effect3DSprite } from '../D3/Effect3DSprite';
import { LoadingUIViewV2 } from '../preloading/LoadingUIViewV2';
import { createHandlers, type Own } from './nodes';
import type { Node_Base } from './nodes/Node_Base';
import { PreviewScene } from './PreviewScene';
import { filesOf, loadStory, noResources, type StoryResources } from './storyFiles';
import { StoryUI } from './UI/StoryUI';
import { StoryUI_CreateRole } from './UI/StoryUI_CreateRole';
import { StoryUI_SelectRole } from './UI/StoryUI_SelectRole';

type Handlers = ReturnType<typeof createHandlers>;

/** Kinds of stories: on the main map, or with the whole squad. */
const [onMap, withSquad] = [1, 2];

/** Plays the stories: trees of nodes, in which whatever is over begins what follows on it. */
export class StoryManage extends Module {
  static readonly _name = 'story_m';
  readonly StoryNodeID = NodeID;
  private readonly handlers = createHandlers();
  /** Kinds of nodes that ran in this story. */
  private readonly ran = new Set<Exclude<NodeID, Own>>();
  private story: IT_story | undefined;
  private mapId = 0;
  private storyScene = false;
  /** From the start of a story, which loads first, to its end. */
  private isBusy = false;
  private isPlaying = false;
  /** Who waits for the end. */
  private waiting: (() => void)[] = [];

  get playing(): boolean {
    return this.isPlaying;
  }

  /** A story plays, or its files are on their way. */
  get isUnderWay(): boolean {
    return this.isBusy;
  }

  /** Map of the story; 0 for one that plays where the player is. */
  get mapid(): number {
    return this.mapId;
  }

  /** The story has a scene of its own. */
  get isStoryScene(): boolean {
    return this.storyScene;
  }

  /** The leader of a fight plays the hero. */
  get isUseMainRole(): boolean {
    return this.getNode(NodeID.MODEL).isUseMainRole;
  }

  /** False when the story can't play. Settles when it has begun; one at a time. */
  async startup(id: number): Promise<boolean> {
    if (this.isBusy) {
      ELog.e(`剧情播放中，不能开始剧情${id}`);
      return false;
    }
    this.isBusy = true;
    const isPlayed = await this.begin(id).catch((error: unknown) => {
      ELog.e(`剧情${id}`, error);
      return false;
    });
    if (!isPlayed) this.end(true);
    return isPlayed;
  }

  /** Settles at the end of the story; at once when none plays. */
  finish(): Promise<void> {
    if (!this.isBusy) return Promise.resolve();
    return new Promise((settle) => {
      this.waiting.push(settle);
    });
  }

  /** All files that stories need, their effects, and their maps. */
  async getResList(ids: readonly number[]): Promise<[all: string[], effects: string[], maps: string[]]> {
    const needed = noResources();
    const maps: string[] = [];
    for (const id of ids) {
      const row = rowOf(id);
      if (!row) continue;
      const mapUrl = row.map_id && m.st.table.cfg_map.rows.get(String(row.map_id))?.mapUrl;
      if (mapUrl) maps.push(mapUrl);
      await loadStory(row.config_name, needed);
    }
    return [filesOf(needed), [...needed.effects], maps];
  }

  /** Loads what a story needs beside its map, so that it begins at once. */
  async preload(id: number): Promise<void> {
    const [files] = await this.getResList([id]);
    await Promise.all([
      m.uiMgr.loadUIAsync(StoryUI, true),
      gPromise<void>((done) => m.yd3Mgr.loadD3(m.resMgr.filterResUrls(files), done)),
    ]);
  }

  /** Carries a node out. */
  parseData(node: StoryNode | undefined): void {
    if (!node) {
      ELog.e('解析数据参数为空');
    } else if (node.type === NodeID.END) {
      this.end(Boolean(node.props.isDestroy));
    } else if (node.type === NodeID.OPENUI) {
      this.openView(node);
    } else {
      const handler: Node_Base | undefined = this.getNode(node.type);
      if (!handler) {
        ELog.e('没有找到节点类型： ', node.type);
        return;
      }
      this.ran.add(node.type);
      handler.receive(node);
    }
  }

  getNode<T extends keyof Handlers>(type: T): Handlers[T] {
    return this.handlers[type];
  }

  getIEntities(id: number): readonly IEntity[] {
    return this.getNode(NodeID.MODEL).getIEntities(id);
  }

  deleteIEntities(id: number): void {
    this.getNode(NodeID.MODEL).deleteIEntities(id);
  }

  /** What a node has kept under a name. */
  getValue(key: string): unknown {
    return this.getNode(NodeID.VARIABLES).getValue(key);
  }

  getCamera(): Camera3D | null {
    return this.getNode(NodeID.CAMERA).getCamera();
  }

  /** The view in which people speak, which each start loads; nothing when its files can't be had. */
  showMain(): StoryUI | undefined {
    void m.uiMgr.showUI(StoryUI);
    return m.uiMgr.getUI(StoryUI) ?? undefined;
  }

  /** Opened by a node of the creation, which goes on once there is a player. */
  async showCreate(node: StoryNode): Promise<void> {
    await openWith(StoryUI_CreateRole, node);
    // without it there is no way on
    if (!m.uiMgr.isShowing(StoryUI_CreateRole)) m.env.showFailure();
  }

  /** `candidates` are the ids of those who stand there. */
  async showSelect(_node: StoryNode, candidates: readonly number[]): Promise<void> {
    await openWith(StoryUI_SelectRole, candidates);
  }

  private async begin(id: number): Promise<boolean> {
    this.storyScene = false;
    this.mapId = 0;
    this.story = undefined;
    await m.ecsCtrl.initECS();
    const row = rowOf(id);
    const needed = noResources();
    const [file, view] = row
      ? await Promise.all([loadStory(row.config_name, needed), m.uiMgr.loadUIAsync(StoryUI, true)])
      : [];
    // without a view nobody could speak, and all that waits for a tap would happen at once
    if (!row || !file || !view) return false;
    this.story = row;
    this.mapId = row.map_id ?? 0;
    const map = m.st.table.cfg_map.rows.get(String(this.mapId));
    if (!this.mapId) this.hidePeople(row, file);
    else if (map?.mapUrl) await this.openScene(id, map, needed);
    m.battle_m.close_cameraAround();
    if (!m.yd3Mgr.getCurShowScene()?.getD3Scene()) {
      ELog.e('StoryManage.startup -> 没有场景且剧情表没有场景id');
      return false;
    }
    this.isPlaying = true;
    if (file.hideObjs?.hideUI) {
      m.uiMgr.hideCurShowUI();
      m.main_m.hideMainView();
      m.ecsCtrl.hideHud();
    }
    const missing = m.resMgr.filterResUrls(filesOf(needed));
    if (missing.length > 0) {
      ELog.w('当前剧情没有预加载过资源，开始加载剧情资源', id);
      await gPromise<void>((done) => m.yd3Mgr.loadD3(missing, done, LoadingUIViewV2));
    }
    m.yd3Mgr.preCreateD3Sprite([...needed.effects], 1, Effect3DSprite);
    for (const handler of Object.values(this.handlers)) handler.onAwake();
    ELog.i('执行剧情', row.config_name);
    this.parseData(file.data);
    return true;
  }

  /** Shows the map of a story, with what all stories there need. */
  private async openScene(
    story: number,
    { id, mapUrl, story_id = [] }: IT_map,
    needed: StoryResources,
  ): Promise<void> {
    for (const other of story_id) {
      const row = rowOf(other);
      if (row) await loadStory(row.config_name, needed);
    }
    this.storyScene = true;
    if (story !== creationStory) await m.ecsCtrl.onEnterOtherMap(id);
    await m.yd3Mgr.loadScene(PreviewScene, mapUrl, filesOf(needed), LoadingUIViewV2, true);
    const scene = m.yd3Mgr.getCurShowScene();
    if (scene?.getD3Scene()) m.ecsCtrl.startECS(scene);
  }

  private hidePeople({ type }: IT_story, { hideObjs = {} }: StoryConfig): void {
    const { ecsCtrl } = m;
    ecsCtrl.canClickMove = false;
    if (!hideObjs.hideRole) return;
    if (type === withSquad) ecsCtrl.hideSelfTeam();
    if (type !== onMap) return;
    ecsCtrl.hideLeader();
    if (hideObjs.hideNpc) ecsCtrl.clearMapNPCShow();
  }

  /** Undoes what the story has hidden, stopped and slowed. */
  private end(isDestroy: boolean): void {
    const { handlers, ran } = this;
    const { isDark } = StoryUI;
    for (const type of ran) {
      if (isDestroy) handlers[type].onDestroy();
      else handlers[type].onReset();
    }
    ran.clear();
    StoryUI.hide();
    // it stays dark until the next picture has loaded
    if (this.storyScene && isDark) m.yd3Mgr.getCurShowScene()?.hide();
    if (this.story && !this.storyScene) this.showPeople(this.story);
    m.uiMgr.showLastCurShow();
    m.ecsCtrl.showHud();
    this.isPlaying = false;
    this.isBusy = false;
    ELog.d('当前剧情已结束');
    for (const settle of this.waiting.splice(0)) settle();
  }

  private showPeople({ type }: IT_story): void {
    const { ecsCtrl } = m;
    if (type === withSquad) ecsCtrl.showSelfTeam();
    if (type !== onMap) return;
    void ecsCtrl.initMapNPC();
    void ecsCtrl.showLeader();
    ecsCtrl.canClickMove = true;
  }

  /** Opens a view by its row; what follows waits until it is hidden. The creation goes on by itself. */
  private openView(node: StoryNode<typeof NodeID.OPENUI>): void {
    const { id } = node.props;
    if (id === undefined) return;
    const row = m.st.getUIViewItem(id);
    const open = row && methodOf(row, row.openfunc);
    if (!row || !open) {
      if (row) ELog.e(`UI: ${id}, row_ui.module:${row.module}, row_ui.openfunc: ${row.openfunc}`);
      else ELog.e(`没有找到UI： ${id}`);
      this.followOn(node);
      return;
    }
    const opened = open(node, row.openParam);
    if (row.module !== StoryManage._name) void this.followOnView(row, node, opened);
  }

  /** Goes on when the view has been hidden, or could not be shown. */
  private async followOnView({ view }: IT_uiview, node: StoryNode, opened: unknown): Promise<void> {
    await opened;
    if (view) await untilHidden(view);
    this.followOn(node);
  }

  private followOn({ child = [] }: StoryNode): void {
    for (const next of child) this.parseData(next);
  }
}

function rowOf(id: number): IT_story | undefined {
  const row = m.st.table.cfg_story.rows.get(String(id));
  if (!row) ELog.e('剧情表没有的ID', id);
  return row;
}

declare global {
  interface Registry {
    story_m: StoryManage;
  }
}
