/*
 * Shows a short row of facts about the loaded product, such as time, calories or difficulty.
 * QuickInfo waits for the product, Row lets selectQuickInfo choose which of the wanted sections
 * apply, and getInfo turns each into a title, text and icon for InfoElement.
 */
import type { ShoppableProductDetailsFragment } from '@graphql';
import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { createStylesConfig, Icon, speakForChildren, Text, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { useData } from '../data/DataProvider';
import { type QuickInfoSection, selectQuickInfo } from './quickInfoSections';
import { type QuickInfoItem, useGetInfo } from './useGetInfo';

const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 'global.spacing.md1', rowGap: 'global.spacing.sm1' },
  item: { gap: 'global.spacing.xxs' },
  title: { color: 'alias.color.elevation.foreground.subtle' },
  value: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.xxs' },
});

/**
 * The spoken text joins title and value, and the inner parts are silenced so that they aren't read
 * again one by one.
 */
const InfoElement = ({ title, icon, text }: QuickInfoItem) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View {...speakForChildren(`${title}: ${text}`)} style={styles.item}>
      <Text type="body-xs-bold" accessible={false} style={styles.title}>
        {title}
      </Text>
      <View style={styles.value}>
        {icon && <Icon {...icon} accessible={false} />}
        <Text accessible={false}>{text}</Text>
      </View>
    </View>
  );
};

/**
 * There are five although at most four are shown: the last one moves up when the product lacks
 * another.
 */
const DEFAULT_SECTIONS: readonly QuickInfoSection[] = [
  'totalTime',
  'calories',
  'protein',
  'pricePerVolume',
  'difficulty',
];

interface Props {
  /** The facts that may be shown, the most important first. */
  sections?: readonly QuickInfoSection[];
}

export const QuickInfo = ({ sections = DEFAULT_SECTIONS }: Props) => {
  const { productDetails } = useData();
  return productDetails ? <Row shown={productDetails} sections={sections} /> : null;
};

/**
 * A component of its own because useGetInfo needs a product, and a hook can't be called after a
 * conditional return.
 */
const Row = ({ shown, sections }: Required<Props> & { shown: ShoppableProductDetailsFragment }) => {
  const styles = useVantileStyles(stylesConfig);
  const isReadyToEat = useIsReadyToEat();
  const getInfo = useGetInfo(shown);

  return (
    <View style={styles.row}>
      {selectQuickInfo(shown, sections, isReadyToEat).map((section) => {
        // There may be nothing to tell about a chosen section, which is then left out of the row.
        const item = getInfo(section);
        return item && <InfoElement key={section} {...item} />;
      })}
    </View>
  );
};
