import { maxChatLength } from '#src/Const/chatChannels';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import { visible } from './visible';

/** A line as others read it. Refuses one that is empty or too long. */
export function checkLine(text: string): string {
  const line = visible(text);
  if (!line || line.length > maxChatLength) throw new Refusal(ErrorCode.BAD_REQUEST);
  return line;
}
