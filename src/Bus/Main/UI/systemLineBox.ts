import { Box, type Node, RichText, set } from '#engine';
import { chatChannelType } from '#src/Const/chatChannels';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { type SystemLine, systemMarkup } from '../ChatStore';
import { channelPlate } from './channelPlate';

/** A system text as the chat window shows it. */
export function systemLineBox(line: SystemLine): Node {
  const box = set(new Box(), { width: 553 });
  box.addChild(channelPlate(line.chat_type, chatChannelType.nation));
  const text = box.addChild(new RichText());
  RichTxt.setStyle(text, { color: '#FFFFFF', width: 474, leading: 3 });
  set(text, { x: 78, y: 2, markup: systemMarkup(line) });
  return box;
}
