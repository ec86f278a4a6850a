import type { Ref } from 'react';
import { Platform, Text as PlatformText, type TextProps as PlatformTextProps, StyleSheet } from 'react-native';
import { AccessibilityLiveRegionTextIOS } from '../../accessibility/AccessibilityLiveRegionText';
import { MAX_FONT_SCALE } from '../../accessibility/accessibilityScale';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { stylesConfig } from './Text.styles';
import type { TextDecoration, TextType } from './typography';

export interface TextProps extends PlatformTextProps {
  type?: TextType;
  decoration?: TextDecoration;
  ref?: Ref<PlatformText>;
}

// TalkBack stops at texts by itself. Marked as accessible, the text inside a button would be a second stop.
const isAccessible = () => (Platform.OS === 'android' ? undefined : true);

/** The type decides font, size and line height; the caller's style may add a colour (also as a token path) and layout. */
export const Text = ({
  type = 'body-md-regular',
  decoration = 'none',
  style,
  accessible = isAccessible(),
  accessibilityRole,
  maxFontSizeMultiplier = MAX_FONT_SCALE,
  testID = 'text',
  children,
  ...props
}: TextProps) => {
  const callerStyle = style ? StyleSheet.flatten(style) : undefined;
  const color = callerStyle?.color || 'alias.color.neutral.foreground.default';
  const styles = useVantileStyles(stylesConfig({ color, type, decoration }), [color, type, decoration]);

  // iOS has no live regions: the text is announced instead.
  const isUnspokenRegion = props.accessibilityLiveRegion && Platform.OS === 'ios' && typeof children === 'string';

  return (
    <PlatformText
      {...props}
      accessible={accessible}
      accessibilityRole={accessibilityRole ?? (type.startsWith('headline') ? 'header' : 'text')}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      testID={testID}
      style={callerStyle ? [callerStyle, styles.text] : styles.text}
    >
      {isUnspokenRegion ? (
        <>
          {children}
          <AccessibilityLiveRegionTextIOS accessibilityLabel={children} />
        </>
      ) : (
        children
      )}
    </PlatformText>
  );
};
