import { List, type Node, set } from '#engine';
import { ComboList } from '#src/Bus/Common/ComboList';
import { inFrame } from '../../kit/frame';
import { fill, loadPictures } from '../../kit/show';
import { thing } from '../../kit/things';

const group = (picture: number, name: string, level: number, more: object = {}) => ({
  icon: `uiRes/neutralBossCopy/group_${picture}.png`,
  txt_task: name,
  txt_monster: `(${level}级怪物)`,
  ...more,
});

const locked = (picture: number, name: string, level: number, rank: string) => ({
  ...group(picture, name, level),
  icon: false,
  roto: true,
  txt_task: { text: name, color: '#8fa3b5' },
  txt_monster: { text: `(${level}级怪物)`, color: '#8fa3b5' },
  txt_condition: { visible: true, text: `3个角色达到军衔${rank}` },
});

/** Something that may drop, as its cell names it. */
const drop = (picture: string, rare: number) => {
  const { frame, skin } = thing(picture, rare);
  return { frame, icon: skin };
};

const taken = Object.fromEntries(
  [1, 2, 3, 4].map((seat) => [`seat${seat}`, 'uiRes/neutralBossCopy/seat_taken.png']),
);

/** Four groups are open; in the last of them four squads are at work. */
export default async function sample(): Promise<Node> {
  const groups = [
    group(1, '老街', 25),
    group(2, '影院', 30),
    group(3, '眼镜店', 35),
    group(4, '奶站', 40, { btn_up: { rotation: 180 } }),
    locked(5, '锁铺', 45, '上尉4级'),
    locked(6, '后厨', 50, '少校1级'),
  ];
  const boss = {
    figure: 'hero_pics/carrier.png',
    img_head: 'uiRes/headicon/head_carrier.png',
    txt_name: '送奶工',
    txt_level: '等级：40级',
    pro_blood: 0.63,
    txt_bood: '63%',
    txt_says: '「空瓶放门口。」',
    txt_player_num: '4人',
    seats: taken,
    check_focus: { icon: true },
  };
  const drops = {
    list_gene: [drop('gene', 4)],
    list_award: [drop('shard', 4), drop('gem_life', 3), drop('boots_2', 4)],
  };
  const view = await inFrame(
    'Scenes/NeutralCopy/NeutralCopySelectView.scene',
    '战力训练',
    [
      ['世界首领', 'common-tabs-icon/icon_sys_shijieboss'],
      ['战力训练', 'common-tabs-icon/icon_sys_zhongliboss'],
    ],
    { txt_challenge_num: '2/3', txt_time: '02:14:08', list_defails: [boss] },
    { open: 1 },
  );
  await loadPictures([groups, drops]);
  const cards = view.findDeep('list_defails');
  if (cards instanceof List) cards.renderHandler = (card: Node) => fill(card, drops);
  const plain = view.findDeep('list_boss');
  if (!(plain instanceof List)) return view;
  const list = ComboList.copyAndReplace(plain);
  set(list, { combox: view.findDeep('combox'), selectEnable: true });
  list.fill(groups);
  list.forceSelect(3);
  return view;
}
