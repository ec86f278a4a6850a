/*
 * Draws one toast with its icon, texts and optional link, and has it spoken by a single root.
 * Opacity and `fadeOut` are passed in, while the position comes from a loop: `onLayout` reports
 * the body's height, and the placement hook answers with a `top` above the anchor. A tap on the
 * body and a press on the link both end in `fadeOut`, unless the toast is set to stay.
 */
import { AccessibilityLiveRegionTextIOS, Icon, Link, Text, useVantileStyles } from '@libs/design-system';
import type { ComponentProps } from 'react';
import { TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useIsActing } from '../acting-instance/useIsActing';
import { stylesConfig, TOAST_ICON_CONFIG } from './Toast.styles';
import type { ToastMessage } from './toastStore';
import { useToastAction } from './useToastAction';
import { useToastPlacement } from './useToastPlacement';

interface Props {
  toast: ToastMessage;
  animatedStyle: ComponentProps<typeof Animated.View>['style'];
  fadeOut: () => void;
}

export const ToastBody = ({ toast, animatedStyle, fadeOut }: Props) => {
  const { variant, title, description, icon, action, autoHide, accessibilityLiveRegion = 'assertive' } = toast;
  // The config is a new object at each render, but its content depends on the variant alone.
  const styles = useVantileStyles(stylesConfig({ variant }), [variant]);
  const { placement, onLayout } = useToastPlacement();
  // A missing `autoHide` counts as true; only an explicit false keeps the toast up.
  const hidesItself = autoHide !== false;
  // The link's action runs first and the fade follows. With `autoHide: false` the toast stays even
  // after that press.
  const { handleActionPress } = useToastAction(action, () => hidesItself && fadeOut());
  // `Not saved` and `Try again` become `Not saved. Try again`; the filter avoids a stray separator
  // when one of them is missing.
  const label = toast.accessibilityLabel ?? [title, description].filter(Boolean).join('. ');
  const isSpeaking = useIsActing('toast');

  // `placement` must come after `container`, so that its `top` and `bottom: 'auto'` win.
  // `box-none` lets touches beside the body through to the screen below.
  return (
    <Animated.View
      style={[styles.container, placement, animatedStyle]}
      pointerEvents="box-none"
      accessibilityRole="alert"
      accessibilityLiveRegion={accessibilityLiveRegion}
      accessibilityLabel={label}
    >
      {/* Every mounted root shows the toast. */}
      {isSpeaking && <AccessibilityLiveRegionTextIOS accessibilityLabel={label} />}
      <TouchableOpacity
        testID="toast-touchable-opacity"
        // One element to a screen reader, which would hide the action's link inside it.
        accessible={!action}
        accessibilityRole={action ? undefined : 'button'}
        // Its parts would say the title twice: the icon is named after it.
        accessibilityLabel={action ? undefined : label}
        activeOpacity={0.8}
        onPress={() => hidesItself && !action && fadeOut()}
        onLayout={onLayout}
        style={styles.body}
      >
        <Icon
          icon={icon?.name ?? TOAST_ICON_CONFIG[variant].icon}
          color={icon?.color ?? TOAST_ICON_CONFIG[variant].color}
          altText={title}
        />
        <View style={styles.texts}>
          <View style={styles.message}>
            {title && <Text type="body-sm-bold">{title}</Text>}
            {description && <Text type="body-sm-regular">{description}</Text>}
          </View>
          {action && (
            <Link type="body-sm-regular" onPress={handleActionPress}>
              {action.label}
            </Link>
          )}
        </View>
      </TouchableOpacity>
    </Animated.View>
  );
};
