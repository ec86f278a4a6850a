import { useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { Card } from '../frame/Card';
import { Skeleton } from '../Skeleton';
import { SMALL_IMAGE, stylesConfig as smallCardStylesConfig } from '../small/smallCard.styles';
import { stylesConfig } from './Loading.styles';

export const LoadingSmallCard = ({ animate }: { animate: boolean }) => {
  const card = useVantileStyles(smallCardStylesConfig);
  const styles = useVantileStyles(stylesConfig);

  return (
    <Card accessibilityLabel="Loading small card" style={card.container}>
      <Card.Section>
        <Card.HStack>
          <Skeleton {...SMALL_IMAGE} animate={animate} />
          <Card.VStack style={styles.smallTexts}>
            <Skeleton width="100%" height={38} animate={animate} />
            <Skeleton width="100%" height={14} animate={animate} />
            <Skeleton width="100%" height={14} animate={animate} />
            <View style={styles.smallFoot}>
              <Skeleton width={80} height={20} animate={animate} />
            </View>
          </Card.VStack>
        </Card.HStack>
      </Card.Section>
    </Card>
  );
};
