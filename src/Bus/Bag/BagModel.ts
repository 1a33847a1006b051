import { Toast } from '#src/core/utils/Toast';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';
import { refuse, showTipsFromCenter, tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { goodsIn } from '../Common/goods/goodsIn';

type Asked = Promise<Answer<unknown>>;

/** Asks the server to move, sell and use items, and says how it went. What changes comes by pushes. */
export class BagModel {
  async saleGoodsProto(id: number, num: number): Asked {
    return told(await ask(10030003, { id, num }), '出售成功');
  }

  async pushInStorageProto(id: number): Asked {
    return told(await ask(10030004, { id }), '操作成功');
  }

  async pullOutStorageProto(id: number): Asked {
    return told(await ask(10030006, { id }), '操作成功', '操作失败');
  }

  /** Tidies all places; nobody is told. */
  cleanBagProto(): Asked {
    return ask(10030005, { id: 1 });
  }

  /** Opens gifts, and shows what was in them. `select_id` is the item chosen from a gift that leaves the choice. */
  async useGift(id: number, use_num: number, select_id?: number): Asked {
    const answer = await ask(10030007, { id, use_num, ...(select_id !== undefined && { select_id }) });
    const goods = answer.ok ? goodsIn(answer.data) : {};
    // what was in them says enough
    if (!goods.items?.length && !goods.genes?.length) return told(answer, '操作成功', '操作失败');
    // the reward's own sound is refused behind this one
    AudioManager.ins.answerTap(AudioEffectType.OPEN_GIFT);
    void m.common_popUp_m.showGainGoods(goods);
    return answer;
  }

  /** Uses what works by itself, such as keys of mounts. */
  async useActivate(id: number, use_num: number, item: number): Asked {
    const answer = await ask(10030008, { id, use_num });
    if (!answer.ok) return answer;
    const { name = '', activation, activation_id } = m.st.GetItemData(item) ?? {};
    showTipsFromCenter(`${name}自动使用成功！`, 26);
    const mount = activation === 1 ? activation_id?.[0] : undefined;
    if (mount !== undefined) {
      void m.ride_m.showActivated(mount);
      m.gEventMgr.event('ride_activate', id);
    }
    return answer;
  }

  async usePropProto(id: number, use_num: number): Asked {
    const answer = await ask(10030009, { id, use_num });
    if (answer.ok) Toast.Show(`已成功使用${use_num}次！`);
    else explain(answer);
    return answer;
  }
}

/** Says how a request went; without words for a failure, those of its code. */
function told(answer: Answer<unknown>, success: string, failure?: string): Answer<unknown> {
  if (answer.ok) tell(success);
  else if (failure) refuse(failure);
  else explain(answer);
  return answer;
}

declare global {
  interface GlobalEvents {
    /** A mount's key was used; carries the id of its stack. */
    ride_activate: number;
  }
}
