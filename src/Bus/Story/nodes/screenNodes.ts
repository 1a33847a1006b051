import { gameClock, type Node, realClock } from '#engine';
import type { LECSNode } from '#src/Bus/Battle/ECS/LECSNode';
import { UE } from '#src/Const/UE';
import { type NodeID, ownHero, type StoryNode } from '#src/Its/StoryFile';
import { figuresOf, standsOut } from '../speakingFigure';
import { StoryUI } from '../UI/StoryUI';
import { StoryUI_SelectRole } from '../UI/StoryUI_SelectRole';
import { Node_Base } from './Node_Base';

/** Shows something before the scene, which may stand still meanwhile. */
abstract class Node_UI<T extends NodeID> extends Node_Base<T> {
  /** Whatever still waits for the player is dropped, and the world goes on. */
  override onReset(): void {
    this.resumeStory();
  }

  override onDestroy(): void {
    super.onDestroy();
    m.uiMgr.getUI(StoryUI)?.breakOff();
  }

  /** Stops the world and the game's clock; after some seconds the shown thing counts as tapped. */
  protected pauseStory(shown: Node, seconds: number): void {
    m.ecsCtrl.pauseWorld();
    // the ring of the last tap would stand still, too
    m.ueMgr.hide(UE.UE_ANI_CLICK, m.ueMgr.ueroot);
    gameClock.pause();
    realClock.once(seconds * 1000, this, tap, shown);
  }

  protected resumeStory(): void {
    realClock.clear(this, tap);
    gameClock.resume();
    m.ecsCtrl.resumeWorld();
  }

  /** Clears the screen for what follows. */
  protected close(node: Pick<StoryNode, 'child'>): void {
    StoryUI.hide();
    this.complete(node);
  }
}

const tap = (shown: Node): void => {
  if (!shown.destroyed) shown.emit('click');
};

/** Somebody says a line: as he stands there, or large before the scene, which he leaves meanwhile. */
export class Node_Dialog extends Node_UI<typeof NodeID.DIALOG> {
  private away: readonly LECSNode[] = [];

  protected execute(node: StoryNode<typeof NodeID.DIALOG>): void {
    const { mon_id, text, duration } = node.props;
    const hero = mon_id === ownHero ? m.role_m.getRoleByIndex(0) : undefined;
    if (mon_id === ownHero && !hero) ELog.e('Node_Dialog.execute -> 当前没有主角信息');
    const model =
      mon_id === ownHero
        ? m.st.GetHeroData(hero?.role_id)?.model_id
        : m.st.getModelItemByMonsterId(mon_id)?.id;
    if (!model) {
      this.skip(node);
      return;
    }
    const figures = figuresOf(mon_id, model);
    const isThere = figures.some(standsOut);
    const onRead = () => {
      this.resumeStory();
      this.close(node);
    };
    const box = m.story_m.showMain()?.showDialog(mon_id, text, onRead, !isThere);
    if (!box) {
      this.complete(node);
      return;
    }
    this.away = isThere ? [] : figures;
    for (const figure of this.away) figure.active = false;
    this.pauseStory(box, duration);
  }

  protected override resumeStory(): void {
    for (const figure of this.away) figure.active = true;
    this.away = [];
    super.resumeStory();
  }
}

/** A picture that the player taps; of several that show at a time only one goes on. */
export class Node_Mouse extends Node_UI<typeof NodeID.MOUSE> {
  protected execute(node: StoryNode<typeof NodeID.MOUSE>): void {
    const { icon_name, duration } = node.props;
    const image = m.story_m.showMain()?.showBtn(icon_name, placeOf(node), () => {
      m.uiMgr.hideUI(StoryUI_SelectRole);
      this.resumeStory();
      this.close(node);
    });
    if (!image) this.complete(node);
    else if (duration > 0) this.pauseStory(image, duration);
  }
}

/** Where the picture stands: on the middle of an actor, if it names one. */
function placeOf({ props: { position, w = 0, h = 0, monsterid } }: StoryNode<typeof NodeID.MOUSE>) {
  const [x, y] = position;
  const model = monsterid ? m.story_m.getIEntities(monsterid)[0]?.node : undefined;
  const scene = m.ecsCtrl.getCurScene();
  if (!model || !scene) return { x, y, width: w, height: h };
  const at = scene.covertD3PointToD2Point(model.getHelperPos('mid'));
  return { x: at.x - w / 2, y: at.y - h / 2, width: w, height: h };
}

/** A subtitle. */
export class Node_Word extends Node_UI<typeof NodeID.WORD> {
  protected execute(node: StoryNode<typeof NodeID.WORD>): void {
    const word = m.story_m.showMain()?.showWord(node.props);
    if (word) void word.then(() => this.close(node));
    else this.complete(node);
  }
}

/** The screen goes black and comes back. */
export class Node_Transition extends Node_UI<typeof NodeID.TRANSITION> {
  protected execute(node: StoryNode<typeof NodeID.TRANSITION>): void {
    const fade = m.story_m.showMain()?.transition_ui(node.props);
    if (fade && node.props.stopUntilFadeOut) void fade.then(() => this.close(node));
    else this.complete(node);
  }
}
