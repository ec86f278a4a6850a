import { isAbstractType, isEnumType, isInputObjectType, isScalarType, isSpecifiedScalarType } from 'graphql';
import { inputFields } from './resultTypes.mjs';

/** EXTRA_SPICY becomes ExtraSpicy; SoldOut stays as it is. */
const memberKey = (value) =>
  /^[A-Z0-9_]+$/.test(value)
    ? value
        .split('_')
        .map((word) => word[0] + word.slice(1).toLowerCase())
        .join('')
    : value;

// The order system's index is the one scalar that comes as a number or as a text.
const scalarTypes = { LegacyCourseIndex: 'number | string' };

/** The schema's enumerations, input types and possible types. */
export const schemaTypes = (schema) => {
  const types = Object.values(schema.getTypeMap())
    .filter(({ name }) => !name.startsWith('__'))
    .sort((a, b) => (a.name < b.name ? -1 : 1));

  const scalars = types
    .filter((type) => isScalarType(type) && !isSpecifiedScalarType(type))
    .map(({ name }) => `export type ${name} = ${scalarTypes[name] ?? 'string'};\n`);

  const enumerations = types.filter(isEnumType).map((type) => {
    const members = type.getValues().map(({ name }) => `  ${memberKey(name)}: '${name}',\n`);
    return `export const ${type.name} = {\n${members.join('')}} as const;
export type ${type.name} = (typeof ${type.name})[keyof typeof ${type.name}];\n`;
  });

  const inputs = types
    .filter(isInputObjectType)
    .map((type) => `export type ${type.name} = ${inputFields(Object.values(type.getFields()))};\n`);

  const possibleTypes = types.filter(isAbstractType).map((type) => {
    const members = schema.getPossibleTypes(type).map(({ name }) => `'${name}'`);
    return `  ${type.name}: [${members.sort().join(', ')}],\n`;
  });

  return `${scalars.join('')}
${enumerations.join('\n')}
${inputs.join('\n')}
/** The members of each union and interface, for the client's cache. */
export const possibleTypes = {
${possibleTypes.join('')}};
`;
};
