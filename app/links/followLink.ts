import type { NavigationState } from '@react-navigation/native';
import type { LinkState } from './createModuleLinking';

/**
 * Where an open stack goes with a link: back to the linked screen if it is mounted, which keeps its place and gets the
 * link's parameters, and else on top of what is there.
 */
export const followLink = ({ routes }: Pick<NavigationState, 'routes'>, linked: LinkState): LinkState => {
  const start = routes.findLastIndex(({ name }) => name === linked.routes[0]?.name);
  const below = start < 0 ? routes : routes.slice(0, start);
  const replaced = start < 0 ? [] : routes.slice(start);
  const next = linked.routes.map((route, index) => {
    const mounted = replaced[index];
    return mounted?.name === route.name ? { ...mounted, params: undefined, ...route } : route;
  });
  return { routes: [...below, ...next], index: below.length + (linked.index ?? next.length - 1) } as LinkState;
};
