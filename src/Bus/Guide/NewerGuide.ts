import { gameClock, type Node, type PointerInfo, stage } from '#engine';
import { Module } from '#src/Torv/TorvCore/Module';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { setItem } from '#src/Torv/TorvCore/utils/localItems';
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
    if (!view || run.isOver) return;
    const offerSkip = () => view.showSkipBtn(() => this.skipGuide());
    gameClock.once(tasks[first]?.shipDelay ?? 0, run, offerSkip);
    for (const [index, task] of tasks.entries()) {
      if (index < first || !task) continue;
      setItem('GuideTaskIndex', index);
      for (const step of task.steps) {
        if (!run.isOver) await this.processStep(step, view, run);
      }
      if (run.isOver) break;
      setItem(doneKeys[isMain ? 0 : 1], JSON.stringify(showOnce));
      view.hideGuildText();
    }
    this.end(run);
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
    if (step.fDelay) await wait(step.fDelay);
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
      gameClock.once(this.timeout, owner, done, false);
    });
  }

  private async processStep(step: GuideStep, view: GuideUIView, run: Run): Promise<void> {
    const { cmd, desc = '', delay } = step;
    if (delay) await wait(delay);
    if (run.isOver || cmd === 'text') return;
    if (cmd === 'finger' || cmd === 'locate') await this.point(step, view, run);
    else ELog.e(`执行步骤${desc},${cmd.trim() ? '指令没注册' : '指令为空'}:${cmd.trim() || desc}`);
  }

  /** Points at a control until it was tapped. */
  private async point(step: GuideStep, view: GuideUIView, run: Run): Promise<void> {
    const { args, desc = '', cmd } = step;
    if (!args) return;
    const [kind, viewKey = '', path] = args.map(String);
    const target = await this.find(viewKey, step, path);
    if (run.isOver) return;
    if (!target) {
      ELog.e(`节点不存在:${viewKey},${path}`);
      return;
    }
    const isRectangle = kind === GuideTarget.RECTANGLE;
    view.showHitArea(target);
    view.showGuideText(cmd === 'finger' && !isRectangle ? desc : '', target);
    await this.isTapped(isRectangle ? stage : target, viewKey, run);
    view.hideHitArea();
    if (isRectangle) target.destroy();
  }

  /** Settles with a release in the view on a node, with the end of the node, or of the run. */
  private isTapped(node: Node, viewKey: string, run: Run): Promise<void> {
    return gPromise<void>((settle) => {
      const owner = {};
      const done = (): void => {
        node.off('up', onUp, owner);
        gameClock.clearAll(owner);
        settle();
      };
      const onUp = ({ target }: PointerInfo): void => {
        if (isIn(target, m.uiMgr.sigUICache.get(viewKey)?.ui)) done();
      };
      run.endStep = done;
      node.on('up', onUp, owner);
      gameClock.everyFrame(owner, () => {
        if (node !== stage && !node.onStage) done();
      });
    });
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

const wait = (ms: number): Promise<void> => gPromise((done) => gameClock.once(ms, {}, done));

/** A view that knows better where things are. */
interface Guided {
  locateNode(path: string | undefined): Node | undefined;
}

const isGuided = (view: object): view is Guided => 'locateNode' in view;

function isIn(node: Node | null, root: Node | undefined): boolean {
  for (let above = node; above; above = above.parent) if (above === root) return true;
  return false;
}

declare global {
  interface Registry {
    nGuide: NewerGuide;
  }
}
