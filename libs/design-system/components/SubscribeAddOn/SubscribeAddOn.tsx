/*
 * Draws a row with a checkbox, a label and an info tooltip. The `type` prop decides everything
 * about its state: it becomes two flags, which style the row, feed the plain checkbox and travel
 * through context to a `CheckboxNudge`. The row holds no state of its own; a press goes to the
 * caller, who answers with a new `type`. The tooltip and the nudge are checked for their component
 * type before they are drawn.
 */
import type { ReactNode } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { LINE_HIT_SLOP } from '../../accessibility/lineHitSlop';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { renderElementOfType } from '../Card/renderElementOfType';
import { Checkbox } from '../Checkbox/Checkbox';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { InfoTooltip } from '../Tooltip/InfoTooltip';
import { CheckboxNudge } from './CheckboxNudge';
import { SubscribeAddOnContext } from './SubscribeAddOnContext';

/**
 * The variants are laid over `container` and `text` one at a time. `checkboxContainer` ignores
 * pointer events, so a press on the checkbox reaches the pressable around it and is reported once,
 * like a press on the label.
 */
const stylesConfig = createStylesConfig({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 'global.spacing.none',
    width: '100%',
    gap: 'global.spacing.xs',
  },
  container_selected: { backgroundColor: 'alias.color.elevation.level1', borderRadius: 'global.borderRadius.md' },
  paddingHorizontalSmall: { paddingHorizontal: 'global.spacing.xs' },
  paddingHorizontalLarge: { paddingHorizontal: 'global.spacing.sm2' },
  contentContainer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.xs' },
  checkboxContainer: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  text: { flexShrink: 1 },
  text_disabled: { color: 'alias.color.action.foreground.secondary.disabled' },
});

/**
 * Only the tooltip is required; a row without one throws when it renders.
 */
interface Props {
  type?: 'unselected' | 'selected' | 'disabled' | 'paused';
  label?: string;
  /** Called in every state: the caller decides whether to act. */
  onPressCheckbox?: PressableProps['onPress'];
  /** A `SubscribeAddOn.InfoTooltip`. */
  infoTooltip: ReactNode;
  /** A `SubscribeAddOn.CheckboxNudge`, or nothing. */
  checkboxNudge?: ReactNode;
  paddingHorizontal?: 'sm' | 'lg';
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/**
 * `accessibilityLabel` takes its default from `label`, so `label` has to stand before it in this
 * list.
 */
const SubscribeAddOnRoot = ({
  type = 'unselected',
  label,
  onPressCheckbox,
  infoTooltip,
  checkboxNudge,
  paddingHorizontal = 'sm',
  style,
  testID = 'subscribe-add-on',
  accessibilityLabel = label,
  accessibilityHint,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  // "unselected" and "paused" leave both flags false, so a paused row has neither the selected
  // background nor the disabled text.
  const selected = type === 'selected';
  const disabled = type === 'disabled';

  // The order decides: a paused row returns its icon before the nudge is looked at, so a nudge
  // passed along with it isn't drawn.
  const renderCheckbox = () => {
    if (type === 'paused') {
      return (
        <Icon
          icon="PauseFilled24"
          altText="Pause"
          color="alias.color.elevation.foreground.baseAlt"
          testID={`${testID}-pause-icon`}
        />
      );
    }
    // An absent nudge falls through to the plain checkbox. Anything else must be a
    // `CheckboxNudge`: a `Text` in its place throws.
    if (checkboxNudge) return renderElementOfType(checkboxNudge, CheckboxNudge, 'SubscribeAddOn', 'CheckboxNudge');
    return <Checkbox testID={`${testID}-checkbox`} checked={selected} disabled={disabled} />;
  };

  // The pressable is the row's one control for assistive technology. On iOS and Android it is a
  // checkbox that reports `checked`; in browsers, and when paused, it is a button without that
  // state. The real checkbox is therefore hidden, and in browsers also inert, or the keyboard
  // would stop there as well. The tooltip stands beside the pressable, so that it keeps its own
  // presses. The caller's style comes first, and the row's layout wins over it.
  return (
    <SubscribeAddOnContext value={{ selected, disabled }}>
      <View
        testID={testID}
        style={[
          style,
          styles.container,
          paddingHorizontal === 'lg' ? styles.paddingHorizontalLarge : styles.paddingHorizontalSmall,
          selected && styles.container_selected,
        ]}
      >
        <Pressable
          accessible
          accessibilityRole={Platform.OS === 'web' || type === 'paused' ? 'button' : 'checkbox'}
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={accessibilityHint}
          {...(Platform.OS !== 'web' && type !== 'paused' && { accessibilityState: { checked: selected } })}
          onPress={onPressCheckbox}
          hitSlop={LINE_HIT_SLOP}
          style={styles.contentContainer}
        >
          <View aria-hidden style={styles.checkboxContainer} {...(Platform.OS === 'web' && { inert: true })}>
            {renderCheckbox()}
          </View>
          <Text
            type="body-sm-bold"
            accessible={false}
            aria-disabled={disabled}
            testID={`${testID}-label`}
            style={[styles.text, disabled && styles.text_disabled]}
          >
            {label}
          </Text>
        </Pressable>
        {renderElementOfType(infoTooltip, InfoTooltip, 'SubscribeAddOn', 'InfoTooltip')}
      </View>
    </SubscribeAddOnContext>
  );
};

/** Whether the customer subscribes to an add-on, and the way to change it. */
export const SubscribeAddOn = Object.assign(SubscribeAddOnRoot, { InfoTooltip, CheckboxNudge });
