import {
  box,
  caption,
  color,
  fill,
  heading,
  image,
  label,
  middle,
  node,
  number,
  primaryButton,
  redDot,
  ui,
  view,
} from '../../kit';

const whole = { ...fill, width: 152, height: 50 } as const;

type Corners = readonly [left: number, top: number, right: number, bottom: number];

/** A place of the yard, as large as one sees it, with the sign at its foot; above that the level that opens it. */
const place = (ref: string, key: string, name: string, corners: Corners, sign: number, isDaily = false) => {
  const [x, y, right, bottom] = corners;
  return node('Button', ref, { x, y, width: right - x, height: bottom - y }, [
    box(`${key}_sign`, { x: sign - x - 76, bottom: 0, width: 152, height: 50 }, [
      ...(isDaily
        ? [primaryButton('', name, { ...whole, labelStyle: { fontSize: 26 }, touchable: false })]
        : [
            image('', ui.glass, whole),
            label('', name, { ...middle, bold: true, fontSize: 26, color: color.value }),
          ]),
      redDot(`${key}_dot`),
    ]),
    number(`${key}_opening`, '', { x: sign - x - 76, width: 152, align: 'center', bottom: 54 }),
  ]);
};

/** The yard of the guild. It grows with the hall: `yard` shows one of three pictures. */
export default view([
  image('bg', ui.page, { hit: 'area' }),
  box('main_box', { ...middle, width: 750, height: 1334 }, [
    image('yard', 'uiRes/guild/yard_1.jpg', { left: 0, centerY: 0 }),
    place('guild_hall', 'hall', '兵团大厅', [180, 220, 620, 776], 376),
    place('guild_research', 'skill', '研发中心', [24, 640, 300, 888], 136),
    place('guild_store', 'store', '兵团商店', [410, 690, 740, 938], 636),
    place('guild_box', 'box', '兵团宝箱', [10, 950, 330, 1198], 144),
    place('guild_task', 'task', '悬赏任务', [440, 940, 740, 1182], 610, true),
  ]),
  image('', ui.headShade, { left: 0, right: 0, top: 92, height: 150 }),
  image('', ui.glass, { left: 24, right: 24, top: 108, height: 92 }, [
    heading('guild_name', '', { left: 26, top: 14 }),
    label('guild_lv', '', { left: 26, bottom: 13, fontSize: 22, color: color.gold }),
    caption('guild_rating', '', { left: 96, bottom: 14 }),
    caption('', '兵团资金', { right: 26, top: 18 }),
    heading('guild_funds', '', { right: 26, bottom: 12 }),
  ]),
]);
