import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useEffect, useEffectEvent, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getIsCollapsed } from './getIsCollapsed';
import { ReactivationBannerCollapsed } from './ReactivationBannerCollapsed';
import { ReactivationBannerExpanded } from './ReactivationBannerExpanded';

const stylesConfig = createStylesConfig({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  hidden: { opacity: 0 },
});

export interface BannerPlace {
  /** How far the list below is scrolled. */
  scrollY: SharedValue<number>;
  /** Told how much room the list has to leave free above its first item. */
  onMaxHeightChange: (height: number) => void;
}

const readHeight = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** The banner scrolls away with the list, and a bar takes its place. */
export const ReactivationBannerVariants = ({ scrollY, onMaxHeightChange }: BannerPlace) => {
  const styles = useVantileStyles(stylesConfig);
  const [bannerHeight, setBannerHeight] = useState(0);
  const [barHeight, setBarHeight] = useState(0);
  const [isCollapsed, setIsCollapsed] = useState(false);

  useAnimatedReaction(
    () => getIsCollapsed(scrollY.get(), bannerHeight, barHeight),
    (now, before) => {
      if (now !== before) scheduleOnRN(setIsCollapsed, now);
    },
    [bannerHeight, barHeight],
  );
  const moveWithList = useAnimatedStyle(
    () => ({ transform: [{ translateY: -Math.min(Math.max(scrollY.get(), 0), bannerHeight) }] }),
    [bannerHeight],
  );

  const reportHeight = useEffectEvent(onMaxHeightChange);
  useEffect(() => reportHeight(bannerHeight), [bannerHeight]);
  useEffect(() => () => reportHeight(0), []);

  return (
    <>
      <Animated.View
        style={[styles.layer, !isCollapsed && styles.hidden]}
        aria-hidden={!isCollapsed}
        pointerEvents={isCollapsed ? 'auto' : 'none'}
        onLayout={(event) => setBarHeight(readHeight(event))}
      >
        <ReactivationBannerCollapsed />
      </Animated.View>
      <Animated.View
        style={[styles.layer, moveWithList]}
        aria-hidden={isCollapsed}
        onLayout={(event) => setBannerHeight(readHeight(event))}
      >
        <ReactivationBannerExpanded />
      </Animated.View>
    </>
  );
};
