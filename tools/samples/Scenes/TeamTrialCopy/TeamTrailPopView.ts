import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import { thing } from '../../kit/things';
import { trainingYard } from './TeamTrialInfoView';

/** The fifth exam, passed with the best mark. */
export default async function sample(): Promise<Node> {
  const view = await show('Scenes/TeamTrialCopy/TeamTrailPopView.scene', {
    resultPop: true,
    lvlL: '第五考',
    resultL: '考核时长:2分14秒',
    scoreLvImg: 'uiRes/teamTrial/img_trial_b.png',
    awardList: [
      thing('elite_box', 4, 6),
      thing('crystal', 4, 12),
      thing('sample', 3, 20),
      thing('alloy', 2, 60),
      thing('honour', 3, 150),
    ],
    withTimeL: '下一考(5)',
  });
  return stack(await trainingYard(), view);
}
