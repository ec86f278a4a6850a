import { getCartForSelectedWeekMock, getCartQueryMock } from '@graphql/fixtures/getCartQueryMock';
import { getHomeDeliveriesMock } from '@graphql/fixtures/getHomeDeliveriesMock';
import { getInitialStoreQueryMock } from '@graphql/fixtures/getInitialStoreQueryMock';
import { getSuccessProductListingData } from '@graphql/fixtures/getSuccessProductListingData';
import { productDetails } from '@graphql/fixtures/productDetails';

type Answer = { data: Record<string, unknown> } | { errors: { message: string }[] };

/** By the name of the operation. */
type Answers = Record<string, Answer | undefined>;

const createAnswers = (listing: Answer): Answers => ({
  GetStoreInitialData: { data: getInitialStoreQueryMock },
  // It asks for a part of that answer again: the category tabs stay as they were when the store opened.
  GetStoreCategoriesData: { data: getInitialStoreQueryMock },
  GetHomeDeliveries: { data: getHomeDeliveriesMock },
  GetCart: { data: getCartQueryMock },
  GetCartForSelectedWeek: { data: getCartForSelectedWeekMock },
  GetProductDetails: { data: { product: productDetails } },
  GetShoppableProductDetails: { data: productDetails },
  GetStoreProducts: listing,
});

const defaultAnswers = createAnswers({ data: getSuccessProductListingData() });

const answersByTest = new Map([
  ['error_product_listing', createAnswers({ errors: [{ message: 'Mocked error for E2E' }] })],
  ['success_product_listing', createAnswers({ data: getSuccessProductListingData() })],
]);

export const getFixedAnswers = (testName = '') => answersByTest.get(testName) ?? defaultAnswers;
