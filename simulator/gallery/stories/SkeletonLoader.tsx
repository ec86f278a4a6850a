/*
 * Shows SkeletonLoader as a card made of its placeholder shapes, and one shape by itself without
 * the surrounding loader.
 */
import { SkeletonLoader } from '@libs/design-system';
import { StyleSheet, View } from 'react-native';
import type { Story } from '../story';

const styles = StyleSheet.create({
  card: { gap: 8 },
  row: { flexDirection: 'row', gap: 8, alignItems: 'center' },
});

/**
 * Text widths are given both as a share of the space and as a number, and some shapes leave out
 * their size or width to show the default.
 */
export const story: Story = {
  'a card that loads': () => (
    <SkeletonLoader style={styles.card}>
      <SkeletonLoader.Banner size="160" />
      <SkeletonLoader.Text type="headline-md" width="70%" />
      <SkeletonLoader.Text />
      <SkeletonLoader.Text width={139} />
      <View style={styles.row}>
        <SkeletonLoader.Circle size="48" />
        <SkeletonLoader.Square size="32" />
        <SkeletonLoader.Square size="24" />
        <SkeletonLoader.Square />
      </View>
      <SkeletonLoader.Rectangle size="80" />
    </SkeletonLoader>
  ),
  'a shape by itself': () => <SkeletonLoader.Rectangle size="48" />,
};
