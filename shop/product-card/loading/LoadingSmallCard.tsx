import { useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { CardFrame } from '../frame/CardFrame';
import { Skeleton } from '../Skeleton';
import { SMALL_IMAGE, stylesConfig as smallCardStylesConfig } from '../small/smallCard.styles';
import { stylesConfig } from './Loading.styles';

export const LoadingSmallCard = ({ animate }: { animate: boolean }) => {
  const card = useVantileStyles(smallCardStylesConfig);
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('common');

  return (
    <CardFrame accessibilityLabel={translateRaw('common.loading-small-card')} style={card.container}>
      <CardFrame.Section>
        <CardFrame.HStack>
          <Skeleton {...SMALL_IMAGE} animate={animate} />
          <CardFrame.VStack style={styles.smallTexts}>
            <Skeleton width="100%" height={38} animate={animate} />
            <Skeleton width="100%" height={14} animate={animate} />
            <Skeleton width="100%" height={14} animate={animate} />
            <View style={styles.smallFoot}>
              <Skeleton width={80} height={20} animate={animate} />
            </View>
          </CardFrame.VStack>
        </CardFrame.HStack>
      </CardFrame.Section>
    </CardFrame>
  );
};
