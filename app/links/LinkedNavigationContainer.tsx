import { watchCustomer } from '@bridge/repositories/customerChange';
import { closeOverlays, useVantileTheme } from '@libs/design-system';
import {
  DefaultTheme,
  getStateFromPath,
  NavigationContainer,
  type ParamListBase,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsActing } from '../acting-instance/useIsActing';
import { StackBackKey } from '../navigation/StackBackKey';
import type { LinkState, ModuleLinking } from './createModuleLinking';
import { followLink } from './followLink';
import { askFirst, emitLink, followWaitingLink, type LinkAnswer, type LinkListener } from './linkEvents';

/** The same screen may be written "store?week=…", "tovalo://store?week=…" or, cut out of a web address, "/store/?week=…". */
const simplify = (url: string) => url.replace(/^([a-z][\w+.-]*:\/\/)?\/*([^?]*?)\/*(?=\?|$)/i, '$2');

const getState = (linking: ModuleLinking, url: string, isNobodys = false): LinkState | undefined => {
  const link = simplify(url);
  const [path = ''] = link.split('?', 1);
  if (linking.ownPaths && !linking.ownPaths.includes(path) && !isNobodys) return undefined;
  try {
    return (linking.getStateFromPath ?? getStateFromPath)(link, linking.config);
  } catch (error) {
    console.warn('[Links] Ignored a link that could not be read:', error);
    return undefined;
  }
};

/** Under the screen that a link opens the stack with lies the one that it is configured to start at. */
const withStart = (state: LinkState, { config }: ModuleLinking): LinkState => {
  const start = config?.initialRouteName;
  if (!start || state.routes[0]?.name === start) return state;
  return { routes: [{ name: start }, ...state.routes], index: state.routes.length };
};

/** The state that the opening link asks for; pending until the host has told whether there is one. */
const useInitialState = (linking: ModuleLinking | undefined) => {
  const [initial, setInitial] = useState<{ state?: LinkState } | undefined>(linking ? undefined : {});

  const readOpeningLink = useEffectEvent(async (isMounted: () => boolean) => {
    if (!linking) return;
    // An older host can't tell: the stack starts at its first route.
    const url = await linking.getInitialURL().catch(() => undefined);
    const state = url && isMounted() ? getState(linking, url) : undefined;
    // It is handed out once: what this stack can't follow may be another one's.
    if (url && !state) emitLink(url, true);
    setInitial({ state: state && withStart(state, linking) });
  });
  useEffect(() => {
    let isMounted = true;
    void readOpeningLink(() => isMounted);
    return () => {
      isMounted = false;
    };
  }, []);

  return initial;
};

/**
 * The navigation framework's own handling of links differs between platforms: in a browser it takes over the address
 * bar and never asks for our links. It also complains about two roots with links. So it is given none, and this follows
 * them. Can go when the framework's browser build honours `getInitialURL` and `subscribe`.
 */
export const LinkedNavigationContainer = ({ linking, children }: PropsWithChildren<{ linking?: ModuleLinking }>) => {
  const navigation = useNavigationContainerRef<ParamListBase>();
  const initial = useInitialState(linking);
  const background = useVantileTheme().alias.color.pageBackground.default;
  const listener = useRef<LinkListener>(undefined);
  const isInFront = useIsActing('links');
  const [hasCustomerGone] = useState(watchCustomer);

  const follow = (url: string, isNobodys = false): LinkAnswer => {
    if (isNobodys && !isInFront) return 'unknown';
    const state = linking && getState(linking, url, isNobodys);
    if (!state) return 'unknown';
    const root = navigation.isReady() ? navigation.getRootState() : undefined;
    // The stack still waits for its repositories or for a customer, or is about to start anew for the next one.
    if (!root || hasCustomerGone()) return 'later';
    // A drawer or a dialog would hide the screen that the customer asked for.
    closeOverlays();
    const action = linking.getActionFromState?.(state, linking.config);
    if (action) navigation.dispatch({ ...action, target: root.key });
    else navigation.resetRoot(followLink(root, state));
    return 'followed';
  };
  const followNew = useEffectEvent(follow);
  useEffect(() => {
    const listen: LinkListener = (url, isNobodys) => followNew(url, isNobodys);
    listener.current = listen;
    return linking?.subscribe(listen);
  }, [linking]);
  useEffect(() => {
    if (isInFront && listener.current) askFirst(listener.current);
  }, [isInFront]);

  if (!initial) return null;
  return (
    <NavigationContainer
      ref={navigation}
      initialState={initial.state}
      onReady={followWaitingLink}
      // Ready is told once only. A navigator that mounts again, after a sign-in, changes the state.
      onStateChange={followWaitingLink}
      documentTitle={{ enabled: false }}
      theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background } }}
    >
      <StackBackKey />
      {children}
    </NavigationContainer>
  );
};
