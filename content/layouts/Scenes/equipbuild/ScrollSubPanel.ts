import { prefab, scrollPanel, vbox } from '../../kit';

/** What a set gives piece by piece; it scrolls where it is longer than its place. */
export default prefab({ width: 418, height: 300 }, [
  scrollPanel('uiPanel', { left: 0, right: 0, top: 0, bottom: 0 }, [vbox('vBox', { left: 0, top: 0 }, [])]),
]);
