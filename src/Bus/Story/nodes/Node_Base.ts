import type { NodeID, StoryNode } from '#src/Its/StoryFile';

/** Carries out the nodes of one kind, in every story. */
export abstract class Node_Base<T extends NodeID = NodeID> {
  /** Names of the kinds in the log. */
  static readonly NODENAME = [
    '空节点',
    '模型节点',
    '特效节点',
    '动画节点',
    '移动节点',
    '点击节点',
    '气泡节点',
    '对话节点',
    '战斗节点',
    '摄像机节点',
    '计时节点',
    '销毁节点',
    '完结节点',
    '绑定节点',
    '过渡节点',
    '时间缩放节点',
    '震屏节点',
    '文字节点',
    'ui界面',
    '变量节点',
    '隐藏节点',
  ];

  receive(node: StoryNode<T>): void {
    ELog.d(node.type, Node_Base.NODENAME[node.type]);
    this.execute(node);
  }

  /** A story begins. */
  onAwake(): void {}

  /** It has ended, and what it made may stay. */
  onReset(): void {}

  /** It has ended, and nothing of it stays. */
  onDestroy(): void {
    this.onReset();
  }

  /** Carries a node out; whoever overrides it completes the node in any case. */
  protected abstract execute(node: StoryNode<T>): void;

  /** Begins what follows on a node. */
  protected complete({ child }: Pick<StoryNode, 'child'>): void {
    for (const next of child ?? []) m.story_m.parseData(next);
  }

  /** Goes on without a node that can't be carried out. */
  protected skip(node: StoryNode<T>): void {
    ELog.e('已跳过错误节点: ', node.type, node.props);
    this.complete(node);
  }
}
