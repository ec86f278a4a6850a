import { NavigationBarDataAccess } from '@bridge/repositories/navigationBar';
import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

interface Options {
  /** The routes on which the host's own navigation bar would be in the way. */
  screensToHideNavBar: readonly string[];
}

const { showNavigationBar, hideNavigationBar } = NavigationBarDataAccess.events;

// If the host can't be told, its bar stays as it is.
const tell = (request: () => Promise<unknown>) => void request().catch(() => undefined);

/** Hides the host's navigation bar while one of the routes is focused. For the component that holds the navigator. */
export const useNavigationBarManager = ({ screensToHideNavBar }: Options): void => {
  const container = use(NavigationContainerRefContext);
  const isInTheWay = useEffectEvent((route: string) => screensToHideNavBar.includes(route));

  useEffect(() => {
    let isHidden = false;
    const follow = () => {
      const route = container?.getCurrentRoute()?.name;
      const mustHide = route !== undefined && isInTheWay(route);
      if (mustHide === isHidden) return;
      isHidden = mustHide;
      tell(mustHide ? hideNavigationBar : showNavigationBar);
    };
    follow();
    const stop = container?.addListener('state', follow);
    return () => {
      stop?.();
      if (isHidden) tell(showNavigationBar);
    };
  }, [container]);
};
