/*
 * Shows a horizontal strip of product cards above a form that controls them. One state object
 * holds all parameters: the form reports the fields that changed, they are merged in, and cards
 * and form are drawn again from the result. The LOADING variant shows three placeholders, while
 * the others draw one card for each sample.
 */
import { DefaultScreenProvider } from '@app/error-boundary/DefaultScreenProvider';
import { Text, useVantileStyles } from '@libs/design-system';
import { Loading } from '@shop/product-card/Loading';
import { useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { stylesConfig } from './CardVariants.styles';
import { type CardParameters, initialParameters } from './cardParameters';
import { editMocks } from './editMocks';
import { PreviewCard } from './PreviewCard';
import { PropsForm } from './PropsForm';
import { usePreviewStores } from './usePreviewStores';

const LOADING_IDS = ['loading-1', 'loading-2', 'loading-3'];
/** How much of the next card shows at the edge. */
const PEEK = 40;

const Preview = () => {
  const styles = useVantileStyles(stylesConfig);
  const [parameters, setParameters] = useState(initialParameters);
  // Merges into the latest state, so two changes made before the next render are both kept. A
  // change of { size: 'large' } leaves the quantity and all other fields alone.
  const change = (changed: Partial<CardParameters>) => setParameters((current) => ({ ...current, ...changed }));
  // A window 390 wide gives cards of 390 - 40 = 350. Above 412 the maximum of 372 applies, and
  // more than 40 is left at the edge.
  const card = [styles.card, { width: useWindowDimensions().width - PEEK }];
  // Gets the whole object, including the quantity, availability and disabled reasons, which
  // PreviewCard doesn't read itself.
  usePreviewStores(parameters);

  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.cards}
      >
        {parameters.variant === 'LOADING'
          ? LOADING_IDS.map((id) => (
              <View key={id} style={card}>
                <Loading size={parameters.size} animate={parameters.animate} />
              </View>
            ))
          : editMocks.map((item) => (
              <View key={item.id} style={card}>
                <PreviewCard item={item} parameters={parameters} />
              </View>
            ))}
      </ScrollView>
      <ScrollView style={styles.form} contentContainerStyle={styles.parameters}>
        <Text type="headline-sm">Parameters</Text>
        <PropsForm parameters={parameters} onChange={change} />
      </ScrollView>
    </SafeAreaView>
  );
};

/** Shows the product card as the form below it describes. */
export const CardVariants = () => (
  <DefaultScreenProvider moduleType="screen" moduleName="card_variants" squad="product-details">
    <Preview />
  </DefaultScreenProvider>
);
