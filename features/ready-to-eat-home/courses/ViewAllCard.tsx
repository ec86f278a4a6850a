import { createStylesConfig, Icon, Text, useVantileStyles } from '@libs/design-system';
import { Pressable } from 'react-native';

const stylesConfig = createStylesConfig({
  card: {
    width: 144,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 'global.spacing.sm2',
    backgroundColor: 'alias.color.neutral.background.lightest',
    borderRadius: 'global.borderRadius.md',
  },
  title: { flex: 1 },
});

const PRESSED = { opacity: 0.8 };

interface Props {
  title?: string;
  onPress: () => void;
  testID?: string;
}

export const ViewAllCard = ({ title = '', onPress, testID = 'view-all-card' }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <Pressable
      style={({ pressed }) => [styles.card, pressed && PRESSED]}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={title}
      testID={testID}
    >
      <Text type="body-md-bold" accessible={false} style={styles.title}>
        {title}
      </Text>
      <Icon icon="ArrowRightOutline24" />
    </Pressable>
  );
};
