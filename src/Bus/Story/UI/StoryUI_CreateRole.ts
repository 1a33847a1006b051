import { realClock } from '#engine';
import { Story_CreateRoleLayout } from '#layouts/Scenes/Story/Story_CreateRole';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { longestName } from '#src/Const/nameLengths';
import { NodeID, type StoryNode, storyCamera } from '#src/Its/StoryFile';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { busy, doubleTap } from '../../Common/touch/busy';

/** The chosen one gets a name, and with it the player. */
export class StoryUI_CreateRole extends UIPanel<Story_CreateRoleLayout> {
  static readonly _name = 'StoryUI_CreateRole';
  static readonly layout = Story_CreateRoleLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.createRole];
  override layerType = LayerType.UseCommonTabViewLayer;
  /** The node that has opened the view; what follows on it waits for the player. */
  private nextNode: StoryNode | undefined;
  private monsterid = 0;
  private professionid = 0;
  /** The name that was proposed last; a refusal brings another. */
  private offered = '';

  override afterInit(): void {
    const { btn_random, btn_back, btn_sure } = this.ui;
    btn_random.on('click', this.drawName, this);
    btn_sure.on('click', () => busy(btn_sure, () => this.create()), this);
    // nobody goes back while the server makes the player
    btn_back.on('click', () => busy(btn_sure, async () => this.goBack()), this);
  }

  override onUpdateUI(node?: StoryNode): void {
    if (!node) return;
    const { btn_sure } = this.ui;
    // whoever taps through what is said before doesn't give a name by it
    btn_sure.touchable = false;
    realClock.once(doubleTap, this, () => {
      btn_sure.touchable = true;
    });
    this.nextNode = node;
    this.monsterid = Number(m.story_m.getValue('id'));
    this.professionid = m.st.getMoster(this.monsterid)?.profession ?? 0;
    const { describe_icon = [], attack_type = '' } = m.st.GetHeroData(this.professionid) ?? {};
    const { role_title, role_type, role_name } = this.ui;
    role_title.skin = describe_icon[0] ?? '';
    role_type.skin = describe_icon[1] ?? '';
    role_name.text = attack_type;
    this.drawName();
  }

  private drawName(): void {
    this.offered = m.st.getName() ?? '';
    this.ui.name_input.text = this.offered;
  }

  private async create(): Promise<void> {
    const name = this.ui.name_input.text.trim();
    if (!name) refuse('昵称不能为空！');
    else if (name.length > longestName.player) refuse(`长度不得长于${longestName.player}！`);
    else if (!m.netMgr.getNet()?.isConnected()) refuse('连接服务器失败');
    else if (await gPromise<boolean>((done) => m.YMain.createPlayer(name, this.professionid, done))) {
      const { nextNode } = this;
      m.uiMgr.hideUI(StoryUI_CreateRole);
      for (const next of nextNode?.child ?? []) m.story_m.parseData(next);
    } else if (name === this.offered) this.drawName();
  }

  /** The camera goes back to all of them. */
  private goBack(): void {
    const { story_m } = m;
    const child = story_m.getValue('node');
    const cam = story_m.getValue('cam');
    const move = story_m.getValue('move');
    m.uiMgr.hideUI(StoryUI_CreateRole);
    if (!isNodes(child) || typeof cam !== 'string') return;
    story_m.parseData({ type: NodeID.ANIMATOR, props: { mon_id: storyCamera, clipname: cam }, child });
    if (typeof move === 'string') {
      story_m.parseData({
        type: NodeID.ANIMATOR,
        props: { mon_id: this.monsterid, clipname: move, loop: true },
      });
    }
  }
}

const isNodes = (value: unknown): value is readonly StoryNode[] => Array.isArray(value);
