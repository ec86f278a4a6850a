import { AccessibilityLiveRegionText, useSpokenChange } from '@libs/design-system';
import type { Control } from './useProductControls';

interface Options {
  /** The text that shows how many are in the box. */
  text: string;
  increase: Control;
  decrease: Control;
}

/** For a plus and a minus that stand alone: a press is followed by what there is then. Draw the announcement beside. */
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
