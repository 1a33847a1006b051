import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { TimedPiece } from './EquipGuardTip';

/** Asks the server about what heroes wear. A refusal is told to the player; what changes comes by the hero's panel. */
export class EquipModel {
  /** `learn` hears what a hero wears, and what that makes of him. */
  async getRoleEquipProto(hid: number, learn: (panel: vorlane_pt.Sc_10020002) => void): Promise<void> {
    explain(await ask(10020002, { hid }, learn));
  }

  async getRolesScoreProto(): Promise<vorlane_pt.Sc_10020007 | undefined> {
    return successOf(await ask(10020007, { equip: 1 }));
  }

  wearEquipProto(eid: number, hid: number): Promise<Answer<unknown>> {
    return this.change(hid, ask(10060001, { hid, eid }), '操作成功');
  }

  /** The answer names the piece as it lies in the bag. */
  unWearEquipProto(pos: number, hid: number): Promise<Answer<vorlane_pt.Sc_10060002>> {
    return this.change(hid, ask(10060002, { pos, hid }), '操作成功');
  }

  wearAllEquipsProto(hid: number): Promise<Answer<unknown>> {
    return this.change(hid, ask(10060003, { hid }));
  }

  /** Seconds that a piece for a time has left; 0 when it has run out, nothing before it was worn. */
  async getEquipsPetProto(id: number): Promise<number | undefined> {
    const reply = successOf(await ask(10060011, { id }));
    return reply?.is_activity === 1 ? reply.time : undefined;
  }

  /** Buys another term for a piece, by the row of `cfg_marketItemgene` that sells a new one. */
  renewPetProto({ uid, heroUid, part }: TimedPiece, item_id: number): Promise<Answer<unknown>> {
    return ask(10060012, { only_id: uid, item_id, num: 1, post: part, only_hero_id: heroUid });
  }

  /**
   * Another panel is due after each change, also after a refused one: the player may see an old one. Completes when it
   * is there.
   */
  private async change<Reply>(
    hid: number,
    asked: Promise<Answer<Reply>>,
    words?: string,
  ): Promise<Answer<Reply>> {
    const answer = await asked;
    if (!answer.ok) explain(answer);
    else if (words) tell(words);
    await m.equip_m.onWearChange(hid);
    return answer;
  }
}

function successOf<Reply>(answer: Answer<Reply>): Reply | undefined {
  if (answer.ok) return answer.data;
  explain(answer);
  return undefined;
}
