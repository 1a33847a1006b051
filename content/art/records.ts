import { pictures } from './kit/Drawing';
import { letters } from './kit/lettering';
import { drawing } from './kit/shapes';

/** Stamped on a result that is better than all before. */
pictures('uiRes/expDungeon', {
  img_new_record: drawing(
    176,
    84,
    '<g transform="translate(88,42) rotate(-9)">' +
      '<path d="M-70,-24H78V16L70,24H-78V-16Z" fill="#8f1d14" stroke="#ffc86b" stroke-width="3"/>' +
      `${letters('新纪录', 0, 12, { size: 34, fill: '#ffe9c4', outline: '#5a0f0a', outlineWidth: 2 }, 'middle')}</g>`,
  ),
});
