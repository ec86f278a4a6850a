/*
 * Sets up the shared step row for the variant with numbered discs: it supplies the fading
 * container, the step to draw, the gap and the limit of four steps at once. Measuring, scrolling
 * and the state of each step are left to the row.
 */
import { createStylesConfig } from '../../../theme/stylesConfig';
import { useVantileStyles } from '../../../theme/useVantileStyles';
import { useVantileTheme } from '../../../theme/VantileThemeProvider';
import type { StepRowProps } from '../ProgressStep';
import { StepRow } from '../StepRow';
import { FadedView } from './FadedView';
import { Step } from './Step';

const stylesConfig = createStylesConfig({ container: { flexDirection: 'row' } });

/** Numbered discs on one line, each with its title below. */
export const NumberStep = ({ style, ...props }: StepRowProps) => {
  const styles = useVantileStyles(stylesConfig);
  const { padding } = useVantileTheme().components.progressTracker.spacing.number.step;

  // The container style comes after the caller's, so the row direction can't be overridden.
  return (
    <StepRow
      {...props}
      Container={FadedView}
      Step={Step}
      maxNumberOfSteps={4}
      gap={padding}
      style={[style, styles.container]}
    />
  );
};
