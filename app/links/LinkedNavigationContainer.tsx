import {
  getActionFromState,
  getStateFromPath,
  NavigationContainer,
  type ParamListBase,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LinkState, ModuleLinking } from './createModuleLinking';

/** The host's links usually come without a scheme; one that has the brand's own means the same screen. */
const withoutScheme = (url: string) => url.replace(/^[a-z][\w+.-]*:\/\//i, '');

const getState = (linking: ModuleLinking, url: string | undefined): LinkState | undefined => {
  if (!url) return undefined;
  try {
    return (linking.getStateFromPath ?? getStateFromPath)(withoutScheme(url), linking.config);
  } catch (error) {
    console.warn('[Links] Ignored a link that could not be read:', error);
    return undefined;
  }
};

/** The state that the opening link asks for; pending until the host has told whether there is one. */
const useInitialState = (linking: ModuleLinking | undefined) => {
  const [initial, setInitial] = useState<{ state?: LinkState } | undefined>(linking ? undefined : {});

  const readOpeningLink = useEffectEvent(async () => {
    if (!linking) return;
    // An older host can't tell: the stack starts at its first route.
    const url = await linking.getInitialURL().catch(() => undefined);
    setInitial({ state: getState(linking, url) });
  });
  useEffect(() => void readOpeningLink(), []);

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
  const early = useRef<string[]>([]);

  const follow = (url: string) => {
    if (!linking) return;
    // The stack may still wait for its repositories.
    if (!navigation.isReady()) {
      early.current.push(url);
      return;
    }
    const state = getState(linking, url);
    if (!state) return;
    const action = (linking.getActionFromState ?? getActionFromState)(state, linking.config);
    if (action) navigation.dispatch({ ...action, target: navigation.getRootState()?.key });
    else navigation.resetRoot(state);
  };
  const followNew = useEffectEvent(follow);
  useEffect(() => linking?.subscribe((url) => followNew(url)), [linking]);

  const followEarlyLinks = () => {
    for (const url of early.current.splice(0)) follow(url);
  };

  if (!initial) return null;
  return (
    <NavigationContainer
      ref={navigation}
      initialState={initial.state}
      onReady={followEarlyLinks}
      documentTitle={{ enabled: false }}
    >
      {children}
    </NavigationContainer>
  );
};
