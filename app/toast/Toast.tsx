import { AccessibilityLiveRegionTextIOS, Icon, Link, Text, useVantileStyles } from '@libs/design-system';
import { type ComponentProps, useLayoutEffect } from 'react';
import { TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useIsActing } from '../acting-instance/useIsActing';
import { stylesConfig, TOAST_ICON_CONFIG } from './Toast.styles';
import { type ToastMessage, useToastStore } from './toastStore';
import { useToastAction } from './useToastAction';
import { useToastAnimation } from './useToastAnimation';
import { useToastPlacement } from './useToastPlacement';

/** Shows the active toast in one mounted navigation root. */
export const Toast = () => {
  const activeToast = useToastStore((state) => state.activeToast);
  const hideToast = useToastStore((state) => state.hideToast);
  const { animatedStyle, fadeOut } = useToastAnimation(activeToast, () => {
    // The fade ended on another thread: a newer toast may have come up since.
    if (useToastStore.getState().activeToast === activeToast) hideToast();
  });

  // A toast that is on screen when a root opens speaks of the root before.
  useLayoutEffect(() => hideToast(), [hideToast]);

  return activeToast && <ToastBody toast={activeToast} animatedStyle={animatedStyle} fadeOut={fadeOut} />;
};

interface BodyProps {
  toast: ToastMessage;
  animatedStyle: ComponentProps<typeof Animated.View>['style'];
  fadeOut: () => void;
}

const ToastBody = ({ toast, animatedStyle, fadeOut }: BodyProps) => {
  const { variant, title, description, icon, action, autoHide, accessibilityLiveRegion = 'assertive' } = toast;
  const styles = useVantileStyles(stylesConfig({ variant }), [variant]);
  const { placement, onLayout } = useToastPlacement();
  const hidesItself = autoHide !== false;
  const { handleActionPress } = useToastAction(action, () => hidesItself && fadeOut());
  const label = toast.accessibilityLabel ?? [title, description].filter(Boolean).join('. ');
  // Every mounted root shows the toast, and only one may announce it.
  const isSpeaking = useIsActing('toast');

  return (
    <Animated.View
      style={[styles.container, placement, animatedStyle]}
      pointerEvents="box-none"
      accessibilityRole="alert"
      accessibilityLiveRegion={accessibilityLiveRegion}
      accessibilityLabel={label}
    >
      {isSpeaking && <AccessibilityLiveRegionTextIOS accessibilityLabel={label} />}
      <TouchableOpacity
        testID="toast-touchable-opacity"
        // As one element it would hide the action's link from a screen reader.
        accessible={!action}
        accessibilityRole={action ? undefined : 'button'}
        // Without a label, the title would be read twice: the icon's alternative text is the title, too.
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
