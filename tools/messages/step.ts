import { readdirSync } from 'node:fs';
import protobuf from 'protobufjs';
import type { Job } from '../build/Job';
import type { Report } from '../build/Step';
import { declarations } from './declarations';
import { description } from './description';

const folder = 'proto';

/** Compiles the message catalogue to `#messages`, which client and server share. */
export default function writeMessages(job: Job): void {
  job.watch(folder);
  const types = readTypes();
  for (const type of types) checkFields(type, job);
  job.write(
    'build/types/messages.js',
    `import { readCatalogue } from '#src/Torv/TorvCore/Net/MessageCatalogue';\n\n` +
      `export const vorlane_pt = readCatalogue(\`${description(types)}\`);\n`,
  );
  job.write('build/types/messages.d.ts', declarations(types));
}

function readTypes(): protobuf.Type[] {
  const root = new protobuf.Root();
  root.resolvePath = (_importer, file) => `${folder}/${file}`;
  root.loadSync(readdirSync(folder).sort(), { keepCase: true, alternateCommentMode: true }).resolveAll();
  const namespace = root.lookup('vorlane_pt');
  if (!(namespace instanceof protobuf.Namespace)) throw new Error(`${folder}/ declares no vorlane_pt`);
  return namespace.nestedArray.filter((entry) => entry instanceof protobuf.Type);
}

const scalars = ['double', 'int32', 'bool', 'string'];

/** The client finds a field by its place, and reads four kinds of scalars. */
function checkFields(type: protobuf.Type, report: Report): void {
  for (const [index, field] of type.fieldsArray.entries()) {
    const where = `${type.filename} ${type.name}.${field.name}`;
    if (field.id !== index + 1) report.error(where, `has number ${field.id}, but numbers run 1, 2, 3 …`);
    if (!field.resolvedType && !scalars.includes(field.type)) {
      report.error(where, `is ${field.type}, but a value is one of ${scalars.join(', ')}`);
    }
  }
}
