import { watchCustomer } from '@bridge/repositories/customerChange';
import { closeOverlays, useVantileTheme } from '@libs/design-system';
import {
  DefaultTheme,
  NavigationContainer,
  type ParamListBase,
  useNavigation,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsActing } from '../acting-instance/useIsActing';
import { goBackOrLeave } from '../navigation/goBackOrLeave';
import { useBackKey } from '../navigation/useBackKey';
import type { LinkState, ModuleLinking } from './createModuleLinking';
import { emitLink, followWaitingLink, type LinkAnswer, type LinkListener, offerFirstTo } from './linkEvents';
import { followLink, getLinkState, putOnFirstScreen } from './linkState';

/** The state that the link asks for which opened the app. Undefined until the host has told whether there is one. */
const useInitialState = (linking: ModuleLinking | undefined) => {
  const [initial, setInitial] = useState<{ state?: LinkState } | undefined>(linking ? undefined : {});

  const readOpeningLink = useEffectEvent(async (isMounted: () => boolean) => {
    if (!linking) return;
    // An older host can't tell: the stack starts at its first route.
    const url = await linking.getInitialURL().catch(() => undefined);
    const state = url && isMounted() ? getLinkState(linking, url) : undefined;
    // The host hands the link out once: if this stack has no screen for it, another one may.
    if (url && !state) emitLink(url, true);
    setInitial({ state: state && putOnFirstScreen(state, linking) });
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

/** Android's back key goes back in this root's stack, and from its first screen out of the app. */
const StackBackKey = () => {
  const navigation = useNavigation();
  useBackKey(() => goBackOrLeave(navigation));
  return null;
};

/**
 * Follows links itself and gives the navigation framework none: in a browser the framework takes over the address bar and
 * never asks for our links, and it complains about two roots with links. Can go when the framework's browser build honours
 * `getInitialURL` and `subscribe`.
 */
export const LinkedNavigationContainer = ({ linking, children }: PropsWithChildren<{ linking?: ModuleLinking }>) => {
  const navigation = useNavigationContainerRef<ParamListBase>();
  const initial = useInitialState(linking);
  const background = useVantileTheme().alias.color.pageBackground.default;
  const listener = useRef<LinkListener>(undefined);
  const isInFront = useIsActing('links');
  const [hasCustomerGone] = useState(watchCustomer);

  const follow = useEffectEvent((url: string, isKnownToNobody = false): LinkAnswer => {
    if (isKnownToNobody && !isInFront) return 'unknown';
    const state = linking && getLinkState(linking, url, isKnownToNobody);
    if (!state) return 'unknown';
    const root = navigation.isReady() ? navigation.getRootState() : undefined;
    // The stack still waits for its repositories or for a sign-in, or is about to start anew for the next customer.
    if (!root || hasCustomerGone()) return 'later';
    // A drawer or a dialog would hide the screen that the customer asked for.
    closeOverlays();
    const action = linking.getActionFromState?.(state, linking.config);
    if (action) navigation.dispatch({ ...action, target: root.key });
    else navigation.resetRoot(followLink(root, state));
    return 'followed';
  });
  useEffect(() => {
    const listen: LinkListener = (url, isKnownToNobody) => follow(url, isKnownToNobody);
    listener.current = listen;
    return linking?.subscribe(listen);
  }, [linking]);
  useEffect(() => {
    if (isInFront && listener.current) offerFirstTo(listener.current);
  }, [isInFront]);

  if (!initial) return null;
  return (
    <NavigationContainer
      ref={navigation}
      initialState={initial.state}
      onReady={followWaitingLink}
      // `onReady` comes only once. A navigator that mounts again, after a sign-in, changes the state.
      onStateChange={followWaitingLink}
      documentTitle={{ enabled: false }}
      theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background } }}
    >
      {/* Before the screens: the newest listener is asked first, and a screen's own knows better. */}
      <StackBackKey />
      {children}
    </NavigationContainer>
  );
};
