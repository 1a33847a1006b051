import { gameClock, type Node, type PointerInfo, stage } from '#engine';
import { Module } from '#src/Torv/TorvCore/Module';
import { UILoadStateType } from '#src/Torv/TorvCore/UI/UIMgr';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { setItem } from '#src/Torv/TorvCore/utils/localItems';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import { UI_SHOWED_EVENT_KEY } from '#src/Torv/TorvEngine/EngineUI/UIEvents';
import { type GuideStep, GuideTarget, type IG_Task, taskOf } from './guideSteps';
import { NodeLocator } from './NodeLocator';
import { GuideUIView } from './UI/GuideUIView';

/** Keys of what the last guide was that ran to its end; "0" after a skip. */
const doneKeys = ['hasShowOnceInMain', 'hasShowOnceInBattle'] as const;

/** One run of the guide. */
interface Run {
  isOver: boolean;
  /** Ends the step under way. */
  endStep: () => void;
}

/** Leads a newcomer's finger from control to control. The control itself takes the tap. */
export class NewerGuide extends Module {
  static readonly _name = 'nGuide';
  /** ms to wait for the view of a target. */
  readonly timeout = 4000;
  private readonly locator = new NodeLocator();
  private run: Run | undefined;

  /** Settles when the run has ended. `isMain` and `showOnce` say where its end is noted, and as what. */
  async runTasksByIds(ids: readonly number[] | undefined, isMain = true, showOnce = 0): Promise<void> {
    if (ids)
      await this.runTasks(
        ids.map((id) => taskOf(id)),
        0,
        isMain,
        showOnce,
      );
  }

  getTaskById(id: number): IG_Task | undefined {
    return taskOf(id);
  }

  /** Ends the run before, if there is one. */
  async runTasks(
    tasks: readonly (IG_Task | undefined)[],
    first = 0,
    isMain = true,
    showOnce = 0,
  ): Promise<void> {
    this.stop();
    const run: Run = { isOver: false, endStep: () => {} };
    this.run = run;
    const view = await m.uiMgr.showUI(GuideUIView);
    if (view && !run.isOver) {
      const offerSkip = () => view.showSkipBtn(() => this.skipGuide());
      gameClock.once(tasks[first]?.shipDelay ?? 0, run, offerSkip);
      for (const [index, task] of tasks.entries()) {
        if (index < first || !task || run.isOver) continue;
        setItem('GuideTaskIndex', index);
        await this.runTask(task, view, run);
        if (!run.isOver) setItem(doneKeys[isMain ? 0 : 1], JSON.stringify(showOnce));
      }
    }
    this.end(run);
  }

  /** For authors: tries one step. */
  testGuideStep(step: GuideStep): Promise<void> {
    return this.runTasks([{ name: 'testGuide1', steps: [step], shipDelay: 0 }]);
  }

  /** The player knows. */
  skipGuide(): void {
    for (const key of doneKeys) setItem(key, '0');
    this.stop();
  }

  override stop(): void {
    if (this.run) this.end(this.run);
  }

  /** A control of a view, as soon as the view shows. */
  async find(viewKey: string, step: GuideStep, path: string | undefined): Promise<Node | undefined> {
    if (viewKey && !m.uiMgr.sigUICache.get(viewKey)?.isShow() && !(await this.isShown(viewKey))) {
      ELog.e(`查找节点超时:${viewKey},${path}`);
      return undefined;
    }
    const view = m.uiMgr.sigUICache.get(viewKey);
    const own = view && isGuided(view) ? view.locateNode(path) : undefined;
    const node = own ?? this.locator.locateNode(viewKey, step, path);
    if (step.fDelay) await pause(step.fDelay);
    return node;
  }

  private isShown(viewKey: string): Promise<boolean> {
    return gPromise((settle) => {
      const owner = {};
      const done = (isShown: boolean): void => {
        m.gEventMgr.off(UI_SHOWED_EVENT_KEY, onShow, owner);
        gameClock.clearAll(owner);
        settle(isShown);
      };
      const onShow = ({ typeKey }: GlobalEvents[typeof UI_SHOWED_EVENT_KEY]): void => {
        if (typeKey === viewKey) done(true);
      };
      m.gEventMgr.on(UI_SHOWED_EVENT_KEY, onShow, owner);
      const giveUp = (): void => {
        // a slow line is no reason to leave it out
        if (m.uiMgr.isState(viewKey, UILoadStateType.LOADING)) gameClock.once(this.timeout, owner, giveUp);
        else done(false);
      };
      gameClock.once(this.timeout, owner, giveUp);
    });
  }

  private async runTask({ steps }: IG_Task, view: GuideUIView, run: Run): Promise<void> {
    for (const step of steps) {
      if (step.delay) await pause(step.delay);
      if (run.isOver) return;
      const { cmd, desc = '' } = step;
      if (cmd === 'finger' || cmd === 'locate') await this.point(step, view, run);
      else if (cmd !== 'text') {
        ELog.e(`执行步骤${desc},${cmd.trim() ? '指令没注册' : '指令为空'}:${cmd.trim() || desc}`);
      }
    }
  }

  /** Points at a control until it was tapped. When it goes away untapped, so does the guide. */
  private async point(step: GuideStep, view: GuideUIView, run: Run): Promise<void> {
    const { args, desc = '', cmd } = step;
    if (!args) return;
    const [kind, viewKey = '', path] = args.map(String);
    const target = await this.find(viewKey, step, path);
    if (run.isOver) return;
    if (!target) {
      ELog.e(`节点不存在:${viewKey},${path}`);
      view.free();
      return;
    }
    const isRectangle = kind === GuideTarget.RECTANGLE;
    const isFinger = cmd === 'finger';
    view.showHitArea(target, isFinger && !isRectangle ? desc : '');
    const root = m.uiMgr.sigUICache.get(viewKey)?.ui;
    const isMeant = ({ target }: PointerInfo): boolean =>
      (isRectangle && !isFinger) || (root ? root.contains(target) : !view.ui.contains(target));
    const isTapped = await tapOn(isRectangle ? stage : target, isMeant, run);
    view.hideHitArea();
    if (isRectangle) target.destroy();
    if (!isTapped) this.end(run);
  }

  private end(run: Run): void {
    run.isOver = true;
    gameClock.clearAll(run);
    run.endStep();
    if (this.run !== run) return;
    this.run = undefined;
    m.uiMgr.hideUI(GuideUIView);
  }
}

/** True with a press that is meant, false when the node leaves the stage without one, or the run ends. */
function tapOn(node: Node, isMeant: (event: PointerInfo) => boolean, run: Run): Promise<boolean> {
  return gPromise((settle) => {
    const owner = {};
    let isPressed = false;
    const done = (isTapped: boolean): void => {
      node.off('down', onDown, owner);
      node.off('up', onUp, owner);
      gameClock.clearAll(owner);
      settle(isTapped);
    };
    const onDown = (event: PointerInfo): void => {
      isPressed = isMeant(event);
    };
    const onUp = (event: PointerInfo): void => {
      if (isPressed && isMeant(event)) done(true);
    };
    run.endStep = () => done(false);
    node.on('down', onDown, owner);
    node.on('up', onUp, owner);
    gameClock.everyFrame(owner, () => {
      if (!node.onStage) done(isPressed);
    });
  });
}

/** A view that knows better where things are. */
interface Guided {
  locateNode(path: string | undefined): Node | undefined;
}

const isGuided = (view: object): view is Guided => 'locateNode' in view;

declare global {
  interface Registry {
    nGuide: NewerGuide;
  }
}
