import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { InMemoryCache } from '@apollo/client';
import { buildSchema, type DocumentNode, Kind, print, TypeInfo, visit, visitWithTypeInfo } from 'graphql';
import { sources } from './generated/sources';
import * as entry from './index';

const isDocument = (value: unknown): value is DocumentNode => (value as DocumentNode).kind === Kind.DOCUMENT;
const documents = Object.entries(entry).flatMap(([name, value]) =>
  isDocument(value) ? [{ name, document: value }] : [],
);

const ownText = ({ definitions: [own] }: DocumentNode) => (own ? print(own) : '');

const definitionNames = ({ definitions }: DocumentNode) =>
  definitions.map((definition) => 'name' in definition && definition.name?.value);

describe('the entry', () => {
  it('offers the documents, the enumerations, the possible types and the lookup, and nothing else', () => {
    const documentNames = documents.map(({ name }) => name);
    const others = Object.keys(entry).filter((name) => !documentNames.includes(name));

    expect(documentNames).toHaveLength(55);
    expect(others.sort()).toEqual([
      'Brand',
      'DeliveryStateType',
      'DisabledReason',
      'FilterChoice',
      'Nutrient',
      'PlanType',
      'ProductSubscriptionStatus',
      'ProductSubscriptionStatusInput',
      'Region',
      'ShoppableProductState',
      'SpiceLevel',
      'SustainabilityGrade',
      'UpdateCartErrorType',
      'gql',
      'possibleTypes',
    ]);
  });

  it("keeps the server's spelling in values and writes keys in PascalCase", () => {
    expect(entry.Nutrient.DiataryFibers).toBe('DIATARY_FIBERS');
    expect(entry.PlanType.ProgWeightloss).toBe('PROG_WEIGHTLOSS');
    expect(entry.ShoppableProductState.SoldOut).toBe('SoldOut');
    expect(entry.Brand.Korvane75).toBe('KORVANE75');
  });
});

describe('a document', () => {
  it.each<[DocumentNode, string]>([
    [entry.ProductSelectionFragmentFragmentDoc, 'ProductSelectionFragment'],
    [
      entry.PlanFragmentFragmentDoc,
      'PlanFragment ContextFragment DatesFragment DeliveryFlagsFragment DeliveryOptionFragment DeliveryFragment ProductSelectionFragment ProductPricingFragment ConfigFragment CartFragment NutritionFragment CartShoppableProductFragment CustomizationIngredientFragment CustomizationFragment CartProductFragment CartProductEdge DeliveryEdgeFragment',
    ],
    [
      entry.DeliveryEdgeFragmentFragmentDoc,
      'DeliveryEdgeFragment ContextFragment DatesFragment DeliveryFlagsFragment DeliveryOptionFragment ProductSelectionFragment ProductPricingFragment ConfigFragment NutritionFragment CartShoppableProductFragment CustomizationIngredientFragment CustomizationFragment CartProductFragment DeliveryFragment CartFragment CartProductEdge',
    ],
    [
      entry.GetHomeDeliveriesDocument,
      'GetHomeDeliveries ContextFragment ProductSelectionFragment ConfigFragment HomeDeliveryCartFragment DatesFragment DeliveryOptionFragment DeliveryFlagsFragment HomeDeliveryStateFragment LabelFragment TagFragment NutritionFragment ProductCardFragment HomeDeliveryMenuFragment CustomerFragment HomeDeliveryEdgeFragment',
    ],
  ])('carries what it needs once, its own definition first (%#)', (document, names) => {
    expect(definitionNames(document).join(' ')).toBe(names);
  });

  // The client's cache tells objects apart by their id. One that is selected without it is overwritten by the next.
  it('selects the id of everything that the cache keeps', () => {
    const schema = buildSchema(readFileSync(join(__dirname, 'schema.graphql'), 'utf8'));
    const identified = ['Customer', 'Plan', 'PlanItem', 'Delivery', 'Cart', 'Menu', 'ShoppableProduct'];
    const faults: string[] = [];

    for (const { name, document } of documents.filter((each) => each.name.endsWith('Document'))) {
      const selectsId = (selections: string): boolean =>
        /^ {2}(id|id: planId)$/m.test(selections) ||
        [...selections.matchAll(/^ {2}\.\.\.(\w+)$/gm)].some(([, spread]) =>
          document.definitions.some(
            (definition) =>
              definition.kind === Kind.FRAGMENT_DEFINITION &&
              definition.name.value === spread &&
              selectsId(print(definition.selectionSet)),
          ),
        );
      const types = new TypeInfo(schema);
      visit(
        document,
        visitWithTypeInfo(types, {
          Field(field) {
            const type = types.getType()?.toString().replace(/\W/g, '');
            const isLost =
              type && identified.includes(type) && !(field.selectionSet && selectsId(print(field.selectionSet)));
            if (isLost) faults.push(`${name}: ${field.name.value}`);
            if (field.name.value === '__typename' && field.alias?.value !== 'type') faults.push(`${name}: __typename`);
          },
        }),
      );
    }

    expect(faults).toEqual([]);
  });

  it('goes through the cache with the fields that only some members of a type have', () => {
    const cache = new InMemoryCache({ possibleTypes: entry.possibleTypes });
    const state = {
      __typename: 'DeliveryStatePaused',
      type: 'DeliveryStatePaused',
      id: 'state-1',
      isBeforeCutOff: true,
    } as const;

    cache.writeFragment({ id: 'state', fragment: entry.HomeDeliveryStateFragmentFragmentDoc, data: state });

    expect(cache.readFragment({ id: 'state', fragment: entry.HomeDeliveryStateFragmentFragmentDoc })).toEqual(state);
    expect(print(cache.transformDocument(entry.GetCartDocument))).toContain('__typename');
  });
});

describe('the lookup by text', () => {
  it('returns the very document whose text it is', () => {
    for (const [text, document] of sources) {
      expect(entry.gql(text)).toBe(document);
      expect(`${text}\n\n`.startsWith(`${ownText(document)}\n\n`)).toBe(true);
    }
  });

  it('returns an empty record for any other text', () => {
    const text = ownText(entry.GetUpdatedDeliveriesDocument);

    expect(entry.gql(text)).toBe(entry.GetUpdatedDeliveriesDocument);
    expect(entry.gql(`${text}\n`)).toEqual({});
    expect(entry.gql(ownText(entry.CartWithSelectionFragmentFragmentDoc))).toEqual({});
    expect(entry.gql('constructor')).toEqual({});
  });
});
