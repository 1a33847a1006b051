import { enterAs } from './enterAs';
import { openView } from './openView';

// Belongs to "/?as=rich&seat=2&view=BagUIView", an address for people who develop the game.
const query = new URLSearchParams(location.search);
const view = query.get('view');
await enterAs({ as: query.get('as') ?? '', seat: Number(query.get('seat') ?? 1) });
if (view) await openView(view);
document.body.dataset.shown = view ?? '';
