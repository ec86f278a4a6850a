import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Kind, NoUnusedFragmentsRule, parse, Source, specifiedRules, validate } from 'graphql';

// A fragment may wait for the first operation that spreads it.
const rules = specifiedRules.filter((rule) => rule !== NoUnusedFragmentsRule);

/** The definitions of each file, in written order: a list of lists. Throws every fault that the schema finds in them. */
export const readSources = (project, schema) => {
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
