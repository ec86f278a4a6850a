import {
  getNamedType,
  getNullableType,
  isAbstractType,
  isCompositeType,
  isListType,
  isNonNullType,
  Kind,
  typeFromAST,
} from 'graphql';
import { isFragment, resultName, variablesName } from './names.mjs';

const specifiedScalars = { Boolean: 'boolean', Float: 'number', ID: 'string', Int: 'number', String: 'string' };

/** A type in TypeScript, where `leaf` writes the named type inside the lists. */
const typeText = (type, leaf) => {
  const nullable = getNullableType(type);
  const text = isListType(nullable) ? `Array<${typeText(nullable.ofType, leaf)}>` : leaf;
  return isNonNullType(type) ? text : `${text} | null`;
};

const property = (key, type, leaf, isOptional) => `${key}${isOptional ? '?' : ''}: ${typeText(type, leaf)}`;

const leafName = (type) => specifiedScalars[getNamedType(type).name] ?? getNamedType(type).name;

/** An object type of input fields or of an operation's variables. */
export const inputFields = (fields) =>
  `{\n${fields
    .map(({ name, type, defaultValue }) => {
      const isOptional = !isNonNullType(type) || defaultValue !== undefined;
      return `  ${property(name, type, leafName(type), isOptional)};\n`;
    })
    .join('')}}`;

const isConditional = (node) => node.directives.some(({ name }) => ['include', 'skip'].includes(name.value));

/** What each document answers, and the variables that each operation takes. */
export const resultTypes = (schema, sources) => {
  const all = sources.flat();
  const fragments = new Map(all.filter(isFragment).map((fragment) => [fragment.name.value, fragment]));

  const appliesTo = (member, condition) => {
    const type = condition && schema.getType(condition.name.value);
    return !type || type === member || (isAbstractType(type) && schema.isSubType(type, member));
  };

  /** What an object of the concrete type `member` answers: its own fields by their key, and the fragments spread on it. */
  const collect = (member, selections, found = { fields: new Map(), spreads: new Set() }) => {
    for (const node of selections) {
      if (node.kind === Kind.FIELD) {
        const key = (node.alias ?? node.name).value;
        found.fields.set(key, [...(found.fields.get(key) ?? []), node]);
      } else if (node.kind === Kind.INLINE_FRAGMENT) {
        if (appliesTo(member, node.typeCondition)) collect(member, node.selectionSet.selections, found);
      } else if (appliesTo(member, fragments.get(node.name.value).typeCondition)) {
        found.spreads.add(node.name.value);
      }
    }
    return found;
  };

  const fieldText = (member, key, nodes, indent) => {
    const { type } = member.getFields()[nodes[0].name.value];
    const leaf = isCompositeType(getNamedType(type))
      ? selectionText(
          getNamedType(type),
          nodes.flatMap((node) => node.selectionSet.selections),
          indent,
        )
      : leafName(type);
    return property(key, type, leaf, !isNonNullType(type) || nodes.every(isConditional));
  };

  /** Members that answer the same fields share one object type, told apart by their names alone. */
  const selectionText = (type, selections, indent = '') => {
    const shapes = new Map();
    for (const member of isAbstractType(type) ? schema.getPossibleTypes(type) : [type]) {
      const { fields, spreads } = collect(member, selections);
      const typeNameKeys = [...fields].filter(([, [node]]) => node.name.value === '__typename').map(([key]) => key);
      const lines = [...fields]
        .filter(([key]) => !typeNameKeys.includes(key))
        .map(([key, nodes]) => `${indent}  ${fieldText(member, key, nodes, `${indent}  `)};\n`);
      const shape = JSON.stringify([typeNameKeys, lines, [...spreads]]);
      if (!shapes.has(shape)) shapes.set(shape, { typeNameKeys, lines, spreads, members: [] });
      shapes.get(shape).members.push(`'${member.name}'`);
    }

    const texts = [...shapes.values()].map(({ typeNameKeys, lines, spreads, members }) => {
      const names = members.sort().join(' | ');
      const typeNames = [`__typename?: ${names}`, ...typeNameKeys.map((key) => `${key}: ${names}`)];
      const own = `{\n${typeNames.map((line) => `${indent}  ${line};\n`).join('')}${lines.join('')}${indent}}`;
      const hasOwn = lines.length > 0 || typeNameKeys.length > 0 || spreads.size === 0;
      return [...(hasOwn ? [own] : []), ...spreads].join(' & ');
    });
    return texts.length > 1
      ? `(${texts.map((text) => (text.includes(' & ') ? `(${text})` : text)).join(' | ')})`
      : texts[0];
  };

  const rootType = (definition) =>
    isFragment(definition)
      ? schema.getType(definition.typeCondition.name.value)
      : schema.getRootType(definition.operation);

  const texts = all.map((definition) => {
    const selection = selectionText(rootType(definition), definition.selectionSet.selections);
    const result = `export type ${resultName(definition)} = ${selection};\n`;
    if (isFragment(definition)) return result;
    const variables = definition.variableDefinitions.map(({ variable, type, defaultValue }) => ({
      name: variable.name.value,
      type: typeFromAST(schema, type),
      defaultValue,
    }));
    return `export type ${variablesName(definition)} = ${inputFields(variables)};\n\n${result}`;
  });

  return texts.join('\n');
};
