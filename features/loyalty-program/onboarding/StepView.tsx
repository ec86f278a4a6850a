import { Badge, createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { Illustration, type IllustrationName } from '../Illustration';

const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 'global.spacing.sm1' },
  texts: { flex: 1, gap: 'global.spacing.xxs' },
  description: { color: 'alias.color.neutral.foreground.dark' },
});

interface Props {
  stepNumber: string;
  illustration: IllustrationName;
}

export const StepView = ({ stepNumber, illustration }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('loyaltyProgram');
  const key = `loyaltyProgram.hub.onboarding.v2.page2.item${stepNumber}`;
  return (
    <View style={styles.row}>
      <Badge size="sm" content={stepNumber} testID="cart-badge" />
      <View style={styles.texts} testID="step-view-description-container">
        <Text type="headline-sm" testID="step-view-title">
          {translateRaw(`${key}.title`)}
        </Text>
        <Text style={styles.description} testID="step-view-description">
          {translateRaw(`${key}.description`)}
        </Text>
      </View>
      <Illustration name={illustration} testID="step-view-illustration" />
    </View>
  );
};
