import { Brand } from '../bridge/brands';
import { openRoot, rootOpenings } from '../simulator/phone/rootOpenings';

/** Every root, and both kinds of home and store; each for a customer of its own. */
export const comeBackOpenings = [
  ...Object.keys(rootOpenings).map((root) => ({ root, brand: Brand.tovalo })),
  ...['HomeStack', 'StoreStack'].map((root) => ({ root, brand: Brand.korvane })),
].map(({ root, brand }) => {
  const { customer, ...opening } = openRoot(root, { brand });
  return { ...opening, customer: customer && `${customer}~back-${root}` };
});
