import { setKind } from '../layout/classes';
import { Box } from '../nodes/Box';
import { Shape } from '../nodes/Shape';
import { HBox, VBox } from '../nodes/Stack';
import { Label } from '../text/Label';
import { Image } from './Image';
import { List } from './list/List';
import { Panel } from './Panel';

setKind('Box', Box);
setKind('VBox', VBox);
setKind('HBox', HBox);
setKind('Shape', Shape);
setKind('Image', Image);
setKind('Label', Label);
setKind('Panel', Panel);
setKind('List', List);
