import type { DeliveryNode } from './EnrichedDelivery';

interface Edge {
  node?: DeliveryNode | null;
}

/**
 * For an answer that came with errors: what it tells of a delivery counts, such as an unskip, and the deliveries and
 * boxes that it lacks stay as the customer saw them. Menus stay by themselves: the cache keeps them.
 */
export const keepMissingParts = (edges: readonly Edge[], before: readonly Edge[]): Edge[] =>
  before.map((edge) => {
    const node = edges.find((each) => each.node && each.node.id === edge.node?.id)?.node;
    return node ? { node: { ...node, cart: node.cart ?? edge.node?.cart } } : edge;
  });
