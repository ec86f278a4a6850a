import type { ShoppableProductDetailsFragment } from '@graphql';
import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { useData } from '../data/DataProvider';
import { InfoElement } from './InfoElement';
import { stylesConfig } from './QuickInfo.styles';
import { type QuickInfoSection, selectQuickInfo } from './quickInfoSections';
import { useGetInfo } from './useGetInfo';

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

const Row = ({ shown, sections }: Required<Props> & { shown: ShoppableProductDetailsFragment }) => {
  const styles = useVantileStyles(stylesConfig);
  const isReadyToEat = useIsReadyToEat();
  const getInfo = useGetInfo(shown);

  return (
    <View style={styles.row}>
      {selectQuickInfo(shown, sections, isReadyToEat).map((section) => {
        const item = getInfo(section);
        if (!item) return null;
        return <InfoElement key={section} {...item} accessibilityLabel={`${item.title}: ${item.text}`} />;
      })}
    </View>
  );
};
