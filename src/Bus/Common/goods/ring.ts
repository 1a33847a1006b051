import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';

/** Has a prize heard that the player took, unless it was refused. */
export async function ring<A extends Answer<unknown>>(asked: Promise<A>): Promise<A> {
  const answer = await asked;
  if (answer.ok) AudioManager.ins.answerTap(AudioEffectType.GET_AWARD);
  return answer;
}
