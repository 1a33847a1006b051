import { pictures } from './kit/Drawing';
import { each, icon } from './kit/icons';
import { plate, sliced } from './kit/shapes';
import { color } from './palette';

/** Grounds of the channels' names. */
pictures(
  'uiRes/chat',
  each(
    {
      lab_chat_channel_1: '#3c556d',
      lab_chat_channel_2: '#2b6b3a',
      lab_chat_channel_3: '#7a4a12',
      lab_chat_channel_4: '#6b3a8c',
      lab_chat_channel_5: '#1f6a85',
      lab_chat_channel_6: '#8c2626',
    },
    (fill: string) => plate(5, { fill }),
  ),
);

export const { bubble } = pictures('uiRes/chat', {
  /** What somebody says; its tip points at the head on the right. */
  bubble: sliced(
    72,
    64,
    '38,24,12,12',
    `<path d="M9,1H59V14L71,23L59,32V55L51,63H1V9Z" fill="#1b2734" stroke="${color.edge}" stroke-width="2"/>`,
  ),
});

/** What game masters press on every screen. */
pictures(
  'uiRes/maincity',
  { chat: icon('console-controller', `${color.edgeBright}b0`, 48) },
  { atlas: null },
);
