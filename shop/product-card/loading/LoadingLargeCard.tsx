import { useVantileStyles, useVantileTheme } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { CardFrame } from '../frame/CardFrame';
import { LARGE_IMAGE, stylesConfig as largeCardStylesConfig } from '../large/largeCard.styles';
import { Skeleton } from '../Skeleton';
import { stylesConfig } from './Loading.styles';

export const LoadingLargeCard = ({ animate }: { animate: boolean }) => {
  const card = useVantileStyles(largeCardStylesConfig);
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('common');
  const { spacing } = useVantileTheme().global;

  return (
    <CardFrame accessibilityLabel={translateRaw('common.loading-large-card')} style={card.container}>
      <CardFrame.Section flush>
        <Skeleton width="100%" height={LARGE_IMAGE.height} animate={animate} />
      </CardFrame.Section>
      <CardFrame.Section style={styles.largeTexts}>
        <Skeleton width="50%" height={20} animate={animate} />
        <Skeleton width="70%" height={20} animate={animate} marginTop={spacing.sm1} />
      </CardFrame.Section>
      <CardFrame.Section style={styles.largeFoot}>
        <Skeleton width="25%" height={20} animate={animate} />
        <Skeleton width="15%" height={20} animate={animate} />
      </CardFrame.Section>
    </CardFrame>
  );
};
