/*
 * Supplies the texts of the event screens: wishes, appraisal, squad ranking, wasteland hunt and
 * survey. Odds, crate counts, chest contents and settlement days are worked out from shared
 * constants and tables when the module loads, then set into the rule texts, so those follow a
 * change of the data. What varies during play stays as numbered placeholders in the strings.
 */
import { corpsCounts } from '#src/Const/corpsCounts';
import { dealtChests } from '#src/Const/dealtChests';
import { chestThings } from '../kit/chests';
import { chests } from '../kit/odds';
import { points, texts } from '../kit/texts';
import materials from '../materials';
import reagents from '../reagents';

/**
 * Materials and reagents are merged so that a chest's contents can be looked up by id in one
 * place. If both had the same id, the reagent's row would win, being spread last.
 */
const items = { ...materials.cfg_item, ...reagents.cfg_item };

/** How often a chest has each of the looks, the best first. */
const looks = (
  [yellow, white]: readonly string[],
  [long, short]: readonly string[],
  between = '、',
): string =>
  chests
    .map(
      ({ effect, shake, percent }) =>
        `${effect === 'yellow' ? yellow : white}${shake === '1' ? long : short}${percent}%`,
    )
    .join(between);

/**
 * Names stand in the order of chestThings, and this one string goes into the rules in all three
 * languages. A thing without a row in items would leave an empty place between two separators,
 * because join writes undefined as nothing.
 */
const inChests = chestThings.map((item) => items[item]?.name).join('、');

/** When the ranking of the corps is settled. */
const countDays = corpsCounts.map(({ day }) => `第${day}天`).join('、');
/**
 * Joins the settlement days for the English text only; the Chinese ones use countDays. British
 * style puts no comma before the "and": days 3, 5 and 7 give "3, 5 and 7". The formatter accepts
 * only strings, hence the String(day) where it is used.
 */
const inEnglish = new Intl.ListFormat('en-GB');

/**
 * Each entry gives simplified Chinese, traditional Chinese and English, in that order, and a
 * placeholder must keep its number in all three: in APPRAISE_TITLE, {2} is the seconds everywhere,
 * though the words around it move. For looks, a yellow chest with shake '1' and 5 percent reads
 * "金光久抖5%" or "gold and long 5%"; the English words bring their own spaces, as the function adds
 * none. Any other effect counts as white and any other shake as short. The 24 doors, the 1 in 24
 * and the four top prizes are plain text, to be changed by hand in each language.
 */
