import { getStateFromPath, type NavigationState } from '@react-navigation/native';
import type { LinkState, ModuleLinking } from './createModuleLinking';

/** The same screen may be written "store?week=…", "tovalo://store?week=…" or, cut out of a web address, "/store/?week=…". */
const simplify = (url: string) => url.replace(/^([a-z][\w+.-]*:\/\/)?\/*([^?]*?)\/*(?=\?|$)/i, '$2');

/**
 * The screens that a link asks for. Undefined if this stack has none for it; a stack whose parser gives its first screen
 * for every unknown path (`ownPaths`) does so only for a link that no stack knows.
 */
export const getLinkState = (linking: ModuleLinking, url: string, isKnownToNobody = false): LinkState | undefined => {
  const link = simplify(url);
  const [path = ''] = link.split('?', 1);
  if (linking.ownPaths && !linking.ownPaths.includes(path) && !isKnownToNobody) return undefined;
  try {
    return (linking.getStateFromPath ?? getStateFromPath)(link, linking.config);
  } catch (error) {
    console.warn('[Links] Ignored a link that could not be read:', error);
    return undefined;
  }
};

/** For a stack that a link opens: below the linked screen lies the stack's first one, so that "back" leads there. */
export const putOnFirstScreen = (state: LinkState, { config }: ModuleLinking): LinkState => {
  const first = config?.initialRouteName;
  if (!first || state.routes[0]?.name === first) return state;
  return { routes: [{ name: first }, ...state.routes], index: state.routes.length };
};

/**
 * For a stack that is open already. If the linked screen is mounted, the stack goes back to it and gives it the link's
 * parameters; otherwise the screen opens on top.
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
