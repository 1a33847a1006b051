import {
  box,
  caption,
  color,
  divider,
  gainRow,
  grid,
  heading,
  image,
  label,
  popupView,
  ui,
  vbox,
} from '../../kit';

const width = 480;

/** A level of the master: its name, the top attributes that it takes, and what it adds. */
const level = (name: string) =>
  box(`${name}_box`, { width }, [
    image('', ui.mark, { left: 0, top: 4 }),
    heading(`${name}_rank`, '', { left: 40, top: 0, fontSize: 26 }),
    caption(`${name}_num`, '', { right: 0, top: 4, fontSize: 24 }),
    grid(`${name}_attr`, gainRow(width), { left: 0, top: 50, repeatX: 1, gapY: 4 }),
  ]);

/** What the top attributes of a hero's gear add, now and from the next level on. */
export default popupView({ title: '极品大师', width: 560, height: 560 }, [
  vbox('levels', { left: 40, top: 112, gap: 24 }, [
    level('cur'),
    box('lines', { width, height: 2 }, [divider({ left: 0, right: 0, top: 0 })]),
    level('next'),
    label('in_panel', '', { fontSize: 22, color: color.gold }),
    caption('', '身上装备的极品属性越多，大师等级越高', {}),
  ]),
]);
