import { RenderSanitizedHTML } from '@app/rich-text/RenderSanitizedHTML';
import { toPlainText } from '@app/rich-text/toPlainText';
import { Icon, useVantileStyles } from '@libs/design-system';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { stylesConfig } from './ProductsList.styles';

interface Props {
  /** May contain HTML. */
  text: string;
  icon: ReactNode;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
  chevronTestID?: string;
}

/** A button across the list's width, with an icon, a text and an arrow. */
export const ActionRow = ({ text, icon, disabled = false, onPress, style, testID, chevronTestID }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={toPlainText(text)}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.action, style, pressed && styles.action_pressed]}
    >
      {icon}
      <View style={styles.actionText}>
        <RenderSanitizedHTML source={{ html: text }} />
      </View>
      {!disabled && <Icon icon="ChevronRightOutline24" accessible={false} testID={chevronTestID} />}
    </Pressable>
  );
};
