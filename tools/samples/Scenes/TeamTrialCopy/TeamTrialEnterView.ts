import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { thing } from '../../kit/things';

const passed = Object.fromEntries([1, 2, 3, 4].map((exam) => [`exam${exam}`, { passed: true }]));

/** Somebody who has passed four of the nine. */
export default (): Promise<Node> =>
  inFrame(
    'Scenes/TeamTrialCopy/TeamTrialEnterView.scene',
    '异血九杀',
    [['异血九杀', 'common-tabs-icon/icon_sys_zuduizuozhan']],
    {
      ...passed,
      exam5: { next: true },
      challengeNumL: '2/3',
      html: '石磊出了九道题，一个人也能考，结伴更快。拿到S级，开下一道。',
      awardList: [
        thing('elite_box', 4),
        thing('gem_fire', 5),
        thing('crystal', 4),
        thing('gene', 3),
        thing('refit_box_2', 3),
      ],
    },
  );
