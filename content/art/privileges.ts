import { pictures } from './kit/Drawing';
import { brassIn } from './kit/fairground';
import { each, lit } from './kit/icons';
import { glow } from './kit/light';
import { drawing } from './kit/shapes';
import { paint } from './palette';

/** Signs of what regulars may set for a place: several fights at once, and courage that is bought beforehand. */
pictures(
  'uiRes/shop',
  each({ several_fights: 'crossed-swords', courage: 'megaphone' }, (name: string) =>
    drawing(
      116,
      116,
      glow(58, 56, 56, '#ffc332', 0.45) +
        `<path d="M58,6L104,32V84L58,110L12,84V32Z" fill="#05080c"/><path d="M58,9L101,34V82L58,107L15,82V34Z" fill="${paint('cell')}" stroke="${brassIn(0.66)}" stroke-width="4"/>` +
        lit(name, 26, 24, 64, 'brass'),
    ),
  ),
);
