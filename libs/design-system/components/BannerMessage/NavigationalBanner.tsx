import { Pressable, type PressableProps, View } from 'react-native';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Icon } from '../Icon/Icon';
import { getForeground, stylesConfig } from './Banner.styles';
import { BannerContent, type BannerProps } from './BannerContent';
import { LinkText } from './LinkText';

const Row = createVantileStyledComponent(Pressable);

export interface NavigationalBannerProps extends BannerProps {
  onPress?: PressableProps['onPress'];
}

/** A banner that leads somewhere: the whole row is the button. */
export const NavigationalBanner = ({
  children,
  variant = 'filled',
  textStyle = 'body-md-regular',
  leadingIcon,
  linkText,
  onPressLink,
  onPress,
  accessible = !linkText,
  testID = 'navigational-banner-message',
}: NavigationalBannerProps) => {
  const look = { type: 'navigational', variant } as const;
  const styles = useVantileStyles(stylesConfig(look), [variant]);
  const { pressed, onPressIn, onPressOut } = useStateHandlers();

  return (
    <Row
      testID={testID}
      onPress={onPress}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      pressed={pressed}
      pressedStyle={styles.navigational_container_pressed}
      style={styles.container}
      accessible={accessible}
      focusable={accessible}
      // A button can't hold a link: screen readers would not find it.
      accessibilityRole={accessible ? 'button' : undefined}
    >
      <BannerContent {...{ leadingIcon, look, textStyle, styles, testID }} accessible={!accessible}>
        {children}
      </BannerContent>
      {linkText ? (
        <LinkText linkText={linkText} onPressLink={onPressLink} testID={testID} styles={styles} />
      ) : (
        // Not a button of its own: it would be a second stop for the same press.
        <View style={styles.trailingIconContainer}>
          <Icon icon="ChevronRightOutline24" color={getForeground(look)} testID={`${testID}-chevron-icon`} />
        </View>
      )}
    </Row>
  );
};
