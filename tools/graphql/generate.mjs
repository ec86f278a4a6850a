// Turns graphql/schema.graphql and the .graphql files beside it into graphql/generated. With --check it writes nothing and
// fails when what stands there is out of date. Both fail when a document does not fit the schema.
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import {
  buildSchema,
  GraphQLError,
  Kind,
  NoUnusedFragmentsRule,
  parse,
  Source,
  specifiedRules,
  validate,
} from 'graphql';
import { documentsModule, sourcesModule } from './documents.mjs';
import { resultTypes } from './resultTypes.mjs';
import { schemaTypes } from './schemaTypes.mjs';

const project = join(import.meta.dirname, '../..');
const graphql = join(project, 'graphql');
const generated = join(graphql, 'generated');
const command = 'node tools/graphql/generate.mjs';
const banner = `// Written by \`${command}\` from the .graphql files. Change those.\n\n`;

const read = (path) => {
  try {
    return readFileSync(path, 'utf8');
  } catch {
    return undefined;
  }
};

// A fragment may wait for the first operation that spreads it.
const rules = specifiedRules.filter((rule) => rule !== NoUnusedFragmentsRule);

/** The definitions of each file, in written order: a list of lists. Throws every fault that the schema finds in them. */
const readSources = (schema) => {
  const sources = ['graphql/fragments', 'graphql/operations'].flatMap((folder) =>
    readdirSync(join(project, folder))
      .filter((file) => file.endsWith('.graphql'))
      .sort()
      .map(
        (file) => parse(new Source(readFileSync(join(project, folder, file), 'utf8'), `${folder}/${file}`)).definitions,
      ),
  );

  const faults = validate(schema, { kind: Kind.DOCUMENT, definitions: sources.flat() }, rules);
  if (faults.length > 0) throw new AggregateError(faults);
  return sources;
};

const generate = () => {
  const schemaPath = join(graphql, 'schema.graphql');
  const schema = buildSchema(new Source(readFileSync(schemaPath, 'utf8'), relative(project, schemaPath)));
  const sources = readSources(schema);
  return {
    'types.ts': `${schemaTypes(schema)}\n${resultTypes(schema, sources)}`,
    'documents.ts': documentsModule(sources),
    'sources.ts': sourcesModule(sources),
  };
};

try {
  const outdated = Object.entries(generate())
    .map(([name, text]) => [join(generated, name), banner + text])
    .filter(([path, text]) => read(path) !== text);

  if (process.argv.includes('--check')) {
    for (const [path] of outdated) console.error(`${relative(project, path)} is out of date: run \`${command}\``);
    process.exitCode = outdated.length > 0 ? 1 : 0;
  } else {
    mkdirSync(generated, { recursive: true });
    for (const [path, text] of outdated) writeFileSync(path, text);
  }
} catch (error) {
  const faults = error instanceof AggregateError ? error.errors : [error];
  if (!faults.every((fault) => fault instanceof GraphQLError)) throw error;
  console.error(faults.join('\n\n'));
  process.exitCode = 1;
}
