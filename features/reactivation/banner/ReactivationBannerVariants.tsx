import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ReactivationBannerCollapsed } from './ReactivationBannerCollapsed';
import { ReactivationBannerExpanded } from './ReactivationBannerExpanded';

const stylesConfig = createStylesConfig({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});

export interface BannerPlace {
  /** How far the list below is scrolled. */
  scrollY: SharedValue<number>;
  /** Told how much room the list has to leave free above its first item. */
  onMaxHeightChange: (height: number) => void;
}

/** The banner scrolls away with the list, and a bar appears from under it. */
export const ReactivationBannerVariants = ({ scrollY, onMaxHeightChange }: BannerPlace) => {
  const styles = useVantileStyles(stylesConfig);
  const [height, setHeight] = useState(0);
  const [isCollapsed, setIsCollapsed] = useState(false);

  // Half of the banner still covers the bar, so nobody sees it come.
  useAnimatedReaction(
    () => height > 0 && scrollY.get() > height / 2,
    (now, before) => {
      if (now !== before) scheduleOnRN(setIsCollapsed, now);
    },
    [height],
  );
  const moveWithList = useAnimatedStyle(
    () => ({ transform: [{ translateY: -Math.min(Math.max(scrollY.get(), 0), height) }] }),
    [height],
  );

  const reportHeight = useEffectEvent(onMaxHeightChange);
  useEffect(() => reportHeight(height), [height]);
  useEffect(() => () => reportHeight(0), []);

  return (
    <>
      {isCollapsed && (
        <View style={styles.layer}>
          <ReactivationBannerCollapsed />
        </View>
      )}
      <Animated.View
        style={[styles.layer, moveWithList]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <ReactivationBannerExpanded />
      </Animated.View>
    </>
  );
};
