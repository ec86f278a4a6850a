/** The first answer of a store never holds more products. */
const OPENING_PRODUCTS = 100;

/** Makes the gateway's menu as long as wanted, by repeating its products under ids of their own. */
export const lengthenMenu = async (page, size) =>
  page.route('**/graphql', async (route) => {
    const [, query] = /query GetStore(InitialData|Products)/.exec(route.request().postData() ?? '') ?? [];
    if (!query) return route.continue();
    const response = await route.fetch();
    const answer = await response.json();
    const [item] = answer.data.customer.plans[0].items;
    const { menu } = (item.selectedDelivery ?? item.delivery).edges[0].node;
    const { edges } = menu.products;
    const length = query === 'InitialData' ? Math.min(size, OPENING_PRODUCTS) : size;
    menu.products.edges = Array.from({ length }, (_, index) => {
      const { node, ...edge } = edges[index % edges.length];
      const copy = index < edges.length ? '' : `~${index}`;
      const product = { ...node.product, id: node.product.id + copy, userFavorite: null };
      return { ...edge, node: { ...node, id: node.id + copy, product } };
    });
    for (const category of menu.categories ?? []) if (category.id === 'dinners') category.itemCount = size;
    return route.fulfill({ response, json: answer });
  });
