import { useT9n } from '@libs/i18n/useT9n';
import { useMealSelectionInterception } from '../selection/interceptions';
import { QuestionDialog } from './QuestionDialog';

/** Asks for the customer's age before the first alcoholic product comes into the box. */
export const AgeVerificationModal = () => {
  const { translateRaw } = useT9n('store');
  const question = useMealSelectionInterception(({ ageVerification }) => ageVerification);

  return (
    question.showAgeVerification && (
      <QuestionDialog
        testID="age-verification-dialog"
        title={translateRaw('store.age-verification-selection-flow.title')}
        description={translateRaw('store.age-verification-selection-flow.description')}
        acceptButton={translateRaw('store.age-verification-selection-flow.proceed-cta')}
        declineButton={translateRaw('store.age-verification-selection-flow.cancel-cta')}
        onAccept={question.resolve}
        onDecline={question.reject}
      />
    )
  );
};
