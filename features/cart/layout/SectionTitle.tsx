import { Badge, createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';

const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 'global.spacing.xxs' },
  title: { flexShrink: 1 },
  title_centered: { textAlign: 'center' },
});

interface Props {
  title: string;
  /** A number behind the title. 0 is not shown. */
  badge?: number;
  size?: 'sm' | 'md' | 'lg';
  centered?: boolean;
}

export const SectionTitle = ({ title, badge = 0, size = 'md', centered = false }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.row}>
      <Text type={`headline-${size}`} style={[styles.title, centered && styles.title_centered]}>
        {title}
      </Text>
      {badge > 0 && <Badge content={String(badge)} />}
    </View>
  );
};
