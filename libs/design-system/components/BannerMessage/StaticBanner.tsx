/*
 * Shows a message that can't be pressed as a whole, followed by an optional link and an optional
 * trailing icon. It first settles whether it is one element for screen readers, then resolves the
 * styles for its look and hands both on to the shared content.
 */
import { View } from 'react-native';
import type { IconName } from '../../drawings/icons';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { IconButton } from '../IconButton/IconButton';
import { getForeground, stylesConfig } from './Banner.styles';
import { BannerContent, type BannerProps } from './BannerContent';
import { LinkText } from './LinkText';

export interface StaticBannerProps extends BannerProps {
  trailingIcon?: { icon: IconName; onPress?: () => void; accessibilityLabel?: string };
}

/** An announcement, with a link or an action at most. */
export const StaticBanner = ({
  children,
  variant = 'filled',
  textStyle = 'body-md-regular',
  leadingIcon,
  linkText,
  onPressLink,
  trailingIcon,
  accessible: isOneElement,
  testID = 'static-banner-message',
}: StaticBannerProps) => {
  // A given `accessible` wins, even `false`. Otherwise a link or a handler on the icon breaks the
  // banner up: `{ icon: 'CloseOutline24' }` alone leaves this true, and adding `onPress` makes it
  // false, so that the button can be reached.
  const accessible = isOneElement ?? (!linkText && !trailingIcon?.onPress);
  const look = { type: 'static', variant } as const;
  // The type is fixed, so `variant` is the one part of the look that can change between renders.
  const styles = useVantileStyles(stylesConfig(look), [variant]);

  return (
    <View testID={testID} style={styles.container} accessible={accessible} accessibilityRole="text">
      <BannerContent {...{ leadingIcon, look, textStyle, styles, testID }} accessible={!accessible}>
        {children}
      </BannerContent>
      <LinkText linkText={linkText} onPressLink={onPressLink} testID={testID} styles={styles} />
      {trailingIcon && (
        <View style={styles.trailingIconContainer}>
          <IconButton
            icon={trailingIcon.icon}
            altText={trailingIcon.onPress ? 'Action Icon' : 'Trailing Icon'}
            accessibilityLabel={trailingIcon.accessibilityLabel}
            onPress={trailingIcon.onPress}
            size="sm"
            shape="circle"
            variant="tertiary"
            color={getForeground(look)}
            testID={`${testID}-trailing-icon`}
          />
        </View>
      )}
    </View>
  );
};
