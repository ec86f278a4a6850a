import {
  ClosingLayer,
  Divider,
  Icon,
  type IconName,
  OverlayWindow,
  Text,
  useMeasuringTop,
  useVantileStyles,
  useVantileTheme,
} from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CookbookAddRecipeClickEvent, CookbookLearnMoreClickEvent } from '../analytics/cookbookEvents';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';
import { stylesConfig } from './CookbookMenuDrawer.styles';
import { type Point, placeMenu } from './placeMenu';

interface MenuProps {
  onDismiss: () => void;
  /** Called after the menu has closed, as is `onLearnMore`. */
  onSaveRecipeLink: () => void;
  onLearnMore: () => void;
  screenName: string;
  /** The lower right corner of the menu's button, in the window. */
  anchorPosition?: Point;
  testID?: string;
}

const entryPoint = 'context_menu';

const Menu = ({ onDismiss, onSaveRecipeLink, onLearnMore, screenName, anchorPosition, testID }: MenuProps) => {
  const styles = useVantileStyles(stylesConfig);
  const { md1: edge, xs: gap } = useVantileTheme().global.spacing;
  const { translateRaw } = useT9n('social-recipe-bridge');
  const { width: windowWidth } = useWindowDimensions();
  const { top: topInset } = useSafeAreaInsets();
  const measuringTop = useMeasuringTop();
  const track = useTrackCookbookEvent();

  const anchor = anchorPosition && { x: anchorPosition.x, y: anchorPosition.y + measuringTop };
  const closeAndThen = (action: () => void) => {
    onDismiss();
    requestAnimationFrame(action);
  };

  return (
    <>
      <ClosingLayer
        testID={`${testID}-overlay`}
        style={styles.overlay}
        onClose={onDismiss}
        accessibilityLabel={translateRaw('social-recipe-bridge.menu.close_menu')}
        accessibilityHint={translateRaw('social-recipe-bridge.menu.close_menu_hint')}
      />
      <View style={[styles.menu, placeMenu({ windowWidth, topInset, edge, gap, anchor })]}>
        <Entry
          icon="PlusOutline24"
          testID="menu-item-save-recipe-link"
          label={translateRaw('social-recipe-bridge.menu.save_recipe_link')}
          hint={translateRaw('social-recipe-bridge.menu.save_recipe_link_hint')}
          onPress={() => {
            track(CookbookAddRecipeClickEvent({ screenName, entryPoint }));
            closeAndThen(onSaveRecipeLink);
          }}
        />
        <Divider />
        <Entry
          icon="CircleInfoOutline24"
          testID="menu-item-learn-more"
          label={translateRaw('social-recipe-bridge.menu.learn_more')}
          hint={translateRaw('social-recipe-bridge.menu.learn_more_hint')}
          onPress={() => {
            track(CookbookLearnMoreClickEvent({ screenName, entryPoint }));
            closeAndThen(onLearnMore);
          }}
        />
      </View>
    </>
  );
};

interface EntryProps {
  icon: IconName;
  label: string;
  hint: string;
  onPress: () => void;
  testID: string;
}

const Entry = ({ icon, label, hint, ...button }: EntryProps) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <Pressable
      {...button}
      style={styles.entry}
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityHint={hint}
    >
      <Text style={styles.entryText}>{label}</Text>
      <Icon icon={icon} accessible={false} />
    </Pressable>
  );
};

/** The menu of the list's header. */
export const CookbookMenuDrawer = ({
  visible,
  testID = 'cookbook-menu-drawer',
  ...menu
}: MenuProps & { visible: boolean }) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <OverlayWindow
      testID={testID}
      visible={visible}
      onRequestClose={menu.onDismiss}
      accessibilityLabel={translateRaw('social-recipe-bridge.screen.header.menu.alt_text')}
    >
      <Menu testID={testID} {...menu} />
    </OverlayWindow>
  );
};
