/*
 * Lays out the buttons below the slides and keeps them clear of the bottom edge of the screen. It
 * holds no state: the parent chooses titles and handlers for each slide, so the same primary
 * button can lead onward or finish.
 */
import { Button, createStylesConfig, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TEST_IDS } from './testIds';

const stylesConfig = createStylesConfig({
  footer: { backgroundColor: 'alias.color.elevation.background.level2.default' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.sm2', padding: 'global.spacing.sm2' },
  primary: { flex: 1 },
});

/**
 * The secondary button appears only when it has both a title and a handler. OnboardingSlides
 * always passes the handler and leaves out the title on the first slide, which is what hides
 * "back" there. The primary button then fills the row through its flex of 1.
 */
interface Props {
  primaryCTATitle: string;
  onPrimaryClicked: () => void;
  secondaryCTATitle?: string;
  onSecondaryClicked?: () => void;
}

export const Footer = ({ primaryCTATitle, onPrimaryClicked, secondaryCTATitle, onSecondaryClicked }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <SafeAreaView edges={['bottom']} style={styles.footer} testID={TEST_IDS.FOOTER}>
      <View style={styles.row}>
        {!!secondaryCTATitle && onSecondaryClicked && (
          <Button
            variant="secondary"
            size="sm"
            testID="secondary-button"
            accessibilityLabel={secondaryCTATitle}
            onPress={onSecondaryClicked}
          >
            {secondaryCTATitle}
          </Button>
        )}
        <Button
          variant="primary"
          size="sm"
          testID="primary-button"
          style={styles.primary}
          accessibilityLabel={primaryCTATitle}
          onPress={onPrimaryClicked}
        >
          {primaryCTATitle}
        </Button>
      </View>
    </SafeAreaView>
  );
};
