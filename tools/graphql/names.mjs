import { Kind } from 'graphql';

const capitalised = (word) => word[0].toUpperCase() + word.slice(1);

export const isFragment = (definition) => definition.kind === Kind.FRAGMENT_DEFINITION;

/** The name under which a definition's document is exported. */
export const documentName = (definition) =>
  definition.name.value + (isFragment(definition) ? 'FragmentDoc' : 'Document');

/** The type of what a definition selects: CartFragment, GetCartQuery, UpdateCartMutation. */
export const resultName = (definition) =>
  definition.name.value + (isFragment(definition) ? '' : capitalised(definition.operation));

export const variablesName = (definition) => `${resultName(definition)}Variables`;
