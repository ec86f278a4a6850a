import smallerBox from '@assets/box-size/smaller.webp';
import { Image, StyleSheet } from 'react-native';
import { QuestionDialog } from './QuestionDialog';
import { useSeamlessModalInfo } from './useSeamlessModalInfo';

/** Asks before the customer leaves with fewer meals than the plan has. */
export const SeamlessModal = () => {
  const info = useSeamlessModalInfo();

  return (
    info && (
      <QuestionDialog
        testID="seamless-modal"
        hasCloseButton
        asset={<Image source={smallerBox} style={styles.picture} aria-hidden accessibilityIgnoresInvertColors />}
        title={info.title}
        description={info.subtitle}
        acceptButton={info.acceptButton}
        declineButton={info.declineButton}
        onAccept={info.onContinue}
        onDecline={info.onCancel}
      />
    )
  );
};

const styles = StyleSheet.create({ picture: { width: 160, height: 120 } });
