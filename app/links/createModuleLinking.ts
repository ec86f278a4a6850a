import { answerInTime } from '@bridge/answerInTime';
import { hostModule } from '@bridge/hostModule';
import type { getStateFromPath, LinkingOptions, NavigationAction, ParamListBase } from '@react-navigation/native';
import { deepLinkQueue } from './deepLinkQueue';
import { createEventSubscriber, type LinkListener } from './linkEvents';

export type LinkState = NonNullable<ReturnType<typeof getStateFromPath>>;

/** How a stack follows links. `LinkedNavigationContainer` reads it, and not the navigation framework. */
export type ModuleLinking = Pick<LinkingOptions<ParamListBase>, 'config' | 'getStateFromPath'> & {
  prefixes: string[];
  /** The stack's own paths, where `getStateFromPath` answers all others, too: those go to the stacks that know them. */
  ownPaths?: string[];
  /** Without an action, the stack goes to the linked screens as `followLink` says. */
  getActionFromState?: (state: LinkState, config: ModuleLinking['config']) => NavigationAction | undefined;
  getInitialURL: () => Promise<string | undefined>;
  subscribe: (listener: LinkListener) => () => void;
};

const getInitialURL = async (): Promise<string | undefined> => {
  const url = await answerInTime(
    hostModule('SharedModulesNavigation').getInitialURL(),
    (lateUrl) => lateUrl && deepLinkQueue.enqueue(lateUrl),
  );
  if (!url) return undefined;
  if (deepLinkQueue.getIsReady()) {
    console.warn('[createModuleLinking] Queue ready, returning initial URL for React Navigation');
    return url;
  }
  console.warn('[createModuleLinking] Queue not ready, enqueueing initial URL and blocking React Navigation');
  deepLinkQueue.enqueue(url);
  return undefined;
};

export const createModuleLinking = (config: ModuleLinking['config']): ModuleLinking => ({
  prefixes: [''],
  config,
  getInitialURL,
  subscribe: createEventSubscriber,
});
