import korvaneloyaltybanner from '@assets/referral/korvaneloyaltybanner.webp';
import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useReferralsTranslations } from '@libs/network/data/referrals/referralsTranslations';
import { useIsFreebieIntoFennimoEnabled } from '@libs/network/data/referrals/useIsFreebieIntoFennimoEnabled';
import { useReferralTexts } from '@shop/merch-banners/useReferralTexts';
import { ImageCloudinary } from '@shop/pictures-and-prices/ImageCloudinary';
import { ImageProxy } from '@shop/pictures-and-prices/ImageProxy';
import { Pressable, View } from 'react-native';

const PICTURE = '/tovalo/image/upload/v1722432000/referral-banner-image.png';
const PICTURE_SIZE = 136;

const stylesConfig = createStylesConfig({
  banner: { marginTop: 'global.spacing.md1', padding: 'global.spacing.sm2', gap: 'global.spacing.sm2' },
  content: { backgroundColor: 'global.color.korvane.brandCarbon.200', borderRadius: 'global.borderRadius.md' },
  touchable: { alignItems: 'center', gap: 'global.spacing.xs', padding: 'global.spacing.md1' },
  text: { textAlign: 'center' },
});

const SEGMENT_TEXTS = ['referrals.fennimoCard.title', 'referrals.fennimoCard.description'] as const;

/** The referral service may have texts for customers of this kind. Without them the layer's own are shown. */
const useLoyaltyBannerContent = () => {
  const { translateOffer } = useReferralTexts();
  const isFreebieEnabled = useIsFreebieIntoFennimoEnabled();
  const [segmentTitle, segmentDescription] = useReferralsTranslations(SEGMENT_TEXTS);
  const titleWithAmounts = isFreebieEnabled ? '' : translateOffer('homepage.recommendations.referral_headline');
  const title =
    titleWithAmounts || translateOffer('homepage.recommendations.bottom_banner.referral_freebie_into_fennimo_headline');
  const description = isFreebieEnabled
    ? translateOffer('homepage.recommendations.bottom_banner.referral_freebie_into_fennimo_description')
    : translateOffer('homepage.recommendations.referrals_supporting_text');
  return { title: segmentTitle || title, description: segmentDescription || description };
};

/** Invites the customer to bring friends. */
export const LoyaltyBanner = ({ onPress }: { onPress: () => void }) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('home-page-meals');
  const { title, description } = useLoyaltyBannerContent();

  return (
    <View style={styles.banner} testID="loyalty-banner">
      <View testID="loyalty-banner-header">
        <Text type="body-lg-bold" accessibilityRole="header" testID="loyalty-banner-header-text">
          {translateRaw('homepage.recommendations.supporting_text')}
        </Text>
      </View>
      <View style={styles.content} testID="loyalty-banner-content">
        <Pressable
          style={styles.touchable}
          onPress={onPress}
          accessibilityRole="button"
          accessibilityLabel={title}
          testID="loyalty-banner-touchable"
        >
          <ImageCloudinary
            width={PICTURE_SIZE}
            height={PICTURE_SIZE}
            source={{ uri: PICTURE }}
            proxy={ImageProxy.website}
            fallbackSource={korvaneloyaltybanner}
            alt=""
            testID="loyalty-banner-image"
          />
          <Text type="headline-lg" accessible={false} style={styles.text} testID="loyalty-banner-title">
            {title}
          </Text>
          {!!description && (
            <Text accessible={false} style={styles.text} testID="loyalty-banner-description">
              {description}
            </Text>
          )}
        </Pressable>
      </View>
    </View>
  );
};
