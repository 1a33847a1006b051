import { expect, test } from 'vitest';
import { namesInCode } from './namesInCode';

test.each([
  ["skin = 'uiRes/common2/ty_btn _bule_plane1.png'", ['uiRes/common2/ty_btn _bule_plane1.png']],
  [`skin = \`uiRes/advanced/junjie_\${rank}.png\``, ['uiRes/advanced/junjie_*.png']],
  ["skin = 'uiRes/rank_' + (rank + 1) + '.png'", ['uiRes/rank_*.png']],
  ["format('uiRes/climb_{0}.png', digit)", ['uiRes/climb_*.png']],
  ["const prefix = 'uiRes/battle/img_map_line_0'", ['uiRes/battle/img_map_line_0*']],
  ["show(on ? 'uiRes/on.png' : 'uiRes/off.png')", ['uiRes/on.png', 'uiRes/off.png']],
  ["path = 'uiRes/headicon/' + file // 'uiRes/no.png'", []],
])('%s', (source, names) => {
  expect([...namesInCode('Some.ts', source)]).toEqual(names);
});
