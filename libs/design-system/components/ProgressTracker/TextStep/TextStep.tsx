/*
 * Shows a row of steps by handing the caller's props to `StepRow`, along with the step to draw, a
 * plain `View` as container and a cap of five steps.
 */
import { View } from 'react-native';
import { createStylesConfig } from '../../../theme/stylesConfig';
import { useVantileStyles } from '../../../theme/useVantileStyles';
import { useVantileTheme } from '../../../theme/VantileThemeProvider';
import type { StepRowProps } from '../ProgressStep';
import { StepRow } from '../StepRow';
import { Step } from './Step';

const stylesConfig = createStylesConfig({
  container: { width: '100%' },
  scrollView: { gap: 'components.progressTracker.spacing.text.mobile.group.gap' },
});

/** One short bar per step, with the title below. */
export const TextStep = ({ style, ...props }: StepRowProps) => {
  const styles = useVantileStyles(stylesConfig);
  // Same token as the `scrollView` gap: `StepRow` takes the number as a prop too, and the two must
  // agree.
  const { gap } = useVantileTheme().components.progressTracker.spacing.text.mobile.group;

  // The spread comes first, so the values set here win over the caller's.
  return (
    <StepRow
      {...props}
      Container={View}
      Step={Step}
      maxNumberOfSteps={5}
      gap={gap}
      style={[style, styles.container]}
      contentContainerStyle={styles.scrollView}
    />
  );
};
