import { Button, createStylesConfig, ProgressTracker, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { TEST_IDS } from './testIds';

const stylesConfig = createStylesConfig({
  header: {
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 64,
    paddingHorizontal: 'global.spacing.sm2',
    paddingVertical: 'global.spacing.sm1',
    gap: 'global.spacing.sm2',
  },
  skip: { flexShrink: 0 },
  progress: { flexGrow: 1, flexShrink: 1 },
  tracker: { height: 28, paddingVertical: 'global.spacing.xxs' },
});

/** The least that a step of the tracker takes, with its gap. Where there is no room beside "skip", all go below it. */
const STEP_WIDTH = 52;

interface Props {
  stepsSize: number;
  /** From 1, so that the current slide counts as seen. */
  currentIndex: number;
  skipCTATitle: string;
  onSkipPress: () => void;
}

export const Header = ({ stepsSize, currentIndex, skipCTATitle, onSkipPress }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('apponboarding');
  const steps = Array.from({ length: stepsSize }, () => ({ title: '' }));

  return (
    <View style={styles.header} testID={TEST_IDS.HEADER}>
      <Button
        variant="tertiary"
        size="sm"
        testID="skip-button"
        style={styles.skip}
        accessibilityLabel={skipCTATitle}
        accessibilityHint={translateRaw('apponboarding.accessibility.skip')}
        onPress={onSkipPress}
      >
        {skipCTATitle}
      </Button>
      <View style={[styles.progress, { flexBasis: stepsSize * STEP_WIDTH }]}>
        <ProgressTracker
          variant="text"
          testID="progress-tracker"
          steps={steps}
          activeStepIndex={currentIndex}
          componentAccessibilityLabel={translateRaw('apponboarding.accessibility.progress')}
          // Its own label would call the next slide the current one.
          stepAccessibilityLabel={(_, index, total) =>
            translateRaw('apponboarding.accessibility.step', { step: index + 1, total })
          }
          style={styles.tracker}
        />
      </View>
    </View>
  );
};
