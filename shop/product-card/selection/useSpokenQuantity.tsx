import { AccessibilityLiveRegionText, useSpokenChange } from '@libs/design-system';
import type { Control } from './useProductControls';

interface Options {
  /** The text that shows how many are in the box. */
  text: string;
  increase: Control;
  decrease: Control;
}

/**
 * Lets a screen reader say the new quantity after a press on plus or minus. Draw the announcement beside the buttons.
 */
export const useSpokenQuantity = ({ text, increase, decrease }: Options) => {
  const { spokenChange, onTouch } = useSpokenChange(text);
  const withVoice = (control: Control): Control => ({
    ...control,
    onPress: () => {
      onTouch();
      control.onPress();
    },
  });
  return {
    announcement: <AccessibilityLiveRegionText accessibilityLabel={spokenChange} />,
    increase: withVoice(increase),
    decrease: withVoice(decrease),
  };
};
