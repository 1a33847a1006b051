import { loader } from '#engine';
import { NodeID, type StoryConfig, type StoryNode } from '#src/Its/StoryFile';
import { speakerOf } from '../Common/talk/speakerOf';
import { cameraTracks, objectTracks, storyPath } from './nodes/trackFiles';

/** What a story needs beside its own file. */
export interface StoryResources {
  readonly monsterid: Set<number>;
  readonly speakers: Set<number>;
  readonly effects: Set<string>;
  /** Files with tracks. */
  readonly config: Set<string>;
}

export const noResources = (): StoryResources => ({
  monsterid: new Set(),
  speakers: new Set(),
  effects: new Set(),
  config: new Set(),
});

/** Reads a story and notes what it needs; nothing for one that can't be read. */
export async function loadStory(name: string, needed: StoryResources): Promise<StoryConfig | undefined> {
  const path = storyPath(name);
  await loader.load([path]);
  const file = loader.get<StoryConfig>(path);
  if (!file) ELog.e(`有问题的配置${name}.json`);
  else if (!file.data) ELog.e('配置出错，没有Data属性', name);
  if (!file?.data) return undefined;
  note(file.data, needed);
  return file;
}

/** Paths of the models, the pictures of those who only speak, the effects and the tracks. */
export function filesOf({ monsterid, speakers, effects, config }: StoryResources): string[] {
  const models = [...monsterid].flatMap((id) => {
    const path = m.st.getMonsterModelRes(id);
    if (!path) ELog.e('找不到模型', id);
    return path ?? [];
  });
  const unseen = [...speakers].filter((id) => !monsterid.has(id));
  const pictures = unseen.flatMap((id) => speakerOf(id).picture || []);
  return [...models, ...pictures, ...effects, ...config];
}

function note(node: StoryNode, needed: StoryResources): void {
  const { type, props, child = [] } = node;
  if (type === NodeID.MODEL && props.mon_id > 0) needed.monsterid.add(props.mon_id);
  else if (type === NodeID.DIALOG) needed.speakers.add(props.mon_id);
  else if (type === NodeID.EFFECT) needed.effects.add(m.yd3Mgr.getEffectUrl(props.effectName));
  else if (type === NodeID.MOVE && props.traceName) needed.config.add(objectTracks);
  else if (type === NodeID.CAMERA && props.traceName) needed.config.add(cameraTracks);
  for (const next of child) note(next, needed);
}
