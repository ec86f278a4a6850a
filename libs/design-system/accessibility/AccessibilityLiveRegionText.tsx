import { useEffect } from 'react';
import { AccessibilityInfo, Platform, Text, type ViewProps } from 'react-native';
import { createStylesConfig } from '../theme/stylesConfig';
import { useVantileStyles } from '../theme/useVantileStyles';

interface Props {
  /** The text to announce whenever it changes. */
  accessibilityLabel: string;
  accessibilityLiveRegion?: ViewProps['accessibilityLiveRegion'];
}

export const stylesConfig = createStylesConfig({
  text: { position: 'absolute', width: 0, height: 0, opacity: 'global.opacity.0' },
});

export const AccessibilityLiveRegionTextAndroid = ({
  accessibilityLabel,
  accessibilityLiveRegion = 'assertive',
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <Text
      accessible
      accessibilityRole="text"
      accessibilityLiveRegion={accessibilityLiveRegion}
      style={styles.text}
      // Browsers announce what a live region holds, devices its label.
      {...(Platform.OS === 'web' ? { children: accessibilityLabel } : { accessibilityLabel })}
    />
  );
};

/** Announces each new label on iOS, which has no live regions. On other platforms it does nothing. */
export const AccessibilityLiveRegionTextIOS = ({ accessibilityLabel }: Props) => {
  useEffect(() => {
    if (accessibilityLabel && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(accessibilityLabel);
  }, [accessibilityLabel]);
  return null;
};

export const AccessibilityLiveRegionText =
  Platform.OS === 'ios' ? AccessibilityLiveRegionTextIOS : AccessibilityLiveRegionTextAndroid;