export default texts({
  PRAY_TITLE: ['许愿机', '許願機', 'Wishing Machine'],
  PRAY_SUB_TITLE: [
    '旧世界的抽奖机还在运转，[t=color:#FFC332]每次许愿都会累积幸运值[/t]',
    '舊世界的抽獎機還在運轉，[t=color:#FFC332]每次許願都會累積幸運值[/t]',
    "The old world's prize machine still runs, and [t=color:#FFC332]every wish adds luck[/t]",
  ],
  PRAY_RECORD_PRE_DES: ['恭喜', '恭喜', 'Lucky '],
  PRAY_RECORD_NEXT_DES: ['获得', '獲得', ' found '],
  PRAY_RECORD_LAST_DES: ['！', '！', '!'],
  PRAY_LUCK_LEVEL: [
    '幸运值达到 [t=color:{0}]{1}[/t]',
    '幸運值達到 [t=color:{0}]{1}[/t]',
    'Luck [t=color:{0}]{1}[/t]',
  ],
  PRAY_LACKCHALLENGE: ['许愿所需货币不足', '許願所需貨幣不足', 'Not enough to pay for ten wishes'],
  PRAY_BUYCHALLENGE_1: [
    "许愿1次需要[钻石][color='#2CE402']{0}[-]，是否前往充值？",
    "許願1次需要[钻石][color='#2CE402']{0}[-]，是否前往儲值？",
    "One wish costs [钻石][color='#2CE402']{0}[-]. Recharge now?",
  ],
  PRAY_BUYCHALLENGE_10: [
    "许愿10次需要[钻石][color='#2CE402']{0}[-]，是否前往充值？",
    "許願10次需要[钻石][color='#2CE402']{0}[-]，是否前往儲值？",
    "Ten wishes cost [钻石][color='#2CE402']{0}[-]. Recharge now?",
  ],
  PRAY_TAB_TITLE_1: ['许愿机', '許願機', 'Wishes'],
  PRAY_TAB_TITLE_2: ['许愿仓库', '許願倉庫', 'Prize store'],
  PRAY_LACK_LUCK: ['幸运值不足', '幸運值不足', 'Not enough luck'],
  PRAY_GET: ['领取', '領取', 'Claim'],
  PRAY_NOT_GET: ['未达成', '未達成', 'Not yet'],
  PRAY_HAS_GET_ALL: ['仓库中没有可取出的物品', '倉庫中沒有可取出的物品', 'The prize store is empty'],
  PRAY_HAS_OVER: ['活动已结束', '活動已結束', 'The event is over'],
  PRAY_GET_ONE: ['许愿1次', '許願1次', 'One wish'],
  PRAY_GET_TEN: ['许愿10次', '許願10次', 'Ten wishes'],
  PRAY_FREE_ONE: ['免费1次', '免費1次', 'One free wish'],

  APPRAISE_RULE: ['鉴宝规则', '鑑寶規則', 'Appraisal rules'],
  APPRAISE_RULE_DES_1: [
    points(
      `开始鉴宝后，场上会出现${dealtChests}个密封箱。`,
      '箱体会不时闪光，留意光芒，选出你看中的那一个。',
      '每次鉴宝只能打开一个箱子，开出的物资直接放入背包。',
      `光越亮、抖得越久，东西越多。每只箱子的机会：${looks(['金光', '白光'], ['久抖', '轻抖'])}。`,
      `箱子里是下面的一种，机会相同：${inChests}。`,
    ),
    points(
      `開始鑑寶後，場上會出現${dealtChests}個密封箱。`,
      '箱體會不時閃光，留意光芒，選出你看中的那一個。',
      '每次鑑寶只能打開一個箱子，開出的物資直接放入背包。',
      `光越亮、抖得越久，東西越多。每隻箱子的機會：${looks(['金光', '白光'], ['久抖', '輕抖'])}。`,
      `箱子裡是下面的一種，機會相同：${inChests}。`,
    ),
    points(
      `An appraisal puts ${dealtChests} sealed crates before you.`,
      'They flash now and then; watch the light and pick your crate.',
      'One crate may be opened each time, and its contents go into your bag.',
      `The brighter it shines and the longer it shakes, the more it holds. Crates by their light and shake: ${looks(['gold', 'white'], [' and long ', ' and short '], ', ')}.`,
      `Each holds one of these, all equally likely: ${inChests}.`,
    ),
  ],
  APPRAISE_TIME_TITLE: ['活动剩余时间：', '活動剩餘時間：', 'Time left:'],
  APPRAISE_START_TITLE: ['开始鉴宝', '開始鑑寶', 'Start'],
  APPRAISE_NUM_TITLE: ['剩余次数：', '剩餘次數：', 'Chances left: '],
  APPRAISE_TITLE: [
    "活动期间每消耗[color='#2CE402']{0}{1}[-]可获得1次鉴宝机会，开始后请在[color='#2CE402']{2}秒[-]内选定箱子",
    "活動期間每消耗[color='#2CE402']{0}{1}[-]可獲得1次鑑寶機會，開始後請在[color='#2CE402']{2}秒[-]內選定箱子",
    "Every [color='#2CE402']{0} {1}[-] spent during the event is one chance; choose a crate within [color='#2CE402']{2} seconds[-]",
  ],

  CORPS_RULE: ['战队排行', '戰隊排行', 'Squad Ranking'],
  CORPS_RULE_DES_1: [
    points(
      '活动期间按主线领地的推进进度排名。',
      `活动开始后${countDays}各结算一次，每次奖励不同。`,
      '排名奖励在结算后通过邮件发放。',
    ),
    points(
      '活動期間按主線領地的推進進度排名。',
      `活動開始後${countDays}各結算一次，每次獎勵不同。`,
      '排名獎勵在結算後透過郵件發放。',
    ),
    points(
      'Players are ranked by how far they have pushed the main front.',
      `It is settled after ${inEnglish.format(corpsCounts.map(({ day }) => String(day)))} days, each time with other rewards.`,
      'Rewards arrive by mail after each settlement.',
    ),
  ],

  TREASURES: ['猎荒战役', '獵荒戰役', 'Wasteland Hunt'],
  TREASURES_DES_1: [
    points(
      '洞窟由浅入深，每个洞窟都有一个首领把守。',
      '击败首领可获得洞窟中的物资，并进入下一个洞窟。',
      '挑战失败不会损失任何物资，可再次挑战。',
      '每天打通的第一个洞窟多给一张探索券，活动期间每个活跃度箱子里也有一张。',
    ),
    points(
      '洞窟由淺入深，每個洞窟都有一個首領把守。',
      '擊敗首領可獲得洞窟中的物資，並進入下一個洞窟。',
      '挑戰失敗不會損失任何物資，可再次挑戰。',
      '每天打通的第一個洞窟多給一張探索券，活動期間每個活躍度箱子裡也有一張。',
    ),
    points(
      'The caves lead ever deeper, and a boss holds each of them.',
      'Beat it to take the supplies and move on to the next cave.',
      'A lost fight costs nothing; try again.',
      'The first cave of a day brings an extra ticket, and so does each activity box while the hunt lasts.',
    ),
  ],
  TREASURES_DES_2: [
    points(
      '开始前先为每层选定四件头奖。',
      '每次探索消耗一张探索券，打开一扇门并获得其中的物资。',
      '找到第一层最大的头奖后，第二层开启。',
      '每层24扇门，每件物资在每扇门后的机会都是二十四分之一。',
    ),
    points(
      '開始前先為每層選定四件頭獎。',
      '每次探索消耗一張探索券，打開一扇門並獲得其中的物資。',
      '找到第一層最大的頭獎後，第二層開啟。',
      '每層24扇門，每件物資在每扇門後的機會都是二十四分之一。',
    ),
    points(
      'Choose four top prizes for each layer before you begin.',
      'Every search uses one ticket and opens one hatch; what lies there is yours.',
      'The biggest top prize of the first layer opens the second.',
      'A layer has 24 hatches, and each thing lies behind any of them with a chance of 1 in 24.',
    ),
  ],

  QUESTIONNAIRE: ['问卷调查', '問卷調查', 'Survey'],
  QUESTIONNAIRE_SELECT_OVER: ['最多可选择{0}项', '最多可選擇{0}項', 'You may choose up to {0}'],
  QUESTIONNAIRE_NOT_SELECT: ['第{0}题尚未作答', '第{0}題尚未作答', 'Question {0} has no answer yet'],
  QUESTIONNAIRE_ID: ['第{0}题：', '第{0}題：', 'Question {0}: '],
  QUESTIONNAIRE_TEXT_LIMIT: ['内容不能超过{0}个字', '內容不能超過{0}個字', 'up to {0} characters'],
  QUESTIONNAIRE_NOT_FILL: ['尚未填写内容', '尚未填寫內容', 'nothing is written yet'],
  QUESTIONNAIRE_NOT_ALL: ['请先回答所有问题', '請先回答所有問題', 'Please answer every question'],
  QUESTIONNAIRE_SUBMIT_SUCCESS: [
    '问卷提交成功，感谢参与',
    '問卷提交成功，感謝參與',
    'Thank you, your answers are in',
  ],
});
