import { BrandIcon } from '@libs/design-system';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

const style = { width: 64, height: 64 };

export type IllustrationName = Extract<ComponentProps<typeof BrandIcon>['brandIcon'], `Loyalty${string}`>;

/** A drawing beside a text that says the same. */
export const Illustration = ({ name, testID }: { name: IllustrationName; testID?: string }) => (
  <View aria-hidden testID={testID}>
    <BrandIcon brandIcon={name} accessible={false} style={style} />
  </View>
);
