import { goBackOrLeave } from '@app/navigation/goBackOrLeave';
import { useNavigationHeader } from '@app/navigation/useNavigationHeader';
import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { HeaderButton, headerEdge } from '../HeaderButton';
import type { Point } from '../menu/placeMenu';

const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.xs' },
  title: { color: 'alias.color.neutral.foreground.inverse' },
  tag: {
    paddingHorizontal: 'global.spacing.xs',
    borderRadius: 'global.borderRadius.circle',
    backgroundColor: 'alias.color.accent.background.default',
  },
});

/** The header's height is fixed: a title that grew with the system's texts would cover the menu button. */
const FIXED = 1;

/** The most letters for which a narrow phone has room at the full size. */
const ROOM = 15;

const Title = ({ children }: { children: string }) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.row}>
      <Text
        type={children.length > ROOM ? 'headline-sm' : 'headline-lg'}
        numberOfLines={1}
        maxFontSizeMultiplier={FIXED}
        style={styles.title}
      >
        {children}
      </Text>
      <View style={styles.tag}>
        <Text type="body-xs-regular" maxFontSizeMultiplier={FIXED}>
          Beta
        </Text>
      </View>
    </View>
  );
};

const CloseButton = () => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  const navigation = useNavigation();
  return (
    <HeaderButton
      icon="CloseOutline24"
      style={headerEdge}
      testID="close-button"
      onPress={() => goBackOrLeave(navigation)}
      accessibilityLabel={translateRaw('social-recipe-bridge.screen.header.close.alt_text')}
    />
  );
};

const MenuButton = ({ onPress }: { onPress: (anchor: Point) => void }) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  const button = useRef<View>(null);
  const openMenu = () =>
    button.current?.measureInWindow((x, y, width, height) => onPress({ x: x + width, y: y + height }));
  return (
    <HeaderButton
      ref={button}
      icon="EllipsesOutline24"
      style={headerEdge}
      testID="menu-button"
      onPress={openMenu}
      accessibilityLabel={translateRaw('social-recipe-bridge.screen.header.menu.alt_text')}
    />
  );
};

/** `onMenuPress` gets the lower right corner of the menu's button, from which the menu hangs. */
export const useListHeader = (onMenuPress: (anchor: Point) => void) => {
  const navigation = useNavigation();
  const { translateRaw } = useT9n('social-recipe-bridge');
  const title = translateRaw('social-recipe-bridge.screen.header.title');
  useNavigationHeader({
    navigation,
    options: {
      // The next screen's back button reads it out.
      title,
      headerBackVisible: false,
      headerTitle: () => <Title>{title}</Title>,
      headerLeft: () => <CloseButton />,
      headerRight: () => <MenuButton onPress={onMenuPress} />,
    },
  });
};
