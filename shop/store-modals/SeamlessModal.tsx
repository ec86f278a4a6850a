import smallerBox from '@assets/box-size/smaller.webp';
import { useT9n } from '@libs/i18n/useT9n';
import { Image, StyleSheet } from 'react-native';
import { useMealSelectionInterception } from '../selection/interceptions';
import { configSelector, totalMealKitItemsSelector } from '../selection/selectors';
import { useMealSelection } from '../selection/useMealSelection';
import { QuestionDialog } from './QuestionDialog';

const TEXTS = 'store.seamless-downgrade-modal';

/** The question whether a smaller box is meant, while it waits for an answer. */
const useSeamlessModalInfo = () => {
  const { translateRaw } = useT9n('store');
  const { showSeamless, resolve, reject } = useMealSelectionInterception(({ seamless }) => seamless);
  const planMeals = useMealSelection((state) => configSelector(state)?.mealsSize ?? 0);
  const selectedMeals = useMealSelection(totalMealKitItemsSelector);
  if (!showSeamless) return undefined;

  const missing = planMeals - selectedMeals > 1 ? 'many' : 'one';
  const kept = selectedMeals > 1 ? 'many' : 'one';
  return {
    title: translateRaw(`${TEXTS}.title`),
    subtitle: translateRaw(`${TEXTS}.subtitle[${missing}]`),
    acceptButton: translateRaw(`${TEXTS}.button-accept[${kept}]`, { nrMealsSelected: selectedMeals }),
    declineButton: translateRaw(`${TEXTS}.button-decline`),
    onContinue: () => {
      // Whoever agreed is not asked again before a save makes the box smaller once more.
      useMealSelection.getState().setSeamlessDowngraded(false);
      resolve();
    },
    onCancel: reject,
  };
};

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
