import { NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import { createStylesConfig, Divider, Icon, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Pressable } from 'react-native';

const stylesConfig = createStylesConfig({
  // The same size and spacing as the accordion above it.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    padding: 'components.accordion.spacing.header.padding',
    gap: 'components.accordion.spacing.header.gap',
  },
  label: { flex: 1 },
  chevron: { marginHorizontal: 'global.spacing.xs' },
});

interface Props {
  recipeId?: string;
  /** Runs before the host opens its screen. */
  onPress?: () => void;
}

const openCookingSteps = async (recipeId: string) => {
  try {
    const answer = await NavigationDataAccess.events.openCookingStepsScreen({ recipeId });
    if (answer?.isRated) console.debug('rated');
  } catch {
    // The host shows its own message when it can't open the screen.
  }
};

/** Opens the host's screen with the cooking steps. */
export const CookingSteps = ({ recipeId, onPress }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('recipe-detail');
  if (!recipeId) return null;

  return (
    <>
      <Divider />
      <Pressable
        accessibilityRole="button"
        style={styles.row}
        onPress={() => {
          onPress?.();
          void openCookingSteps(recipeId);
        }}
      >
        <Text type="body-md-bold" style={styles.label}>
          {translateRaw('recipe-detail.instructions')}
        </Text>
        <Icon icon="ChevronDownOutline16" color="components.accordion.color.icon.default" style={styles.chevron} />
      </Pressable>
    </>
  );
};
