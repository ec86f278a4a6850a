/*
 * Collects the names that the installed SDK's ES modules import from the conventions package and
 * compares them with the local replacement.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import * as original from '@opentelemetry/semantic-conventions';
import * as ours from './semanticConventions';

const sdk = 'node_modules/@opentelemetry';
const importedNames = /import \{([^}]*)\} from '@opentelemetry\/semantic-conventions'/g;

it('has every name that the SDK reads, with its value', () => {
  const files = readdirSync(sdk, { recursive: true, encoding: 'utf8' }).filter((file) =>
    /build\/esm\/.*\.js$/.test(file),
  );
  const names = files.flatMap((file) =>
    [...readFileSync(join(sdk, file), 'utf8').matchAll(importedNames)].flatMap(
      ([, list = '']) => list.match(/\w+/g) ?? [],
    ),
  );

  // Equality works both ways: a name the SDK no longer imports fails the test as well.
  expect(Object.keys(ours).sort()).toEqual([...new Set(names)].sort());
  expect(original).toMatchObject(ours);
});
