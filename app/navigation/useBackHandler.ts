import { type EventArg, type NavigationAction, type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

type RemovalEvent = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/**
 * Runs when the screen is about to leave its stack, however that comes about. To keep the screen, take
 * `usePreventRemove`: a swipe has already moved it away when this is called.
 */
export const useBackHandler = (handler: (event: RemovalEvent) => void): void => {
  const navigation = useNavigation<NavigationProp<Record<string, object | undefined>>>();

  const handle = useEffectEvent((event: RemovalEvent) => {
    try {
      handler(event);
    } catch (error) {
      console.error('Error in back handler:', error);
    }
  });
  useEffect(() => navigation.addListener('beforeRemove', (event) => handle(event)), [navigation]);
};
