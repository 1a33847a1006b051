import { bubble } from '../../art/chat';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { label, richText } from './texts';

/** What somebody says under his name, beside his head; `bubbleRecord` places the parts for either side. */
export const chatLine = box('', { width: 584, height: 115 }, [
  box('', { name: 'box1', height: 34 }, [
    image('', '', { name: 'vip', y: 0, width: 84, height: 34 }),
    label('', '', { name: 'name', y: 4, fontSize: 22, color: color.text }),
    label('', '', { name: 'time', x: 460, anchorX: 1, y: 6, fontSize: 21, color: color.caption }),
  ]),
  image('', bubble, { name: 'chat_bg', y: 36, width: 472, height: 73 }),
  richText('', '', {
    name: 'chat_text',
    y: 57,
    width: 420,
    style: { fontSize: 22, lineHeight: 32, leading: 0, color: '#E5E5E5' },
  }),
  image('', ui.heroFrame, { name: 'head_icon_bg', y: 6, width: 94, height: 94 }),
  image('', '', { name: 'head_icon', y: 9, width: 88, height: 88 }),
]);
