import { NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import { createStylesConfig, Divider, Icon, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Pressable } from 'react-native';

const stylesConfig = createStylesConfig({
  // In line with the accordion above it.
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
    // A host that can't open them has said so itself.
  }
};

/** Leads to the host's own screen for cooking along. */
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
