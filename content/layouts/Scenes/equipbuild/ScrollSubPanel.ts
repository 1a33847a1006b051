import { fill, prefab, scrollPanel, vbox } from '../../kit';

/** What a set gives piece by piece; it scrolls where it is longer than its place. */
export default prefab({ width: 418, height: 300 }, [
  scrollPanel('uiPanel', fill, [vbox('vBox', { left: 0, top: 0 }, [])]),
]);
