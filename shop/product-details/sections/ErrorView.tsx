import { ScreenState } from '@app/screen-state/ScreenState';
import picture from '@assets/technical-issues/pot.webp';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useGoBack } from '../../navigation/useGoBack';
import { BackButton } from './BackButton';
import { useErrorTexts } from './useErrorTexts';

const stylesConfig = createStylesConfig({
  container: { flexGrow: 1, backgroundColor: 'alias.color.pageBackground.alternative' },
  back: { position: 'absolute', zIndex: 1, top: 'global.spacing.xs', left: 'global.spacing.xs' },
});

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
