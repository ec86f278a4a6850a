/*
 * Draws a card in the form of a push notification: a row with the sender and the age, then a title
 * and a subtitle. The texts are translated, while the logo and the name come from the brand's
 * variant and are shown as they stand.
 */
import { useFeatureVariant } from '@libs/brand-variants/useFeatureVariant';
import { Card, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Image, View } from 'react-native';
import { featureVariantConfig } from './featureVariantConfig';
import { stylesConfig } from './NotificationsOptIn.styles';

/** What a notification of the brand looks like. */
export const MockNotification = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('pushNotificationsOptIn');
  const { logo, brandName } = useFeatureVariant(featureVariantConfig).assets;

  // The logo is hidden from screen readers, since the name beside it already tells whose
  // notification this is.
  return (
    <Card style={styles.notification}>
      <View style={styles.sender}>
        <Image source={logo()} resizeMode="contain" style={styles.logo} aria-hidden accessibilityIgnoresInvertColors />
        <Text type="body-sm-regular">{brandName}</Text>
        <Text type="body-sm-regular" style={styles.age}>{`• ${translateRaw('pushNotification.view.timeAgo')}`}</Text>
      </View>
      <Text type="body-md-bold">{translateRaw('pushNotification.view.title')}</Text>
      <Text type="body-md-regular">{translateRaw('pushNotification.view.subtitle')}</Text>
    </Card>
  );
};
