import { NodeID, type StoryConfig, type StoryNode, type TrackFile } from '#src/Its/StoryFile';

interface Known {
  isActor(id: number): boolean;
  readonly cameraTracks: TrackFile;
  readonly objectTracks: TrackFile;
}

const longestLine = 30;
const longestBubble = 12;

/** What would go wrong in a story. */
export function checkStory({ data }: StoryConfig, known: Known): string[] {
  const faults: string[] = [];
  const nodes = allOf(data);
  if (!nodes.some(({ type }) => type === NodeID.END)) faults.push('it never ends');
  for (const { type, props } of nodes) {
    if (type === NodeID.MODEL || type === NodeID.DIALOG || type === NodeID.BUBBLE) {
      if (props.mon_id > 0 && !known.isActor(props.mon_id)) faults.push(`there is no actor ${props.mon_id}`);
    }
    if (type === NodeID.DIALOG && props.text.length > longestLine) faults.push(`too long: "${props.text}"`);
    if (type === NodeID.BUBBLE && props.text.length > longestBubble) faults.push(`too long: "${props.text}"`);
    const track = type === NodeID.CAMERA || type === NodeID.MOVE ? props.traceName : undefined;
    const tracks = type === NodeID.CAMERA ? known.cameraTracks : known.objectTracks;
    if (track && !tracks[track]) faults.push(`there is no track "${track}"`);
  }
  return faults;
}

/** Lines of a talk that are too long. "[P]" before a line isn't said. */
export function checkTalk(talk: string): string[] {
  const lines = talk.split(';').map((line) => line.replace('[P]', ''));
  return lines.filter(({ length }) => length > longestLine).map((line) => `too long: "${line}"`);
}

const allOf = (node: StoryNode): StoryNode[] => [node, ...(node.child ?? []).flatMap(allOf)];
