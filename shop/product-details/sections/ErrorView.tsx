import { ScreenState } from '@app/screen-state/ScreenState';
import picture from '@assets/technical-issues/pot.webp';
import { useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useGoBack } from '../../navigation/useGoBack';
import { BackButton } from './BackButton';
import { stylesConfig } from './ErrorView.styles';
import { useErrorTexts } from './useErrorTexts';

/** In place of a product that can't be shown. Its button leads back to where the product was opened. */
export const ErrorView = ({ showBackButton = false }: { showBackButton?: boolean }) => {
  const styles = useVantileStyles(stylesConfig);
  const { title, message, action } = useErrorTexts();
  const goBack = useGoBack();

  return (
    <SafeAreaView style={styles.container}>
      {showBackButton && (
        <View style={styles.back}>
          <BackButton />
        </View>
      )}
      <ScreenState
        testID="error"
        picture={{ source: picture, size: 100 }}
        title={title}
        message={message}
        action={{ label: action, testID: 'error-action', onPress: () => goBack() }}
      />
    </SafeAreaView>
  );
};
