import { box, cover, figure, fill, plainButton, speech, view } from '../../kit';

/** The talk to which a task has led the player. */
export default view([
  cover('', { name: 'black', alpha: 0.5 }),
  box('', { ...fill, hit: 'through' }, [
    figure('self_pic', 'left', 250),
    figure('tar_pic', 'right', 250),
    speech('sayerName', 'sayContentLabel', 60),
    plainButton('leaveBtn', '离开', { right: 24, top: 130, width: 140, height: 64 }),
  ]),
]);
