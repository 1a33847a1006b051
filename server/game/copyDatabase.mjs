// A process of its own: whoever reads a damaged database may be ended by it, without a word.
import { open } from 'lmdb';

const [, , from = '', to = ''] = process.argv;
await open({ path: from, readOnly: true }).backup(to, true);
// to close it could take the locks of a server that opens it at the same moment
process.exit();
