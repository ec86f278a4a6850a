import type { DeliveryNode } from './EnrichedDelivery';

interface Edge {
  node?: DeliveryNode | null;
}

const fillMenu = (menu: DeliveryNode['menu'], before: DeliveryNode['menu']) =>
  menu && {
    ...menu,
    products: menu.products ?? before?.products ?? null,
    marketAddons: menu.marketAddons ?? before?.marketAddons ?? null,
  };

/**
 * For an answer that came with errors: what it tells of a delivery counts, such as an unskip, and what it lacks stays as
 * the customer saw it.
 */
export const keepMissingParts = (edges: readonly Edge[], before: readonly Edge[]): Edge[] =>
  before.map((edge) => {
    const node = edges.find((each) => each.node && each.node.id === edge.node?.id)?.node;
    if (!node || !edge.node) return edge;
    const { cart, menu } = edge.node;
    return { node: { ...node, cart: node.cart ?? cart, menu: fillMenu(node.menu, menu) ?? menu } };
  });
